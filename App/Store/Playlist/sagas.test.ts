import { expect, test, vi } from 'vitest';

import { addContentToPlaylist } from 'App/Api/PlaylistApi';
import type { PlaylistDetail } from 'App/Mappers/Playlist/records';
import { PlaylistId } from 'sandbox/playlists/data';
import { openSignedInStore } from 'sandbox/signedInStore';

import { getChannels } from '../Contribute/actions';
import { contributeTaskRows } from '../Contribute/sagas';
import { ContributeReducerSelectors } from '../Contribute/selectors';
import { platformCall } from '../core/platformCall';
import * as Actions from './actions';
import { playlistTaskRows } from './sagas';
import { PlaylistReducerSelectors } from './selectors';

const playlistId = String(PlaylistId.FIRST_WEEK);
const details = { title: 'Tea & more', description: 'New', isPrivate: false };
const asset12 = { id: 12, type: 'asset' };
const course12 = { id: 12, type: 'elearning' };

const open = async () => {
  const opened = await openSignedInStore([...playlistTaskRows, ...contributeTaskRows]);
  const { ask, sandbox, store } = opened;
  return {
    ...opened,
    read: (id = playlistId) => ask<PlaylistDetail>((callbacks) => Actions.getPlaylist(id, callbacks)),
    edit: (change: Partial<Actions.PlaylistChange>) =>
      ask((callbacks) =>
        Actions.editPlaylist({
          playlistId,
          details,
          channels: ['1', '12'],
          deletedContent: [],
          sortedContent: [],
          isSortingUpdated: false,
          publishingStatus: { isPublished: true, isPublishedChanged: false },
          callbacks,
          ...change,
        }),
      ),
    getCalls: () => sandbox.requests.map((request) => request.replace(/\/share\/v1\/|\?.*/g, '')),
    isBusy: (id = playlistId) => PlaylistReducerSelectors.getSendingRequest(store.getState(), { playlistId: id }),
  };
};

const toKeys = ({ items }: PlaylistDetail) => items.map(({ type, id }) => `${type} ${id}`);

const everything = {
  deletedContent: [asset12, { id: PlaylistId.BARISTA, type: 'playlist' }],
  sortedContent: [course12, { id: 22, type: 'asset' }, { id: 25, type: 'asset' }, { id: 3, type: 'asset' }],
  isSortingUpdated: true,
  publishingStatus: { isPublished: false, isPublishedChanged: true },
};

test('a playlist holds assets, courses and playlists, up to 200', async () => {
  const { read } = await open();
  const { items, ...playlist } = await read();
  expect(playlist).toMatchObject({
    title: 'Your first week in Service & Repair',
    thumbnail: expect.stringMatching(/^https?:\/\//),
    channels: [{ key: '1' }, { key: '12' }],
    owner: { fullName: 'Mara Lindqvist' },
  });
  expect(items[1]).toMatchObject({ ...asset12, typeAsset: '5', owner: 'Freya Nilsen' });
  expect(items[1]?.rating.value).toBeGreaterThan(0);
  expect(items[3]).toMatchObject({ ...course12, language: 'English' });
  expect(items[5]).toMatchObject({ type: 'playlist', typeLabel: 'Playlist' });
  expect((await read(String(PlaylistId.LONG))).items).toHaveLength(200);
  await expect(read(String(PlaylistId.CLOSED))).rejects.toMatchObject({ code: 403 });
});

test('playlists load side by side, and a cancel ends only its own', async () => {
  const { store, isBusy } = await open();
  const ids = ['201', '203', '205'];
  for (const id of ids) store.dispatch(Actions.getPlaylist(id));
  store.dispatch(Actions.getPlaylistCancel('203'));
  expect(ids.filter((id) => isBusy(id))).toEqual(['201', '205']);
  await vi.waitFor(() => expect(ids.filter((id) => isBusy(id))).toEqual([]), 10_000);
  expect(ids.filter((id) => PlaylistReducerSelectors.getPlaylist(store.getState(), { playlistId: id }))).toEqual([
    '201',
    '205',
  ]);
});

test('an edit makes only the calls that it needs, in their order', async () => {
  const { edit, read, getCalls } = await open();
  await edit({ isSortingUpdated: true });
  expect(getCalls()).toEqual(['PUT playlists/201']);
  await edit(everything);
  expect(getCalls().slice(1)).toEqual([
    'PUT playlists/201',
    'DELETE playlists/201/item',
    'DELETE playlists/201/item',
    'PUT playlists/201/order',
    'DELETE publish/201',
  ]);
  const playlist = await read();
  expect(playlist).toMatchObject({ ...details, published: false });
  expect(toKeys(playlist)).toEqual(['elearning 12', 'asset 22', 'asset 25', 'asset 3']);
});

test('a step that fails ends the edit, the steps before it stay done, and another try does the rest', async () => {
  const { edit, read, sandbox, isBusy } = await open();
  sandbox.disturb('PUT /share/v1/playlists/:id/order', { status: 500, times: 1 });
  await expect(edit(everything)).rejects.toMatchObject({ code: 500 });
  expect(isBusy()).toBe(false);
  const playlist = await read();
  expect(playlist).toMatchObject({ ...details, published: true });
  expect(toKeys(playlist)).toEqual(['asset 25', 'asset 3', 'elearning 12', 'asset 22']);
  await edit(everything);
  expect(await read()).toMatchObject({ published: false });
});

test('a playlist is created with a course, takes an asset of the same id, and is deleted', async () => {
  const { ask, read, sandbox, store } = await open();
  await ask(getChannels);
  const offered = ContributeReducerSelectors.getChannelList(store.getState()).map(({ key }) => key);
  expect(offered).toContain('3');
  expect(offered).not.toContain('12');

  const create = () =>
    ask<string>((callbacks) =>
      Actions.createPlaylist({ playlistId: '12', contentType: 'elearning', details, channels: ['3'], callbacks }),
    );
  sandbox.disturb('POST /share/v1/playlists', { dropAnswer: true, times: 1 });
  await expect(create()).rejects.toMatchObject({ code: -2 });
  // Nobody can tell whether it was made, so it must not be made again.
  sandbox.disturb('GET /share/v1/playlists', { status: 500, times: 1 });
  await expect(create()).rejects.toMatchObject({ code: 500 });
  const id = await create();
  expect(sandbox.received('POST /share/v1/playlists')).toHaveLength(1);
  const getChoice = async (contentType: string) => {
    await ask<unknown>((callbacks) => Actions.getAllPlaylists('12', contentType, callbacks));
    return PlaylistReducerSelectors.getListOfAvailablePlaylists(store.getState(), { playlistId: '12' }).at(-1);
  };
  expect(await getChoice('elearning')).toEqual({ id: Number(id), title: details.title, selected: true });
  expect(await getChoice('asset')).toMatchObject({ selected: false });

  const add = platformCall(addContentToPlaylist);
  await Promise.all([
    ask((callbacks) => add({ contentId: '12', contentType: 'asset', playlists: [Number(id)] }, callbacks)),
    ask((callbacks) => add({ contentId: '34', contentType: 'webinar', playlists: [Number(id)] }, callbacks)),
  ]);
  expect(toKeys(await read(id)).sort()).toEqual(['asset 12', 'elearning 12', 'webinar 34']);

  const remove = () => ask((callbacks) => Actions.deletePlaylist(id, callbacks));
  await remove();
  // Again, as after a lost answer.
  await remove();
  await expect(read(id)).rejects.toMatchObject({ code: 404 });
});
