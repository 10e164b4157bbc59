import type { FormInputProps } from 'App/Components/Inputs/FormInput';
import type { FieldOption, FieldReports } from 'App/Components/Inputs/FormInput/types';
import { t } from 'App/I18n/i18n';
import type { RegistrationSettings } from 'App/Mappers/Bootstrap/records';
import type { FieldMessage } from 'App/Mappers/Registration/records';
import {
  REGISTRATION_BRANCH_CODE_TYPE_COURSE,
  REGISTRATION_BRANCH_CODE_TYPE_DROPDOWN,
  REGISTRATION_BRANCH_CODE_TYPE_MANUAL,
} from 'App/Utils/Constants/accounts';
import {
  BASIC_FIELD_FIRSTNAME_ID,
  BASIC_FIELD_LASTNAME_ID,
  DROPDOWN_TYPE,
  TEXTFIELD_TYPE,
} from 'App/Utils/Constants/fields';

/** Its id is also what the platform calls the field when it objects to it. */
type BasicField = Omit<FormInputProps, keyof FieldReports>;

export const FieldId = {
  USERNAME: 'userid',
  EMAIL: 'email',
  PASSWORD: 'password',
  CONFIRMATION: 'confirmPassword',
  LANGUAGE: 'language',
  BRANCH: 'branch_code',
} as const;

const COURSE_CODE_LENGTH = 20;

/** A blank marks the field without a message. */
const courseCodeValidator = (text: string) => (text && text.length !== COURSE_CODE_LENGTH ? ' ' : undefined);

const toTextField = (id: string, label: string, more?: Partial<BasicField>): BasicField => ({
  id,
  label,
  fieldType: TEXTFIELD_TYPE,
  mandatory: true,
  testID: `text_field_${id}`,
  ...more,
});

interface Choices {
  languages: readonly FieldOption[];
  branches: readonly FieldOption[];
}

const getBranchFields = ({ type, mandatory }: RegistrationSettings['codeUsage'], { branches }: Choices) => {
  const toField = (label: string, more: Partial<BasicField>) => [
    toTextField(FieldId.BRANCH, label, { mandatory, autoCapitalize: 'none', ...more }),
  ];
  switch (type) {
    case REGISTRATION_BRANCH_CODE_TYPE_MANUAL:
      return toField(t('standard.Branch code'), { testID: 'registration_code_manual' });
    case REGISTRATION_BRANCH_CODE_TYPE_DROPDOWN:
      return toField(t('standard.Branch name'), {
        fieldType: DROPDOWN_TYPE,
        options: branches,
        testID: 'registration_code_dropdown',
      });
    case REGISTRATION_BRANCH_CODE_TYPE_COURSE:
      return toField(t('standard.Code'), {
        maxLength: COURSE_CODE_LENGTH,
        validator: courseCodeValidator,
        testID: 'registration_code_course',
      });
    default:
      return [];
  }
};

/** The fields of the form, in their order. The quick form asks only for the e-mail address. */
export const getBasicFields = (settings: RegistrationSettings | undefined, choices: Choices): BasicField[] => {
  const email = toTextField(FieldId.EMAIL, t('standard.Email'), {
    type: 'email',
    keyboardType: 'email-address',
    autoComplete: 'email',
  });
  if (settings?.options.allowQuickRegistration) return [email];
  const username = toTextField(FieldId.USERNAME, t('standard.Username'), {
    autoCapitalize: 'none',
    autoComplete: 'username',
    testID: 'text_field_username',
  });
  const newPassword = { type: 'password', autoComplete: 'new-password' } as const;
  const names = { mandatory: settings?.options.fistnameLastnameMandatory ?? false };
  return [
    ...(settings?.useEmailAsUsername ? [] : [username]),
    email,
    toTextField(BASIC_FIELD_FIRSTNAME_ID, t('standard.First Name'), { ...names, autoComplete: 'given-name' }),
    toTextField(BASIC_FIELD_LASTNAME_ID, t('standard.Last Name'), { ...names, autoComplete: 'family-name' }),
    toTextField(FieldId.PASSWORD, t('standard._PASSWORD'), newPassword),
    toTextField(FieldId.CONFIRMATION, t('WebhookAuth.Confirm password'), newPassword),
    {
      id: FieldId.LANGUAGE,
      label: t('standard.Language'),
      fieldType: DROPDOWN_TYPE,
      mandatory: true,
      options: choices.languages,
      testID: 'dropdown_language',
    },
    ...(settings ? getBranchFields(settings.codeUsage, choices) : []),
  ];
};

/** Of the platform's objections: the first that names no field, and the last for each field. */
export const sortMessages = (messages: readonly FieldMessage[]) => ({
  general: messages.find(({ field }) => !field)?.message,
  byField: Object.fromEntries(messages.flatMap(({ field, message }) => (field ? [[field, message] as const] : []))),
});
