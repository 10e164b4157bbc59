import { useEffect } from 'react';

import { useTell } from 'App/Components/Overlays/Snackbar/useTell';
import { dayjs } from 'App/I18n/dates';
import { t } from 'App/I18n/i18n';
import { useRequest } from 'App/Requests/useRequest';
import { deleteAccount, getAccountDeletionRequestData } from 'App/Store/Account/actions';
import { AccountSelectors } from 'App/Store/Account/selectors';
import { useAppDispatch, useAppSelector } from 'App/Store/hooks';
import { RefusedError } from 'App/Utils/Errors/ErrorHelpers';
import type { TaskFailure } from 'App/Utils/Errors/Failure';

/** Asks the administrator to delete the learner's account, and knows the day on which that was last done. */
export const useDeletionRequest = (onAnswer?: () => void) => {
  const dispatch = useAppDispatch();
  const tell = useTell();
  const latest = useAppSelector(AccountSelectors.getLatestDeletionRequest);
  const [request, isSending] = useRequest(deleteAccount);
  useEffect(() => {
    dispatch(getAccountDeletionRequestData());
  }, [dispatch]);

  const send = () => {
    const callbacks = {
      onSuccess: () => {
        onAnswer?.();
        tell(t('mobile.Your account deletion request has been sent to your Administrator'));
      },
      onError: ({ errorCaught }: TaskFailure) => {
        onAnswer?.();
        const reason = errorCaught instanceof RefusedError && errorCaught.reason;
        tell(reason || t('mobile.OPS_ERROR_OCCURED_PLEASE_TRY_AGAIN'), { isError: true });
      },
    };
    request(callbacks);
  };
  return { sentOn: latest ? dayjs(latest) : undefined, send, isSending };
};
