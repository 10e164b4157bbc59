import { getControl, getOptions } from 'App/Components/Inputs/FormInput/fieldKinds';
import type { SelectOption } from 'App/Components/Inputs/InputSelect';
import { readPickerDay, toShortDate } from 'App/I18n/DateHelper';
import { t } from 'App/I18n/i18n';
import type { AdditionalField } from 'App/Mappers/Registration/records';
import type { UserProfileFields } from 'App/Mappers/UserProfile/mappers';
import { DATE_TYPE, IFRAME_TYPE, TEXTFIELD_TYPE, UPLOAD_TYPE } from 'App/Utils/Constants/fields';

/** One row of the screen. */
export interface Detail {
  id: string;
  title: string;
  /** In lower case. */
  type: string;
  mandatory: boolean;
  options: readonly SelectOption[];
  /** A text, the id of an option, or a day as forms keep it. */
  value: string;
  /** The whole profile with another value here: the platform takes no single field. */
  toProfile: (value: string) => UserProfileFields;
}

const isForDesktop = ({ type }: AdditionalField) => [UPLOAD_TYPE, IFRAME_TYPE].includes(type.toLowerCase());

/** A save carries all fields, so one that is mandatory and out of the phone's reach locks them all. */
export const needsDesktop = (fields: readonly AdditionalField[]) =>
  fields.some((field) => field.mandatory && isForDesktop(field));

const getBasicDetails = (profile: UserProfileFields, areNamesMandatory: boolean): Detail[] =>
  (
    [
      ['firstName', t('standard.First Name'), areNamesMandatory],
      ['lastName', t('standard.Last Name'), areNamesMandatory],
      ['email', t('standard.Email'), false],
    ] as const
  ).map(([id, title, mandatory]) => ({
    id,
    title,
    type: TEXTFIELD_TYPE,
    mandatory,
    options: [],
    value: profile[id],
    toProfile: (value) => ({ ...profile, [id]: value }),
  }));

const toDetail = (profile: UserProfileFields, field: AdditionalField): Detail => {
  const type = field.type.toLowerCase();
  return {
    id: field.fieldId,
    title: field.title,
    type,
    mandatory: field.mandatory,
    options: getOptions({ fieldType: type, options: field.options }),
    value: field.value ?? '',
    toProfile: (value) => ({
      ...profile,
      additionalFields: profile.additionalFields.map((other) => (other === field ? { ...field, value } : other)),
    }),
  };
};

/** `only` names the additional fields to show; when it is empty, all show, after the names and the address. */
export const getDetails = (
  profile: UserProfileFields,
  { only, areNamesMandatory }: { only: readonly string[]; areNamesMandatory: boolean },
): Detail[] => {
  const additional = profile.additionalFields
    .filter((field) => !isForDesktop(field))
    .map((field) => toDetail(profile, field));
  return only.length > 0
    ? additional.filter(({ id }) => only.includes(id))
    : [...getBasicDetails(profile, areNamesMandatory), ...additional];
};

export const getShownValue = ({ type, options, value }: Detail): string => {
  if (type === DATE_TYPE) return toShortDate(readPickerDay(value));
  if (getControl(type) !== 'select' || options.length === 0) return value;
  return options.find(({ idOption }) => idOption === value)?.value ?? '';
};
