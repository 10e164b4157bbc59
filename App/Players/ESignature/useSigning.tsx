import { useNotice } from 'App/Components/Overlays/ModalDialog/useNotice';
import { t } from 'App/I18n/i18n';
import { useAppDispatch, useAppSelector } from 'App/Store/hooks';
import { putESignatureOTP, putESignatureRecovery } from 'App/Store/LearningObject/actions';
import { LOReducerSelectors } from 'App/Store/LearningObject/selectors';

import type { CoursePlayerProps } from '../shared/CoursePlayer';
import { NewRecoveryKey } from './NewRecoveryKey';
import { type Channel, describeOtpFailure, describeRecoveryFailure } from './rules';

type ShowError = (error: string) => void;

/** The two ways to sign. Their callbacks outlive the player: a new recovery key must show even after a close. */
export const useSigning = ({ item: { courseId }, onClose, showToast }: CoursePlayerProps) => {
  const dispatch = useAppDispatch();
  const showNotice = useNotice();
  const finish = () => {
    onClose();
    showToast?.(t('course._T_USER_STATUS_END'));
  };
  const showNewKey = (recoveryKey: string) =>
    showNotice({
      title: t('mobile.Save New Emergency Recovery Key'),
      content: <NewRecoveryKey recoveryKey={recoveryKey} />,
      button: t('mobile.I saved the recovery key'),
      onRead: finish,
    });

  return {
    isBusy: useAppSelector(LOReducerSelectors.isSigning),
    signWithOtp: (identifier: Channel) => (otp: string, showError: ShowError) =>
      dispatch(
        putESignatureOTP(
          courseId,
          { identifier, otp },
          { onSuccess: finish, onError: (failure) => showError(describeOtpFailure(failure)) },
        ),
      ),
    signWithKey: (recoveryCode: string, showError: ShowError) =>
      dispatch(
        putESignatureRecovery(
          courseId,
          { identifier: 'authenticatorapp', recoveryCode },
          {
            onSuccess: (newKey) => (newKey ? showNewKey(newKey) : finish()),
            onError: (failure) => showError(describeRecoveryFailure(failure)),
          },
        ),
      ),
  };
};
