import { notBuiltYet } from '../core/notBuiltYet';
import { taskRow } from '../core/taskRow';
import * as Actions from './actions';

const byPlaylist = ({ payload }: { payload: { playlistId: string } }) => payload.playlistId;

export const playlistTaskRows = [
  taskRow({
    on: Actions.FETCH_PLAYLIST_REQUEST,
    run: notBuiltYet<typeof Actions.getPlaylist>(({ playlistId }) => Actions.getPlaylistFailure(playlistId)),
    latestBy: byPlaylist,
    cancelOn: Actions.FETCH_PLAYLIST_CANCEL,
  }),
  taskRow({
    on: Actions.EDIT_PLAYLIST_REQUEST,
    run: notBuiltYet<typeof Actions.editPlaylist>(({ playlistId }) => Actions.editPlaylistFailure(playlistId)),
    latestBy: byPlaylist,
  }),
  taskRow({
    on: Actions.DELETE_PLAYLIST_REQUEST,
    run: notBuiltYet<typeof Actions.deletePlaylist>(({ playlistId }) => Actions.deletePlaylistFailure(playlistId)),
    latestBy: byPlaylist,
  }),
  taskRow({
    on: Actions.GET_ALL_PLAYLISTS_REQUEST,
    run: notBuiltYet<typeof Actions.getAllPlaylists>(({ playlistId }) => Actions.getAllPlaylistsFailure(playlistId)),
    latestBy: byPlaylist,
  }),
  taskRow({
    on: Actions.ADD_CONTENT_TO_PLAYLIST_REQUEST,
    run: notBuiltYet<typeof Actions.addContentToPlaylist>(Actions.addContentToPlaylistFailure),
  }),
  taskRow({
    on: Actions.CREATE_PLAYLIST_REQUEST,
    run: notBuiltYet<typeof Actions.createPlaylist>(({ playlistId }) => Actions.createPlaylistFailure(playlistId)),
    latestBy: byPlaylist,
  }),
];
