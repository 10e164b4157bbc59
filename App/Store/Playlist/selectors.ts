import type { AvailablePlaylist } from 'App/Mappers/Playlist/records';

import { none } from '../core/none';
import type { RootState } from '../rootReducer';

/** The id of the playlist, or of the content that is being added to playlists. */
interface Key {
  playlistId: string;
}

const getEntry = (state: RootState, { playlistId }: Key) => state.playlistReducer[playlistId];

export const PlaylistReducerSelectors = {
  getPlaylist: (state: RootState, key: Key) => getEntry(state, key)?.playlist,
  getSendingRequest: (state: RootState, key: Key) => getEntry(state, key)?.sendingRequest ?? false,
  getListOfAvailablePlaylists: (state: RootState, key: Key): readonly AvailablePlaylist[] =>
    getEntry(state, key)?.listOfAvailablePlaylists ?? none,
};
