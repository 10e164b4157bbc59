import { expect, test, vi } from 'vitest';

import { FETCH_PLAYLIST_REQUEST, getPlaylist, getPlaylistFailure } from '../Playlist/actions';
import { PlaylistReducerSelectors } from '../Playlist/selectors';
import { createTestStore, signIn } from '../testStore';
import { notBuiltYet } from './notBuiltYet';
import { taskRow } from './taskRow';

test('a task that is not built yet ends the request and tells its caller', async () => {
  const run = notBuiltYet<typeof getPlaylist>(({ playlistId }) => getPlaylistFailure(playlistId));
  const testStore = createTestStore([taskRow({ on: FETCH_PLAYLIST_REQUEST, run })]);
  signIn(testStore);
  const onError = vi.fn();
  testStore.store.dispatch(getPlaylist('1', { onError }));
  await vi.waitFor(() => expect(onError).toHaveBeenCalledWith(expect.objectContaining({ code: -1 })));
  // The flag falls only if the action built by `getPlaylistFailure` reaches the slice; `onError`
  // alone would not show that.
  expect(PlaylistReducerSelectors.getSendingRequest(testStore.store.getState(), { playlistId: '1' })).toBe(false);
});
