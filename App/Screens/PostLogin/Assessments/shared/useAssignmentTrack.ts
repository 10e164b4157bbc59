import { useRef } from 'react';

import { sendToInstructor } from 'App/Api/LoApi';
import { useSnackbarContext } from 'App/Components/Overlays/Snackbar/context';
import type { RawAssignmentTrack } from 'App/Mappers/Assignment/answer';
import { useRequest } from 'App/Requests/useRequest';
import { platformCall } from 'App/Store/core/platformCall';
import { ErrorCodes } from 'App/Utils/Errors/ErrorCodes';

import { useLaunchRefresh } from './useLaunchRefresh';

/** Sends a submission to this assignment, or a reply, one at a time. */
export const useAssignmentTrack = (loId: string) => {
  const { showGenericErrorSnackbar } = useSnackbarContext();
  const refreshPlayer = useLaunchRefresh(loId);
  const [send, isSending] = useRequest(platformCall(sendToInstructor), { onDone: refreshPlayer });
  const isUnanswered = useRef(false);
  const track = (sent: RawAssignmentTrack, onSuccess: () => void) =>
    send(
      { loId, track: sent, isRepeated: isUnanswered.current },
      {
        onSuccess,
        onError({ code }) {
          // Perhaps only the answer was lost.
          isUnanswered.current ||= code === ErrorCodes.CONNECTION_ERROR;
          showGenericErrorSnackbar();
          refreshPlayer();
        },
      },
    );
  return [track, isSending] as const;
};
