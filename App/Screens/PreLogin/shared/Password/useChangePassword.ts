import { useRef, useState } from 'react';

import type { FormScrollHandle } from 'App/Components/Frames/FormScroll';
import { useSnackbarContext } from 'App/Components/Overlays/Snackbar/context';
import { t } from 'App/I18n/i18n';
import { useRequest } from 'App/Requests/useRequest';
import { changePassword } from 'App/Store/Account/actions';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { useAppSelector } from 'App/Store/hooks';
import { SessionReducerSelectors } from 'App/Store/Session/selectors';
import { ErrorCodes } from 'App/Utils/Errors/ErrorCodes';
import { getErrorCode, isPassing } from 'App/Utils/Errors/ErrorHelpers';
import type { TaskFailure } from 'App/Utils/Errors/Failure';

import { validatePasswordConstraints } from './constraints';

const keys = ['CurrentPassword', 'NewPassword', 'ConfirmPassword'] as const;
export type PasswordKey = (typeof keys)[number];
type Errors = Partial<Record<PasswordKey, string | undefined>>;

/** The platform's refusals that belong to one field. */
const refusedFields = new Map<number, PasswordKey>([
  [ErrorCodes.WRONG_PASSWORD_CODE, 'CurrentPassword'],
  [ErrorCodes.PASSWORD_MUST_BE_DIFFERENT_FROM_THE_LAST_3, 'NewPassword'],
  [ErrorCodes.PASSWORD_TOO_SHORT, 'NewPassword'],
]);

interface Options {
  onChangePasswordSuccess: () => void;
  /** For the failures that no field shows. The banner shows all. */
  onChangePasswordFailure?: (platformCode: number, message: string) => void;
  missingFieldErrorMessage?: string;
}

export type ChangePasswordModel = ReturnType<typeof useChangePassword>;

/** The form in which a learner chooses another password, of their own accord or because the platform demands it. */
export const useChangePassword = ({
  onChangePasswordSuccess,
  onChangePasswordFailure,
  missingFieldErrorMessage = t('standard.This field is required'),
}: Options) => {
  const passwordConstraints = useAppSelector(AppConfigReducerSelectors.getPasswordConstraints);
  const username = useAppSelector(SessionReducerSelectors.getUsername);
  const { showGenericErrorSnackbar } = useSnackbarContext();
  const [send, isLoading] = useRequest(changePassword);
  const [texts, setTexts] = useState({ CurrentPassword: '', NewPassword: '', ConfirmPassword: '' });
  const [errors, setErrors] = useState<Errors>({});
  const [banner, setBanner] = useState<string>();
  const scroll = useRef<FormScrollHandle>(null);

  const validate = (text: string) => validatePasswordConstraints({ passwordConstraints, username, text });
  const changeErrors = (changes: Errors) => setErrors((shown) => ({ ...shown, ...changes }));
  const showBanner = (text: string) => {
    setBanner(text);
    scroll.current?.scrollToTop();
  };

  const onChangeText = (key: PasswordKey, text: string) => {
    setTexts((typed) => ({ ...typed, [key]: text }));
    if (key === 'CurrentPassword') return changeErrors({ CurrentPassword: undefined });
    if (key === 'NewPassword') changeErrors({ NewPassword: validate(text).error });
    const other = key === 'NewPassword' ? texts.ConfirmPassword : texts.NewPassword;
    if (text && other) changeErrors({ ConfirmPassword: text === other ? undefined : t('login._PASSNOMATCH') });
  };

  const onError = ({ code, errorCaught, message = t('mobile.OPS_ERROR_OCCURED_PLEASE_TRY_AGAIN') }: TaskFailure) => {
    // The platform has refused nothing, and may have changed it.
    if (isPassing(code)) return showGenericErrorSnackbar();
    const platformCode = Number(getErrorCode(errorCaught));
    const key = refusedFields.get(platformCode);
    if (key) changeErrors({ [key]: message });
    else onChangePasswordFailure?.(platformCode, message);
    showBanner(message);
  };

  const onChangePassword = () => {
    const missing = keys.filter((key) => !texts[key]);
    if (missing.length > 0 || errors.NewPassword || texts.NewPassword !== texts.ConfirmPassword) {
      changeErrors(Object.fromEntries(missing.map((key) => [key, missingFieldErrorMessage])));
      showBanner(t('standard.Please fill in the required fields correctly to proceed'));
      return;
    }
    setErrors({});
    send({
      oldPassword: texts.CurrentPassword,
      newPassword: texts.NewPassword,
      callbacks: { onSuccess: onChangePasswordSuccess, onError },
    });
  };

  const constraints = validate(texts.NewPassword).constraintsValidated;
  return { texts, errors, banner, constraints, isLoading, scroll, onChangeText, onChangePassword };
};
