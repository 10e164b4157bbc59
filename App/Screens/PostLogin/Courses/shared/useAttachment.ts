import { useNavigation } from '@react-navigation/native';

import type { ClassroomEvaluation } from 'App/Mappers/Course/sessionRecords';
import type { ScreenNavigation } from 'App/Navigation/RouteInputs';
import { Screen } from 'App/Navigation/Screens';
import { MODAL_TRANSITION } from 'App/Navigation/ScreenTransitions';
import { useRequest } from 'App/Requests/useRequest';
import { downloadAdditionalFileRequest } from 'App/Store/Course/actions';
import { getFileExtension } from 'App/Utils/Device/FileHelpers';
import { ShareHelper } from 'App/Utils/Device/SharingHelpers';

/** Fetches the file of an evaluation and opens it: a PDF inside the app, after `onShowPdf`, anything else outside. */
export const useAttachment = (courseId: string, onShowPdf?: () => void) => {
  const navigation = useNavigation<ScreenNavigation>();
  const [fetchFile, isFetching] = useRequest(downloadAdditionalFileRequest);

  const show = ({ uri, name }: { uri: string; name: string }) => {
    if (getFileExtension(name) === 'pdf') {
      onShowPdf?.();
      navigation.navigate(Screen.PDF_PLAYER_SCREEN, { transition: MODAL_TRANSITION, source: { uri }, title: name });
    } else void ShareHelper.openFile(uri);
  };
  const openAttachment = ({ evaluationAttachment: file }: ClassroomEvaluation) => {
    if (file?.url && file.name) fetchFile(courseId, file.url, file.name, { onSuccess: show });
  };

  return [openAttachment, isFetching] as const;
};
