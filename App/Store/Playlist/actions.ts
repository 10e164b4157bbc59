import type { AvailablePlaylist, PlaylistContent, PlaylistDetail, PlaylistForm } from 'App/Mappers/Playlist/records';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

import { requestAction, storeAction } from '../core/action';
import type { WithCallbacks } from '../core/widgetActions';
import * as Types from './actionTypes';

export * from './actionTypes';

export interface PlaylistChange {
  playlistId: string;
  details: PlaylistForm;
  deletedContent: PlaylistContent[];
  /** In the new order. */
  sortedContent: PlaylistContent[];
  isSortingUpdated: boolean;
  channels: string[];
  publishingStatus: { isPublished: boolean; isPublishedChanged: boolean };
}

interface NewPlaylist {
  /** The id of the content that the playlist begins with. */
  playlistId: string;
  contentType: string;
  details: PlaylistForm;
  channels: string[];
}

export const getPlaylist = (playlistId: string, callbacks?: ActionCallbacks<PlaylistDetail>) =>
  requestAction(Types.FETCH_PLAYLIST_REQUEST, { playlistId }, callbacks);
export const getPlaylistSuccess = (playlistId: string, playlist: PlaylistDetail) =>
  storeAction(Types.FETCH_PLAYLIST_SUCCESS, { playlistId, playlist });
export const getPlaylistFailure = (playlistId: string) => storeAction(Types.FETCH_PLAYLIST_FAILURE, { playlistId });
export const getPlaylistCancel = (playlistId: string) => storeAction(Types.FETCH_PLAYLIST_CANCEL, { playlistId });
export const clearPlaylistData = (playlistId: string) => storeAction(Types.CLEAR_PLAYLIST_DATA, { playlistId });

export const editPlaylist = ({ callbacks, ...payload }: WithCallbacks<PlaylistChange>) =>
  requestAction(Types.EDIT_PLAYLIST_REQUEST, payload, callbacks);
export const editPlaylistSuccess = (playlistId: string) => storeAction(Types.EDIT_PLAYLIST_SUCCESS, { playlistId });
export const editPlaylistFailure = (playlistId: string) => storeAction(Types.EDIT_PLAYLIST_FAILURE, { playlistId });
export const deletePlaylist = (playlistId: string, callbacks?: ActionCallbacks) =>
  requestAction(Types.DELETE_PLAYLIST_REQUEST, { playlistId }, callbacks);
export const deletePlaylistSuccess = (playlistId: string) => storeAction(Types.DELETE_PLAYLIST_SUCCESS, { playlistId });
export const deletePlaylistFailure = (playlistId: string) => storeAction(Types.DELETE_PLAYLIST_FAILURE, { playlistId });

// Lists and new playlists are kept under the id of the content that is being added.

export const getAllPlaylists = (
  playlistId: string,
  contentType: string,
  callbacks?: ActionCallbacks<AvailablePlaylist[]>,
) => requestAction(Types.GET_ALL_PLAYLISTS_REQUEST, { playlistId, contentType }, callbacks);
export const getAllPlaylistsSuccess = (playlistId: string, playlists: AvailablePlaylist[]) =>
  storeAction(Types.GET_ALL_PLAYLISTS_SUCCESS, { playlistId, playlists });
export const getAllPlaylistsFailure = (playlistId: string) =>
  storeAction(Types.GET_ALL_PLAYLISTS_FAILURE, { playlistId });
/** `onSuccess` receives the id of the new playlist. */
export const createPlaylist = ({ callbacks, ...payload }: WithCallbacks<NewPlaylist, string>) =>
  requestAction(Types.CREATE_PLAYLIST_REQUEST, payload, callbacks);
export const createPlaylistSuccess = (playlistId: string) => storeAction(Types.CREATE_PLAYLIST_SUCCESS, { playlistId });
export const createPlaylistFailure = (playlistId: string) => storeAction(Types.CREATE_PLAYLIST_FAILURE, { playlistId });
