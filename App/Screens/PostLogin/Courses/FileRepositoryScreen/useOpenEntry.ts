import * as FileRepositoryApi from 'App/Api/FileRepositoryApi';
import { useModalDialogContext } from 'App/Components/Overlays/ModalDialog/context';
import { useConfirm } from 'App/Components/Overlays/ModalDialog/useConfirm';
import { useSnackbarContext } from 'App/Components/Overlays/Snackbar/context';
import { t } from 'App/I18n/i18n';
import type { FileData, FileRepositoryItem } from 'App/Mappers/FileRepository/records';
import type { ScreenNavigation } from 'App/Navigation/RouteInputs';
import { Screen } from 'App/Navigation/Screens';
import { useRequest } from 'App/Requests/useRequest';
import { platformCall } from 'App/Store/core/platformCall';
import { type DocumentSource, downloadCourseFile, getCourseFile } from 'App/Store/FileRepository/actions';
import { useAppDispatch } from 'App/Store/hooks';
import { open, openDocument } from 'App/Utils/Device/InAppBrowserHelper';
import { openExternalLink, ShareHelper } from 'App/Utils/Device/SharingHelpers';
import { isMailOrCall, toHarmlessUrl } from 'App/Utils/Urls/foreignLinks';
import { findVideoService } from 'App/Utils/Urls/VideoServices';

const previewTypes = ['pdf', 'video', 'text', 'image'] as const;
const officeTypes = new Set(['word', 'excel', 'powerpoint']);

/** Opens a course's documents and links: inside the client, in a browser above it, or in another app. */
export const useOpenEntry = (navigation: ScreenNavigation, courseId: string) => {
  const dispatch = useAppDispatch();
  const confirm = useConfirm();
  const { showModalDialog, hideModalDialog } = useModalDialogContext();
  const { showGenericErrorSnackbar } = useSnackbarContext();
  const [fetchDocument] = useRequest(getCourseFile);
  const [fetchLink] = useRequest(platformCall(FileRepositoryApi.getCourseFile));

  /** Goes on when the learner leaves this folder for another one. */
  const download = ({ id: nodeId }: FileRepositoryItem) =>
    dispatch(
      downloadCourseFile({
        courseId,
        nodeId,
        showModalDialog,
        hideModalDialog,
        callbacks: {
          onSuccess: ({ uri }) => void ShareHelper.openFile(uri),
          onError: showGenericErrorSnackbar,
        },
      }),
    );

  const openOrAsk = (item: FileRepositoryItem) => {
    const playerType = previewTypes.find((type) => type === item.type);
    const show = ({ url, originalFilename }: DocumentSource) => {
      if (playerType)
        navigation.navigate(Screen.PREVIEW_PLAYER, { playerType, url, title: originalFilename, originalFilename });
      else openDocument(url).catch(showGenericErrorSnackbar);
    };
    if (playerType || officeTypes.has(item.type))
      return fetchDocument({ courseId, nodeId: item.id }, { onSuccess: show });
    confirm({
      title: t('mobile.File format not supported on mobile app'),
      content: t(
        'mobile.You cannot open {{itemname}} as its format is not supported on the mobile app, Please download the file, then open it outside of the app',
        { itemname: item.title },
      ),
      label: t('standard._DOWNLOAD'),
      action: () => download(item),
    });
  };

  const follow = ({ path, title }: FileData) => {
    const url = toHarmlessUrl(path);
    if (!url) showGenericErrorSnackbar();
    else if (isMailOrCall(url)) void openExternalLink(url, { onError: showGenericErrorSnackbar });
    else if (findVideoService(url))
      navigation.navigate(Screen.PREVIEW_PLAYER, { playerType: 'embedded_video', url, title });
    else open(url).catch(showGenericErrorSnackbar);
  };

  return {
    download,
    openEntry(item: FileRepositoryItem) {
      if (item.kind === 'folder')
        navigation.push(Screen.FILE_REPOSITORY, { courseId, nodeId: item.id, title: item.title });
      else if (item.kind === 'link') fetchLink({ courseId, nodeId: item.id }, { onSuccess: follow });
      else openOrAsk(item);
    },
  };
};
