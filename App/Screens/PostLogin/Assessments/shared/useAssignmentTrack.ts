import type { RawAssignmentTrack } from 'App/Mappers/Assignment/answer';
import { useRequest } from 'App/Requests/useRequest';
import { trackLo } from 'App/Store/LearningObject/actions';

import { useLaunchRefresh } from './useLaunchRefresh';

export interface AssignmentReference {
  courseId: string;
  loId: string;
}

/** Sends a submission or a reply, one at a time. */
export const useAssignmentTrack = ({ courseId, loId }: AssignmentReference) =>
  useRequest(
    (track: RawAssignmentTrack, onSuccess: () => void) =>
      trackLo({ courseId, loId, payload: { track } }, { onSuccess }),
    { onDone: useLaunchRefresh(loId) },
  );
