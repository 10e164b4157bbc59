import { useNavigation } from '@react-navigation/native';

import { useFileSheet } from 'App/Components/Inputs/Uploader/useFileSheet';
import { useSnackbarContext } from 'App/Components/Overlays/Snackbar/context';
import type { ScreenNavigation } from 'App/Navigation/RouteInputs';
import { Screen } from 'App/Navigation/Screens';
import { MODAL_TRANSITION } from 'App/Navigation/ScreenTransitions';
import { useAppSelector } from 'App/Store/hooks';
import { LOReducerSelectors } from 'App/Store/LearningObject/selectors';
import { generateUUID } from 'App/Utils/Basics/TextHelpers';
import { UploadActionType } from 'App/Utils/Device/UploadFiles';

import type { CoursePlayerProps } from '../shared/CoursePlayer';
import { PlayerFrame } from '../shared/PlayerFrame';
import { PlayerFailure } from '../shared/PlayerNotice';
import { AssignmentView } from './AssignmentView';

const sources = [UploadActionType.LINK, UploadActionType.DOCUMENT, UploadActionType.GALLERY_IOS_ONLY];

/** An instructor's task with what the learner has handed in so far. Screens of their own take a new submission. */
export const Assignment = ({ item, launchParams, title, onClose, headerActions, reload }: CoursePlayerProps) => {
  const navigation = useNavigation<ScreenNavigation>();
  const openSheet = useFileSheet(sources);
  const { showSnackbar } = useSnackbarContext();
  const isRefreshing = useAppSelector((state) => LOReducerSelectors.getRefresh(state, item.id) === 'loading');
  const chrome = { title, onClose, headerActions };
  if (!launchParams) {
    return (
      <PlayerFrame {...chrome}>
        <PlayerFailure onTryAgain={reload} />
      </PlayerFrame>
    );
  }

  const inputs = { loId: item.id, transition: MODAL_TRANSITION } as const;
  const { allowMultipleUploads } = launchParams;
  const askForSource = () =>
    openSheet({
      id: generateUUID(),
      onPressLink: () => navigation.navigate(Screen.ASSIGNMENT_LINK, inputs),
      onFileReady: (firstFile) =>
        navigation.navigate(Screen.ASSIGNMENT_FILE, { ...inputs, firstFile, allowMultipleUploads }),
      onError: (label) => showSnackbar({ label, duration: 'LONG', mode: 'ERROR', actionType: 'CLOSE' }),
    });

  return (
    <AssignmentView
      {...chrome}
      assignment={launchParams}
      isRefreshing={isRefreshing}
      onPressSubmit={askForSource}
      onPressSubmission={(submission) => navigation.navigate(Screen.ASSIGNMENT_EVALUATION, { ...inputs, submission })}
    />
  );
};
