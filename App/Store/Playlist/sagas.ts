import { all, call, put } from 'typed-redux-saga';

import * as PlaylistApi from 'App/Api/PlaylistApi';

import type { ActionOf } from '../core/action';
import { platformTask } from '../core/platformTask';
import { taskRow } from '../core/taskRow';
import * as Actions from './actions';

const getPlaylistSagas = platformTask<ActionOf<typeof Actions.getPlaylist>>({
  *run({ payload }, session) {
    const playlist = yield* call(PlaylistApi.getPlaylist, session, payload);
    yield* put(Actions.getPlaylistSuccess(payload.playlistId, playlist));
    return playlist;
  },
  failure: ({ payload }) => Actions.getPlaylistFailure(payload.playlistId),
});

/** The platform has no call for the whole of it: the steps before one that fails stay done. */
const editPlaylistSagas = platformTask<ActionOf<typeof Actions.editPlaylist>>({
  *run({ payload }, session) {
    const { playlistId, deletedContent, sortedContent, isSortingUpdated, publishingStatus } = payload;
    yield* call(PlaylistApi.editPlaylistDetails, session, payload);
    yield* all(
      deletedContent.map((content) => call(PlaylistApi.removePlaylistContent, session, { playlistId, content })),
    );
    if (isSortingUpdated && sortedContent.length > 0) yield* call(PlaylistApi.sortPlaylistContent, session, payload);
    if (publishingStatus.isPublishedChanged) {
      const change = publishingStatus.isPublished ? PlaylistApi.publishPlaylist : PlaylistApi.unpublishPlaylist;
      yield* call(change, session, payload);
    }
    yield* put(Actions.editPlaylistSuccess(playlistId));
  },
  failure: ({ payload }) => Actions.editPlaylistFailure(payload.playlistId),
});

const deletePlaylistSagas = platformTask<ActionOf<typeof Actions.deletePlaylist>>({
  *run({ payload }, session) {
    yield* call(PlaylistApi.deletePlaylist, session, payload);
    yield* put(Actions.deletePlaylistSuccess(payload.playlistId));
  },
  failure: ({ payload }) => Actions.deletePlaylistFailure(payload.playlistId),
});

const getAllPlaylistsSagas = platformTask<ActionOf<typeof Actions.getAllPlaylists>>({
  *run({ payload: { playlistId: contentId, contentType } }, session) {
    const playlists = yield* call(PlaylistApi.getAllPlaylists, session, { contentId, contentType });
    yield* put(Actions.getAllPlaylistsSuccess(contentId, playlists));
    return playlists;
  },
  failure: ({ payload }) => Actions.getAllPlaylistsFailure(payload.playlistId),
});

const createPlaylistSagas = platformTask<ActionOf<typeof Actions.createPlaylist>>({
  *run({ payload: { playlistId: contentId, ...inputs } }, session) {
    const newId = yield* call(PlaylistApi.createPlaylist, session, { contentId, ...inputs });
    yield* put(Actions.createPlaylistSuccess(contentId));
    return newId;
  },
  failure: ({ payload }) => Actions.createPlaylistFailure(payload.playlistId),
});

const latestBy = ({ payload }: { payload: { playlistId: string } }) => payload.playlistId;

export const playlistTaskRows = [
  taskRow({
    on: Actions.FETCH_PLAYLIST_REQUEST,
    run: getPlaylistSagas,
    latestBy,
    cancelOn: Actions.FETCH_PLAYLIST_CANCEL,
  }),
  taskRow({ on: Actions.EDIT_PLAYLIST_REQUEST, run: editPlaylistSagas, latestBy }),
  taskRow({ on: Actions.DELETE_PLAYLIST_REQUEST, run: deletePlaylistSagas, latestBy }),
  taskRow({ on: Actions.GET_ALL_PLAYLISTS_REQUEST, run: getAllPlaylistsSagas, latestBy }),
  // It outlives its screen, and each request has to tell how it ended.
  taskRow({ on: Actions.CREATE_PLAYLIST_REQUEST, run: createPlaylistSagas, mode: 'every' }),
];
