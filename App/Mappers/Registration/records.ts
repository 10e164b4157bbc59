import type { PolicyRequest } from '../Policy/records';
import type { TermsAndConditionsRequest } from '../TermsAndConditions/records';

/** A user field that the platform has beyond names and e-mail address. */
export interface AdditionalField {
  fieldId: string;
  title: string;
  /** Absent when empty. A day is "MM-DD-YYYY", a choice the id of its option, a file the platform's name for it. */
  value?: string | undefined;
  /** The platform's word, such as "textfield". */
  type: string;
  mandatory: boolean;
  /** Hidden from the learner. */
  invisible: boolean;
  options: { id: string; label: string }[];
}

/** The type tells a day from a text that only looks like one. */
export interface FieldValue {
  id: string;
  type: string;
  value: string;
}

export interface AdditionalFieldsUpdate {
  additionalFields: FieldValue[];
  firstname?: string | undefined;
  lastname?: string | undefined;
  email: string;
}

export interface BranchCodeOption {
  /** The branch's code. */
  id: string;
  label: string;
}

export interface QuickRegistrationRequest {
  email: string;
  /** Absent where the platform has none. */
  policy?: PolicyRequest | undefined;
  termsConditions?: TermsAndConditionsRequest | undefined;
}

export interface RegistrationRequest extends QuickRegistrationRequest {
  /** The user name; absent where the e-mail address serves as such. */
  userId?: string | undefined;
  firstname?: string | undefined;
  lastname?: string | undefined;
  password: string;
  language: string;
  branchCode?: string | undefined;
  timezone?: string | undefined;
  userFields: FieldValue[];
}

/** An objection to a registration, or to one of its fields. */
export interface FieldMessage {
  field?: string | undefined;
  message: string;
}

export interface RegistrationResponse {
  /** Empty when the account has been made. */
  message: FieldMessage[];
  confirmationNeeded: boolean;
}

/** A quick registration may sign the newcomer in, with a password that the platform has chosen. */
export interface QuickRegistrationResponse extends RegistrationResponse {
  tempPassword?: string | undefined;
  accessToken?: string | undefined;
}
