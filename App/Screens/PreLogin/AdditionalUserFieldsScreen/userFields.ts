import { getControl } from 'App/Components/Inputs/FormInput/fieldKinds';
import { t } from 'App/I18n/i18n';
import type { AdditionalField, AdditionalFieldsUpdate, FieldValue } from 'App/Mappers/Registration/records';
import type { FieldEntries, FieldsStep } from 'App/Navigation/RouteInputs';
import {
  BASIC_FIELD_FIRSTNAME_ID,
  BASIC_FIELD_LASTNAME_ID,
  COUNTRY_TYPE,
  DROPDOWN_TYPE,
  TEXTFIELD_TYPE,
  UPLOAD_TYPE,
} from 'App/Utils/Constants/fields';
import { createUploadFilePlaceHolder } from 'App/Utils/Device/UploadFiles';

type Values = FieldEntries['values'];

const toNameField = (fieldId: string, title: string): AdditionalField => ({
  fieldId,
  title,
  type: TEXTFIELD_TYPE,
  mandatory: true,
  invisible: false,
  options: [],
});

/** What a learner is asked after the sign-in. */
export const getStepFields = (step: FieldsStep, platformFields: readonly AdditionalField[]): AdditionalField[] => [
  ...(step.firstnameMandatory ? [toNameField(BASIC_FIELD_FIRSTNAME_ID, t('standard.First Name'))] : []),
  ...(step.lastnameMandatory ? [toNameField(BASIC_FIELD_LASTNAME_ID, t('standard.Last Name'))] : []),
  ...(step.fieldsMandatory ? platformFields : []),
];

/** A choice that the platform no longer offers counts as none. */
const getRecordedValue = ({ type, value, options }: AdditionalField) =>
  [DROPDOWN_TYPE, COUNTRY_TYPE].includes(type) && !options.some(({ id }) => id === value) ? undefined : value;

/** What the platform has on record for a learner. */
export const getRecordedEntries = (fields: readonly AdditionalField[]): FieldEntries => {
  const filled = fields.flatMap((field) => {
    const value = getRecordedValue(field);
    return value ? [{ id: field.fieldId, type: field.type, value }] : [];
  });
  return {
    values: Object.fromEntries(filled.map(({ id, value }) => [id, value])),
    files: Object.fromEntries(
      filled
        .filter(({ type }) => type === UPLOAD_TYPE)
        .map(({ id, value }) => [id, createUploadFilePlaceHolder({ id, uri: value, status: 'COMPLETED' })]),
    ),
  };
};

export const isDrawn = ({ type, invisible }: AdditionalField): boolean => !invisible && getControl(type) !== undefined;

/** Nobody is asked for what is hidden from them. */
export const getMissingFields = (fields: readonly AdditionalField[], values: Values): AdditionalField[] =>
  fields.filter(({ fieldId, mandatory, invisible }) => mandatory && !invisible && !values[fieldId]?.trim());

/** One entry for each of these fields that has a value, or has been emptied. */
export const toFieldValues = (fields: readonly AdditionalField[], values: Values): FieldValue[] =>
  fields.flatMap(({ fieldId: id, type }) => {
    const value = values[id];
    return value !== undefined && getControl(type) ? [{ id, type, value }] : [];
  });

export const toUpdate = (entries: readonly FieldValue[], email: string): AdditionalFieldsUpdate => {
  const names: string[] = [BASIC_FIELD_FIRSTNAME_ID, BASIC_FIELD_LASTNAME_ID];
  const [firstname, lastname] = names.map((name) => entries.find(({ id }) => id === name)?.value);
  return { additionalFields: entries.filter(({ id }) => !names.includes(id)), firstname, lastname, email };
};
