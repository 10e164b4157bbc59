import { useConfirm } from 'App/Components/Overlays/ModalDialog/useConfirm';
import { useTell } from 'App/Components/Overlays/Snackbar/useTell';
import { t } from 'App/I18n/i18n';
import { toDeletePlaylistQuestion } from 'App/Pages/Curation/deletePlaylistQuestion';
import { useRequest } from 'App/Requests/useRequest';
import { deletePlaylist } from 'App/Store/Playlist/actions';

/** Asks, deletes and tells. `onSuccess` stays silent once the screen is gone. */
export const useDeletion = (playlistId: string, onSuccess: () => void) => {
  const confirm = useConfirm();
  const tell = useTell();
  const [remove, isDeleting] = useRequest(deletePlaylist, {
    onDone: () => tell(t('mobile.The playlist has been deleted successfully')),
  });
  const askToDelete = () => confirm(toDeletePlaylistQuestion(() => remove(playlistId, { onSuccess })));
  return [askToDelete, isDeleting] as const;
};
