import { useSteady } from 'App/Components/hooks/useSteady';
import { useModalDialogContext } from 'App/Components/Overlays/ModalDialog';
import { useSnackbarContext } from 'App/Components/Overlays/Snackbar';
import { t } from 'App/I18n/i18n';
import { useLoad } from 'App/Requests/useLoad';
import { useSkippedRead } from 'App/Requests/useSkippedRead';
import { useAppSelector } from 'App/Store/hooks';
import { getPlaylist } from 'App/Store/Playlist/actions';
import { PlaylistReducerSelectors } from 'App/Store/Playlist/selectors';
import { ErrorCodes } from 'App/Utils/Errors/ErrorCodes';
import type { TaskFailure } from 'App/Utils/Errors/Failure';
import { showAlertTimeout, showContentNotExistAlert, showPrivatePlaylistAlert } from 'App/Utils/Overlays/Alerts';
import { trackUserActivity } from 'App/Utils/Usage/UsageTracker';

interface Visit {
  playlistId: string;
  isFocused: () => boolean;
  leave: () => void;
}

/** Reads the playlist whenever the screen comes into view, and says why when it can't. */
export const usePlaylistRead = ({ playlistId, isFocused, leave }: Visit) => {
  const dialog = useModalDialogContext();
  const { showGenericErrorSnackbar } = useSnackbarContext();
  const playlist = useAppSelector((state) => PlaylistReducerSelectors.getPlaylist(state, { playlistId }));
  const [load, status] = useLoad(getPlaylist);
  const { takeSkip } = useSkippedRead(status);

  const onError = useSteady(({ code }: TaskFailure) => {
    if (!isFocused()) return;
    const alert = { ...dialog, onAction: leave };
    if (code === ErrorCodes.BAD_REQUEST_ERROR || code === ErrorCodes.NOT_FOUND_ERROR)
      showContentNotExistAlert({ ...alert, content: t('mobile.Whoops, there is nothing here') });
    else if (code === ErrorCodes.FORBIDDEN_ERROR)
      showPrivatePlaylistAlert({ ...alert, content: t('mobile.Private playlist') });
    else if (playlist) showGenericErrorSnackbar();
    else showAlertTimeout({ ...alert, content: t('mobile.Your request timed out, Please retry the request') });
  });
  const reload = () => load(playlistId, { onError });

  const onWillFocus = () => {
    trackUserActivity('BF_8_9_Playlist_player');
    if (!takeSkip()) reload();
  };
  return { playlist, hasFailed: status === 'failed', reload, onWillFocus };
};
