import { describe, expect, test, vi } from 'vitest';

import type { LocalFile, PresignedUrl } from 'App/Mappers/Upload/records';
import { Files } from 'App/Platform/Files';
import { Uploads } from 'App/Platform/Uploads';
import { grantCdnAccess } from 'sandbox/cdn/access';
import type { Disturbance } from 'sandbox/disturbances';
import type { Endpoint } from 'sandbox/routing';
import { openSignedInStore } from 'sandbox/signedInStore';
import { findUpload, getUploadAddress } from 'sandbox/uploads/data';

import { uploadAvatar } from '../Account/actions';
import { accountTaskRows } from '../Account/sagas';
import { assignmentUploadFile, assignmentUploadFileAbort, resetReducer } from '../LearningObject/actions';
import { learningObjectTaskRows } from '../LearningObject/sagas';
import { quizUploadFile } from '../Quiz/actions';
import { quizTaskRows } from '../Quiz/sagas';
import { uploadFileInAdditionalFieldsRequest } from '../Registration/actions';
import { registrationTaskRows } from '../Registration/sagas';
import { logoutSuccess } from '../Session/actions';
import { sessionTaskRows } from '../Session/sagas';

const PRESIGN = 'GET /manage/v1/upload/presigned_url';
const PUT = 'PUT /storage/*';
const everyByte = Uint8Array.from({ length: 256 }, (_, index) => index);

const pick = (bytes = everyByte) => ({
  id: '1',
  status: 'IN_PROGRESS' as const,
  name: 'Report, week 2.json',
  mimeType: 'application/json',
  uri: URL.createObjectURL(new Blob([bytes])),
});

const open = async () => {
  const rows = [learningObjectTaskRows, quizTaskRows, registrationTaskRows, accountTaskRows, sessionTaskRows].flat();
  const opened = await openSignedInStore(rows);
  const handIn = (fileToUpload: LocalFile) =>
    opened.ask<PresignedUrl>((callbacks) => assignmentUploadFile({ fileToUpload }, callbacks));
  return { ...opened, handIn };
};

const fetchBytes = async (address: string) => new Uint8Array(await (await fetch(address)).arrayBuffer());

test.each([
  ['deliverable', assignmentUploadFile, {}, true],
  ['field', uploadFileInAdditionalFieldsRequest, {}, false],
  ['test', quizUploadFile, { keep_original_filename: 'true' }, true],
])('a file for "%s" arrives unchanged, and the storage sees no token', async (collection, send, more, isSignedIn) => {
  const { sandbox, ask } = await open();
  const fileToUpload = pick();
  const { fileName, fileNameHashed } = await ask<PresignedUrl>((callbacks) => send({ fileToUpload }, callbacks));
  expect(fileName).toBe(fileToUpload.name);

  const [asked] = sandbox.received(PRESIGN);
  const query = { operation: 'write', filename: fileName, mime: 'application/json', collection, lang: 'en', ...more };
  expect(Object.fromEntries(asked?.query ?? [])).toEqual(query);
  expect(Boolean(asked?.headers.authorization)).toBe(isSignedIn);
  expect(sandbox.received(PUT)[0]?.headers.authorization).toBeUndefined();

  const address = getUploadAddress(sandbox, findUpload(sandbox.data, collection, fileNameHashed)!);
  const signature = new URLSearchParams(grantCdnAccess(sandbox.data)).toString();
  expect(await fetchBytes(`${address}?${signature}`)).toEqual(everyByte);
});

test.each<[Endpoint, Disturbance, number]>([
  [PRESIGN, { drop: true }, -2],
  [PRESIGN, { body: { data: { url: '' } } }, -1],
  [PUT, { status: 403 }, 403],
  [PUT, { status: 202, body: {} }, 202],
  [PUT, { dropAnswer: true }, -2],
])('when %s goes %j, the form hears of it', async (endpoint, disturbance, code) => {
  const { sandbox, handIn } = await open();
  sandbox.disturb(endpoint, disturbance);
  await expect(handIn(pick())).rejects.toMatchObject({ code });
});

test('an empty file goes, and 40 MB may; one byte more is refused before any request', async () => {
  const { sandbox, handIn } = await open();
  const limit = 40 * 1_048_576;
  // A busy machine takes half a minute to read so much, or to send it.
  const pickLarge = (size: number) => {
    const file = pick();
    vi.spyOn(Files, 'getFacts').mockResolvedValueOnce({ ...file, isFolder: false, size });
    return file;
  };
  await expect(handIn(pickLarge(limit + 1))).rejects.toMatchObject({ code: 413 });
  expect(sandbox.received(PRESIGN)).toEqual([]);
  await handIn(pick(new Uint8Array()));
  expect(sandbox.received(PUT).map(({ bytes }) => bytes.length)).toEqual([0]);
  sandbox.disturb(PRESIGN, { status: 403 });
  await expect(handIn(pickLarge(limit))).rejects.toMatchObject({ code: 403 });
});

describe('an abort', () => {
  test.each([PRESIGN, PUT] as const)(
    'during %s ends the named upload without a word, and no other',
    async (endpoint) => {
      const { sandbox, store, handIn } = await open();
      let release!: () => void;
      sandbox.disturb(endpoint, { until: new Promise<void>((resolve) => (release = resolve)) });
      const [first, second] = [pick(), pick()];
      const hear = vi.fn();
      void handIn(first).then(hear, hear);
      const other = handIn(second);
      await vi.waitFor(() => expect(sandbox.received(endpoint)).toHaveLength(2), 5000);
      store.dispatch(assignmentUploadFileAbort({ uri: first.uri }));
      release();
      await other;
      await handIn(pick());
      expect(hear).not.toHaveBeenCalled();
      expect(sandbox.received(PUT)).toHaveLength(endpoint === PUT ? 3 : 2);
    },
  );

  test.each([resetReducer(), logoutSuccess()])('is what $type means for a test’s upload', async (ending) => {
    const { sandbox, store } = await open();
    const start = vi.spyOn(Uploads, 'upload');
    sandbox.disturb(PUT, { until: new Promise(() => {}) });
    store.dispatch(quizUploadFile({ fileToUpload: pick() }));
    await vi.waitFor(() => expect(sandbox.received(PUT)).toHaveLength(1), 5000);
    store.dispatch(ending);
    await expect(start.mock.results.at(-1)?.value.result).rejects.toThrow('cancelled');
    start.mockRestore();
  });
});

test('a new avatar is a success only once the platform has accepted it', async () => {
  const { sandbox, store, ask } = await open();
  const change = () => ask((callbacks) => uploadAvatar(pick().uri, 'image/jpeg', callbacks));
  sandbox.disturb('PUT /manage/v1/user/:id', { status: 500, times: 1 });
  await expect(change()).rejects.toMatchObject({ code: 500 });

  await change();
  // The wait is over when the new picture shows.
  expect(await fetchBytes(store.getState().sessionReducer.user?.avatar.remote ?? '')).toEqual(everyByte);
});
