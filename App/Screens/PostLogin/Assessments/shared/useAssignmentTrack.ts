import { useSnackbarContext } from 'App/Components/Overlays/Snackbar';
import type { RawAssignmentTrack } from 'App/Mappers/Assignment/answer';
import { useRequest } from 'App/Requests/useRequest';
import { trackLo } from 'App/Store/LearningObject/actions';

import { useLaunchRefresh } from './useLaunchRefresh';

const ABOVE_THE_BAR = 80;

export interface AssignmentReference {
  courseId: string;
  loId: string;
}

/** Sends a submission or a reply, one at a time. */
export const useAssignmentTrack = ({ courseId, loId }: AssignmentReference) => {
  const { showGenericErrorSnackbar } = useSnackbarContext();
  const onError = () => showGenericErrorSnackbar(ABOVE_THE_BAR);
  return useRequest(
    (track: RawAssignmentTrack, onSuccess: () => void) =>
      trackLo({ courseId, loId, payload: { track } }, { onSuccess, onError }),
    { onDone: useLaunchRefresh(loId) },
  );
};
