import type { AvailablePlaylist, PlaylistDetail } from 'App/Mappers/Playlist/records';

import { CLEAN_UP_REDUCERS } from '../AppConfig/actions';
import { featureReducer, type ActionsOf } from '../core/featureReducer';
import * as Actions from './actions';

export interface PlaylistEntry {
  sendingRequest: boolean;
  playlist?: PlaylistDetail;
  listOfAvailablePlaylists?: AvailablePlaylist[];
}

/** By the id of the playlist, or of the content that is being added to playlists. */
export type PlaylistState = Record<string, PlaylistEntry>;

const entryOf = (state: PlaylistState, id: string) => (state[id] ??= { sendingRequest: false });

export const playlistReducer = featureReducer<PlaylistState, ActionsOf<typeof Actions>>({}, (on) => {
  on(
    [
      Actions.FETCH_PLAYLIST_REQUEST,
      Actions.EDIT_PLAYLIST_REQUEST,
      Actions.DELETE_PLAYLIST_REQUEST,
      Actions.GET_ALL_PLAYLISTS_REQUEST,
      Actions.CREATE_PLAYLIST_REQUEST,
    ],
    (state, { payload }) => {
      entryOf(state, payload.playlistId).sendingRequest = true;
    },
  );
  on(Actions.FETCH_PLAYLIST_SUCCESS, (state, { payload }) => {
    const entry = entryOf(state, payload.playlistId);
    entry.sendingRequest = false;
    entry.playlist = payload.playlist;
  });
  on(Actions.GET_ALL_PLAYLISTS_SUCCESS, (state, { payload }) => {
    const entry = entryOf(state, payload.playlistId);
    entry.sendingRequest = false;
    entry.listOfAvailablePlaylists = payload.playlists;
  });
  on(
    [
      Actions.FETCH_PLAYLIST_FAILURE,
      Actions.FETCH_PLAYLIST_CANCEL,
      Actions.EDIT_PLAYLIST_SUCCESS,
      Actions.EDIT_PLAYLIST_FAILURE,
      Actions.DELETE_PLAYLIST_SUCCESS,
      Actions.DELETE_PLAYLIST_FAILURE,
      Actions.GET_ALL_PLAYLISTS_FAILURE,
      Actions.CREATE_PLAYLIST_SUCCESS,
      Actions.CREATE_PLAYLIST_FAILURE,
    ],
    (state, { payload }) => {
      entryOf(state, payload.playlistId).sendingRequest = false;
    },
  );
  on(Actions.CLEAR_PLAYLIST_DATA, (state, { payload }) => {
    delete state[payload.playlistId];
  });
  on(CLEAN_UP_REDUCERS, () => ({}));
});
