import { InlineNotification } from 'App/Components/Feedback/InlineNotification';
import { useNotice } from 'App/Components/Overlays/ModalDialog/useNotice';
import { t } from 'App/I18n/i18n';
import { useAppSelector } from 'App/Store/hooks';
import { SessionReducerSelectors } from 'App/Store/Session/selectors';
import { ErrorCodes } from 'App/Utils/Errors/ErrorCodes';

import { BusyCover } from '../shared/BusyCover';
import { ChangePasswordForm } from '../shared/Password/ChangePasswordForm';
import { useChangePassword } from '../shared/Password/useChangePassword';
import { StepFrame } from '../shared/StepFrame';
import { useStep } from '../shared/useStep';

/** The mandatory step for a learner whose password is temporary, or marked for change. */
export const PostLoginChangePasswordScreen = () => {
  const step = useStep();
  const showNotice = useNotice();
  const email = useAppSelector(SessionReducerSelectors.getUserEmail) ?? '';
  const wasSentByEmail = useAppSelector(SessionReducerSelectors.isInlineNotificationPasswordSentViaEmailVisible);
  const model = useChangePassword({
    missingFieldErrorMessage: t('error.Something is missing, please fill in this field'),
    onChangePasswordSuccess: step.next,
    onChangePasswordFailure: (code, content) => {
      if (code === ErrorCodes.ACCESS_TOKEN_ERROR) return step.abort();
      const onRead = code === ErrorCodes.USER_IS_NOT_LOGGED_IN ? step.abort : undefined;
      showNotice({ title: t('mobile.Alert'), content, onRead });
    },
  });
  const isLoading = model.isLoading || step.isOver;

  return (
    <StepFrame step={step} title={t('profile._CHANGEPASSWORD')} offlineBannerType="BottomBanner">
      <ChangePasswordForm
        model={{ ...model, isLoading }}
        button={{ label: t('standard._CONTINUE'), testID: 'welcome-button-continue' }}
      >
        {wasSentByEmail && (
          <InlineNotification
            type="alert"
            isInset
            title={t('mobile.Temporary Password Sent via Email')}
            subtitle={t(
              'mobile.We have sent you an email at {{email}} with your temporary password, Please insert it as your current password, then choose a new one',
              { email },
            )}
          />
        )}
      </ChangePasswordForm>
      <BusyCover isBusy={isLoading} />
    </StepFrame>
  );
};
