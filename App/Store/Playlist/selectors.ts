import { createSelector } from '@reduxjs/toolkit';

import { none } from '../core/none';
import type { RootState } from '../rootReducer';
import type { AvailablePlaylist } from './actions';

/** The id of the playlist, or of the content that is being added to playlists. */
interface Key {
  playlistId: string;
}

const getEntry = (state: RootState, { playlistId }: Key) => state.playlistReducer[playlistId];

export const PlaylistReducerSelectors = {
  getPlaylist: (state: RootState, key: Key) => getEntry(state, key)?.playlist,
  getSendingRequest: (state: RootState, key: Key) => getEntry(state, key)?.sendingRequest ?? false,
  getListOfAvailablePlaylists: createSelector(
    [
      (state: RootState, key: Key): readonly AvailablePlaylist[] =>
        getEntry(state, key)?.listOfAvailablePlaylists ?? none,
    ],
    (playlists) => playlists.map(({ id, title, selected }) => ({ key: id, value: title, selected })),
  ),
};
