import { t } from 'App/I18n/i18n';
import { EMAIL_REGEX, URL_REGEX } from 'App/Utils/Urls/Regexes';

/** Answers what is wrong with a text, or nothing. */
export type Validator = (text: string) => string | undefined;

const mandatoryValidator: Validator = (text) => (text.trim() ? undefined : t('standard.This field is required'));

const emailValidator: Validator = (text) =>
  EMAIL_REGEX.test(text.trim()) ? undefined : t('standard.Please provide valid email');

const urlValidator: Validator = (text) => (URL_REGEX.test(text) ? undefined : t('app5813.Link is not a valid url!'));

interface Check {
  value: string;
  mandatory?: boolean | undefined;
  type?: 'email' | 'url' | 'custom' | 'password' | undefined;
  customValidator?: Validator | undefined;
}

export const FieldValidator = {
  /** The first objection to a value. The checks of the types see an empty value too, when the field may be empty. */
  check: ({ value, mandatory, type, customValidator }: Check): string | undefined => {
    const validators = { email: emailValidator, url: urlValidator, custom: customValidator, password: undefined };
    return (mandatory && mandatoryValidator(value)) || (type && validators[type]?.(value)) || undefined;
  },
};
