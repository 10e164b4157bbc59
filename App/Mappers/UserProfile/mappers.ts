import { DATE_REGEX } from 'App/Utils/Urls/Regexes';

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
  additionalFields?: readonly { id: string; value: unknown }[];
}

export const toUserProfile = ({
  avatar,
  firstName,
  lastName,
  email,
  additionalFields,
}: RawUserProfile): UserProfile => ({
  avatarURI: avatar,
  firstName,
  lastName,
  email,
  additionalFields: typeof additionalFields === 'object' && additionalFields ? Object.values(additionalFields) : [],
});

/** From day, month and year to the platform's form of a moment. */
const toFieldValue = (value: unknown): unknown =>
  typeof value === 'string' && DATE_REGEX.test(value) ? `${value.split('-').toReversed().join('-')} 00:00:00` : value;

export const toUserProfileFieldsRequest = ({
  firstName,
  lastName,
  email,
  additionalFields = [],
}: UserProfileFields) => ({
  firstname: firstName,
  lastname: lastName,
  email,
  additional_fields: additionalFields.map(({ id, value }) => ({ id, value: toFieldValue(value) })),
});
