import { t } from 'App/I18n/i18n';
import { CancelledByUserError } from 'App/Platform/shared/PlatformErrors';
import { ErrorCodes } from 'App/Utils/Errors/ErrorCodes';
import type { TaskFailure } from 'App/Utils/Errors/Failure';

import type { LoginFormError } from './LoginViewModel';

const refusals = new Set<number>([
  ErrorCodes.BAD_REQUEST_ERROR,
  ErrorCodes.ACCESS_TOKEN_ERROR,
  ErrorCodes.FORBIDDEN_ERROR,
]);

const toNotice = (subtitle: string): LoginFormError => ({
  usernameInputErrorMessage: '',
  passwordInputErrorMessage: '',
  inlineNotificationError: { title: t('standard.Error - Sign in not possible'), subtitle },
});

export const noLoginError: LoginFormError = { usernameInputErrorMessage: '', passwordInputErrorMessage: '' };

export const getWrongCredentialsError = () => toNotice(t('login.Wrong credentials provided. Check them and try again'));
const getNetworkError = () => toNotice(t('mobile.VERIFY_YOUR_NETWORK_STATUS_AND_RETRY'));

/** A refusal is the learner's to mend; for anything else the credentials must not be blamed. */
export const getLoginError = ({ code, errorCaught }: TaskFailure): LoginFormError => {
  if (refusals.has(code)) return getWrongCredentialsError();
  if (code === ErrorCodes.CONNECTION_ERROR) return getNetworkError();
  if (errorCaught instanceof CancelledByUserError) return toNotice(t('mobile.PLEASE_TRY_AGAIN'));
  return toNotice(t('mobile.OPS_ERROR_OCCURED_PLEASE_TRY_AGAIN'));
};

/** Nothing when both fields are filled. */
export const getMissingFieldsError = (username: string, password: string): LoginFormError | undefined => {
  if (username && password) return undefined;
  return {
    ...toNotice(t('standard.Please fill in the required fields to sign in')),
    usernameInputErrorMessage: username ? '' : t('error.Something is missing, please fill in your username'),
    passwordInputErrorMessage: password ? '' : t('error.Something is missing, please fill in your password'),
  };
};
