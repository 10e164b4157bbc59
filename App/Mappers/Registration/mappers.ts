/*
 * Carries registration data both ways: raw user fields and branch codes into what a form shows,
 * the form's requests into the platform's key names, and its replies into messages. Days change
 * shape on the way, "YYYY-MM-DD" on the platform and "MM-DD-YYYY" in the form, so toFormDay and
 * toUserFieldRequest must stay each other's reverse. The full and the quick registration share the
 * terms answer and the reading of the reply, but build their policy parts differently.
 */
import { i18n, t } from 'App/I18n/i18n';
import { DATE_TYPE } from 'App/Utils/Constants/fields';

import { requireRecord, toFlag, toList, toText, toUnescapedText } from '../answerFields';
import { toPolicyAnswers } from '../Policy/mappers';
import type { TermsAndConditionsRequest } from '../TermsAndConditions/records';
import type { RawBranchOptions, RawFieldMessage, RawRegistrationAnswer, RawUserField } from './answer';
import type {
  AdditionalField,
  AdditionalFieldsUpdate,
  BranchCodeOption,
  FieldMessage,
  FieldValue,
  QuickRegistrationRequest,
  QuickRegistrationResponse,
  RegistrationRequest,
  RegistrationResponse,
} from './records';

// Fields

/** Nothing for what names no day, such as the zeros of an empty one. */
const toFormDay = (text: string): string | undefined => {
  // "2024-03-09 10:00:00" gives "03-09-2024". Without a match the empty array leaves year
  // undefined, which is then returned. The day is checked only up to 31, whatever the month.
  const [, year, month, day] = /^(\d{4})-(0[1-9]|1[0-2])-(0[1-9]|[12]\d|3[01])(?:$|[ T])/.exec(text) ?? [];
  return year && `${month}-${day}-${year}`;
};

/**
 * The raw type decides how the value is read: only a date goes through toFormDay, and an empty
 * text becomes undefined.
 */
export const toAdditionalField = (raw: RawUserField): AdditionalField => ({
  fieldId: toText(raw.id),
  title: toUnescapedText(raw.title),
  value: raw.type === DATE_TYPE ? toFormDay(toText(raw.value)) : toText(raw.value) || undefined,
  type: toText(raw.type),
  mandatory: toFlag(raw.mandatory),
  invisible: toFlag(raw.invisible_to_user),
  options: toList(raw.options).map(({ id, label }) => ({ id: toText(id), label: toUnescapedText(label) })),
});

/**
 * "03-09-2024" goes out as "2024-03-09". A date value of another shape, an empty one included,
 * passes unchanged, and so does a text field that merely looks like a day.
 */
const toUserFieldRequest = ({ id, type, value }: FieldValue) => ({
  id,
  value: type === DATE_TYPE ? value.replace(/^(\d{2})-(\d{2})-(\d{4})$/, '$3-$1-$2') : value,
});

/**
 * An empty list becomes undefined rather than [], and JSON.stringify leaves out such a key.
 */
export const toAdditionalFieldsRequest = ({ additionalFields, ...names }: AdditionalFieldsUpdate) => ({
  ...names,
  additional_fields: additionalFields.length > 0 ? additionalFields.map(toUserFieldRequest) : undefined,
});

/** In the order of their names. `language` serves where a branch has no name in the reader's own. */
export const toRegistrationCodeDropdown = (
  raw: RawBranchOptions | null | undefined,
  language: string,
): BranchCodeOption[] =>
  Object.entries(raw ?? {})
    .map(([id, names]) => ({
      id,
      label: toUnescapedText(i18n.getTranslationFromObject(names, language) ?? id),
    }))
    .sort((one, other) => one.label.localeCompare(other.label));

// Registration

/** The platform is used to a blank after this id. */
const toTermsAnswer = ({ id, answer }: TermsAndConditionsRequest) => ({ id: `${id} `, answer: Number(answer) });

export const toRegistrationRequest = (request: RegistrationRequest) => ({
  userid: request.userId,
  email: request.email,
  firstname: request.firstname,
  lastname: request.lastname,
  password: request.password,
  language: request.language,
  branch_code: request.branchCode,
  timezone: request.timezone || undefined,
  policy: request.policy && toPolicyAnswers(request.policy),
  termsConditions: request.termsConditions && toTermsAnswer(request.termsConditions),
  user_fields: request.userFields.map(toUserFieldRequest),
});

/**
 * Unlike the full request, this one sends a policy object even when there is no policy: answer 0
 * and sub_policies false. An existing policy with no sub-policies keeps its empty list, since `??`
 * replaces only a missing one. The bare answers at the end follow the same order as the
 * sub-policies above.
 */
export const toQuickRegistrationRequest = ({ email, policy, termsConditions }: QuickRegistrationRequest) => ({
  email,
  policy: {
    id: policy?.policyId,
    answer: policy?.answer ? 1 : 0,
    sub_policies:
      policy?.subPolicies.map(({ subPolicyId, answer, mandatory }) => ({
        id: subPolicyId,
        answer: Number(answer),
        mandatory,
      })) ?? false,
  },
  termsConditions: termsConditions ? toTermsAnswer(termsConditions) : { answer: 0 },
  privacy_policy: policy?.answer ? 'on' : 'off',
  sub_policies: policy?.subPolicies.map(({ answer }) => answer),
});

const getGenericError = () => t('mobile.OPS_ERROR_OCCURED_PLEASE_TRY_AGAIN');

/**
 * An objection that names only a field keeps it and gets the generic text.
 */
const toErrorMessage = (raw: RawFieldMessage): FieldMessage =>
  typeof raw === 'string'
    ? { message: raw }
    : { field: toText(raw.field) || undefined, message: toText(raw.message) || getGenericError() };

/**
 * A refused request may come without a usable body, so only an accepted one must pass
 * requireRecord. A refusal without messages gets the generic one, because an empty list would read
 * as success.
 */
export const toRegistrationResponse = (body: RawRegistrationAnswer, isRefused = false): RegistrationResponse => {
  const answer = isRefused ? body : requireRecord(body, 'body');
  // Wrapping and flattening by one level treats a single message and a list alike; null ends as an
  // empty list. Empty texts are dropped before they are mapped.
  const message = [answer?.message ?? []].flat().filter(Boolean).map(toErrorMessage);
  return {
    message: isRefused && message.length === 0 ? [{ message: getGenericError() }] : message,
    confirmationNeeded: toFlag(answer?.data?.confirmation_needed),
  };
};

/**
 * The spread comes first, so requireRecord sees the body before body.data is read.
 */
export const toQuickRegistrationResponse = (body: RawRegistrationAnswer): QuickRegistrationResponse => ({
  ...toRegistrationResponse(body),
  tempPassword: toText(body.data?.params?.step1?.password) || undefined,
  accessToken: toText(body.data?.token_data?.access_token) || undefined,
});
