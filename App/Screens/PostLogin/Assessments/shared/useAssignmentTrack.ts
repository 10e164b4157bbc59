import { sendToInstructor } from 'App/Api/LoApi';
import { useSnackbarContext } from 'App/Components/Overlays/Snackbar/context';
import type { RawAssignmentTrack } from 'App/Mappers/Assignment/answer';
import { useRequest } from 'App/Requests/useRequest';
import { platformCall } from 'App/Store/core/platformCall';

import { useLaunchRefresh } from './useLaunchRefresh';

/** Sends a submission to this assignment, or a reply, one at a time. */
export const useAssignmentTrack = (loId: string) => {
  const { showGenericErrorSnackbar } = useSnackbarContext();
  const refreshPlayer = useLaunchRefresh(loId);
  const [send, isSending] = useRequest(platformCall(sendToInstructor), { onDone: refreshPlayer });
  const track = (sent: RawAssignmentTrack, onSuccess: () => void) =>
    send(
      { loId, track: sent },
      {
        onSuccess,
        onError() {
          showGenericErrorSnackbar();
          refreshPlayer();
        },
      },
    );
  return [track, isSending] as const;
};
