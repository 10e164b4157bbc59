import { t } from 'App/I18n/i18n';
import type { PasswordSettings } from 'App/Mappers/Bootstrap/records';
import { ALPHANUMERIC_REGEX } from 'App/Utils/Urls/Regexes';

/** `neutral` while nothing is typed. */
export type ConstraintStatus = 'neutral' | 'success' | 'failure';

/** The platform's rules for a password. Those without a status only the platform can judge. */
export interface PasswordComponentConstraints {
  alphaNum?: { status: ConstraintStatus };
  minChars?: { status: ConstraintStatus; value: number };
  notUsername?: { status: ConstraintStatus };
  checkLastPwd?: { value: number };
  dictionaryCheck?: object;
}

interface PasswordCheck {
  passwordConstraints: PasswordSettings | undefined;
  username: string | undefined;
  text: string;
}

/** The checklist for a text, and the error to show under its field if it breaks a rule. */
export const validatePasswordConstraints = ({ passwordConstraints: rules, username, text }: PasswordCheck) => {
  const judge = (isMet: boolean): { status: ConstraintStatus } => ({
    status: text ? (isMet ? 'success' : 'failure') : 'neutral',
  });
  const minChars = rules?.minChars ?? 0;
  const judged = {
    ...(rules?.shouldHaveAlphaNums && { alphaNum: judge(ALPHANUMERIC_REGEX.test(text)) }),
    ...(rules?.shouldHaveMinChars && { minChars: { ...judge(text.length >= minChars), value: minChars } }),
    ...(rules?.shouldNotBeUsername && { notUsername: judge(text.toUpperCase() !== username?.toUpperCase()) }),
  };
  const constraintsValidated: PasswordComponentConstraints = {
    ...judged,
    ...(rules?.shouldNotBeLastPassword && { checkLastPwd: { value: rules.numberOfLastPasswords ?? 0 } }),
    ...(rules?.shouldCheckDictionary && { dictionaryCheck: {} }),
  };
  const isError = Object.values(judged).some(({ status }) => status === 'failure');
  return {
    constraintsValidated,
    error: isError ? t('error.The password does not meet the password policy, please try another one') : undefined,
  };
};
