import { ToolbarActionType } from 'App/Components/Bars/Toolbar/ToolbarActionType';
import type { SimpleToolbarAction } from 'App/Components/Bars/Toolbar/types';
import { useModalDialogContext } from 'App/Components/Overlays/ModalDialog/context';
import { useSnackbarContext } from 'App/Components/Overlays/Snackbar/context';
import { t } from 'App/I18n/i18n';
import type { RouteInputs } from 'App/Navigation/RouteInputs';
import type { Screen } from 'App/Navigation/Screens';
import { ShareSheet } from 'App/Platform/ShareSheet';
import { useRequest } from 'App/Requests/useRequest';
import { getGenericTmpFileFromUrl } from 'App/Store/Download/actions';
import { getFileNameFromUrl } from 'App/Utils/Device/FileHelpers';
import { ShareHelper } from 'App/Utils/Device/SharingHelpers';

export type Preview = RouteInputs[typeof Screen.PREVIEW_PLAYER];

/** The toolbar's Share, unless it is hidden. Other apps take only files, so an address is downloaded first. */
export const useShareActions = (
  { url, originalFilename, isShareHidden }: Preview,
  isReady = true,
): SimpleToolbarAction[] => {
  const [fetchCopy, isFetching] = useRequest(getGenericTmpFileFromUrl);
  const { showModalDialog, hideModalDialog } = useModalDialogContext();
  const { showGenericErrorSnackbar } = useSnackbarContext();
  const shareFile = () => {
    if (!/^https?:/i.test(url)) return void ShareHelper.openFile(url);
    const name = originalFilename || getFileNameFromUrl(url.replace(/[?#].*$/s, ''));
    fetchCopy({
      sourceUrl: url,
      name,
      showModalDialog,
      hideModalDialog,
      callbacks: {
        onSuccess: ({ uri }) => void ShareSheet.shareFile(uri).catch(() => showGenericErrorSnackbar()),
      },
    });
  };
  if (isShareHidden) return [];
  return [
    {
      type: ToolbarActionType.SIMPLE_ACTION,
      label: t('standard.Share'),
      testID: 'share_preview_file',
      disabled: !isReady || isFetching,
      onPress: shareFile,
    },
  ];
};
