import { delay, put } from 'typed-redux-saga';
import { expect, onTestFinished, test, vi } from 'vitest';

import type { ActionOf } from '../core/action';
import { taskRow } from '../core/taskRow';
import { createTestStore } from '../testStore';
import { FETCH_PLAYLIST_REQUEST, getPlaylist, getPlaylistCancel, getPlaylistFailure } from './actions';
import { playlistTaskRows } from './sagas';
import { PlaylistReducerSelectors } from './selectors';

function* failSlowly({ payload }: ActionOf<typeof getPlaylist>) {
  yield* delay(1000);
  yield* put(getPlaylistFailure(payload.playlistId));
}

test('playlists load side by side, and a cancel ends only its own', async () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const { store } = createTestStore(
    playlistTaskRows
      .filter(({ on }) => on === FETCH_PLAYLIST_REQUEST)
      .map((row) => taskRow({ ...row, on: FETCH_PLAYLIST_REQUEST, run: failSlowly })),
  );
  const ids = ['1', '2', '3'];
  const getLoading = () =>
    ids.filter((playlistId) => PlaylistReducerSelectors.getSendingRequest(store.getState(), { playlistId }));

  for (const id of ids) store.dispatch(getPlaylist(id));
  store.dispatch(getPlaylistCancel('2'));
  expect(getLoading()).toEqual(['1', '3']);
  await vi.advanceTimersByTimeAsync(1000);
  expect(getLoading()).toEqual([]);
});
