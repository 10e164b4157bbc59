import { expect, test, vi } from 'vitest';

import { toFileRepositoryFolder } from 'App/Mappers/FileRepository/mappers';
import { Files } from 'App/Platform/Files';
import { makeGate } from 'sandbox/makeGate';
import { openSignedInStore } from 'sandbox/signedInStore';

import { downloadTaskRows } from '../Download/sagas';
import * as Actions from './actions';
import { fileRepositoryTaskRows } from './sagas';
import { FileRepositoryReducerSelectors } from './selectors';

const TREE = 'GET /learn/v1/filerepo/getCourseFilesTree';

const open = async () => {
  const client = await openSignedInStore([...fileRepositoryTaskRows, ...downloadTaskRows]);
  const { store, ask } = client;
  return {
    ...client,
    load: (courseId: string, nodeId: string) =>
      ask((callbacks) => Actions.getCourseFilesTree(courseId, nodeId, callbacks)),
    getTitles: (courseId: string, nodeId: string) =>
      FileRepositoryReducerSelectors.getItems(store.getState(), courseId, nodeId)?.map(({ title }) => title),
    getItemInDownload: () => FileRepositoryReducerSelectors.getItemInDownload(store.getState()),
  };
};

test('two courses keep apart what has the same id, and nothing arrives once the repository is closed', async () => {
  const { store, sandbox, load, getTitles } = await open();
  await Promise.all([load('12', '1'), load('13', '1')]);
  expect([getTitles('12', '1'), getTitles('13', '1')]).toEqual([
    ['By roast', 'Dialling in'],
    ['Ebb', 'Swell'],
  ]);

  const gate = makeGate();
  sandbox.disturb(TREE, { until: gate.isOpen });
  store.dispatch(Actions.getCourseFilesTree('12', '0'));
  await vi.waitFor(() => expect(sandbox.received(TREE)).toHaveLength(3));
  store.dispatch(Actions.fileRepositoryReset());
  gate.open();
  await load('13', '0');
  expect([getTitles('12', '0'), getTitles('12', '1')]).toEqual([undefined, undefined]);
});

test('a document has an address to read it, or the request fails', async () => {
  const { ask, sandbox, getItemInDownload } = await open();
  const document = { courseId: '13', nodeId: '7' };
  const { url, originalFilename } = await ask<Actions.DocumentSource>((callbacks) =>
    Actions.getCourseFile(document, callbacks),
  );
  expect([originalFilename, getItemInDownload()]).toEqual(['Torque table.txt', undefined]);
  expect(await (await fetch(url)).text()).toContain('9 Nm');
  const save = () =>
    ask<{ uri: string }>((callbacks) =>
      Actions.downloadCourseFile({ ...document, showModalDialog: vi.fn(), hideModalDialog: vi.fn(), callbacks }),
    );
  vi.spyOn(Files, 'getFreeSpace').mockResolvedValueOnce(1e9);
  const saving = save();
  expect(getItemInDownload()).toBe('7');
  expect(await Files.readText((await saving).uri)).toContain('9 Nm');
  expect(getItemInDownload()).toBeUndefined();
  sandbox.disturb('GET /manage/v1/upload/presigned_url', { body: { data: { url: '' } } });
  await expect(save()).rejects.toBeDefined();
  expect(getItemInDownload()).toBeUndefined();
});

test.each([
  [{ file_type: '', icon: 'folder-outline' }, 'folder'],
  [{ file_type: '', icon: 'link' }, 'link'],
  [{ file_type: 'pdf' }, 'document'],
  [{}, 'document'],
])('an entry with %j is a %s', (fields, kind) => {
  expect(toFileRepositoryFolder({ data: { items: [{ id: 5, ...fields }] } })).toMatchObject([{ id: '5', kind }]);
  expect(toFileRepositoryFolder({})).toEqual([]);
});
