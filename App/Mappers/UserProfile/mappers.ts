import { DATE_TYPE } from 'App/Utils/Constants/fields';

import { toOptionalText, toUnescapedText } from '../answerFields';
import type { AdditionalField } from '../Registration/records';
import type { RawUserProfile } from '../Session/answer';

/** What the profile widget shows. */
export interface UserProfile {
  avatarURI?: string | undefined;
  firstName?: string | undefined;
  lastName?: string | undefined;
  email?: string | undefined;
  additionalFields: unknown[];
}

/** What the learner may change in the profile. */
export interface UserProfileFields {
  firstName: string;
  lastName: string;
  email: string;
  additionalFields: readonly AdditionalField[];
}

export const toUserProfile = ({
  avatar,
  firstName,
  lastName,
  email,
  additionalFields,
}: RawUserProfile): UserProfile => ({
  avatarURI: toOptionalText(avatar),
  firstName: toUnescapedText(firstName) || undefined,
  lastName: toUnescapedText(lastName) || undefined,
  email: toOptionalText(email),
  additionalFields: typeof additionalFields === 'object' && additionalFields ? Object.values(additionalFields) : [],
});

/** Only in a field for days is such a text a day: elsewhere it may be a staff number. */
const toFieldValue = ({ type, value }: AdditionalField) =>
  type.toLowerCase() === DATE_TYPE ? value?.replace(/^(\d{2})-(\d{2})-(\d{4})$/, '$3-$1-$2 00:00:00') : value;

export const toUserProfileFieldsRequest = ({ firstName, lastName, email, additionalFields }: UserProfileFields) => ({
  firstname: firstName,
  lastname: lastName,
  email,
  additional_fields: additionalFields.map((field) => ({ id: field.fieldId, value: toFieldValue(field) })),
});
