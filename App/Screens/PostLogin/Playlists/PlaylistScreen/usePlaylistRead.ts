import { t } from 'App/I18n/i18n';
import { useRecordRead } from 'App/Requests/useRecordRead';
import type { ToReason } from 'App/Requests/useRefusal';
import { useAppSelector } from 'App/Store/hooks';
import { getPlaylist } from 'App/Store/Playlist/actions';
import { PlaylistReducerSelectors } from 'App/Store/Playlist/selectors';
import { ErrorCodes } from 'App/Utils/Errors/ErrorCodes';
import { trackUserActivity } from 'App/Utils/Usage/UsageTracker';

const toReason: ToReason = ({ code }) =>
  t(code === ErrorCodes.FORBIDDEN_ERROR ? 'mobile.Private playlist' : 'mobile.Whoops, there is nothing here');

/** Reads the playlist whenever the screen comes into view. */
export const usePlaylistRead = (playlistId: string, leave: () => void) => {
  const playlist = useAppSelector((state) => PlaylistReducerSelectors.getPlaylist(state, { playlistId }));
  const { load, pageStatus } = useRecordRead(getPlaylist, { record: playlist, leave, toReason });
  const reload = () => load(playlistId);

  const onWillFocus = () => {
    trackUserActivity('BF_8_9_Playlist_player');
    reload();
  };
  return { playlist, pageStatus, reload, onWillFocus };
};
