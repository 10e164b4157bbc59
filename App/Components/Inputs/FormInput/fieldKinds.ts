import { getDatePickerFormat } from 'App/I18n/DateHelper';
import { getOwn } from 'App/Utils/Basics/getOwn';
import {
  COUNTRY_TYPE,
  DATE_TYPE,
  DROPDOWN_TYPE,
  FISCAL_CODE_TYPE,
  FREETEXT_TYPE,
  TEXTFIELD_TYPE,
  UPLOAD_TYPE,
  YESNO_OPTION_DATA,
  YESNO_TYPE,
} from 'App/Utils/Constants/fields';

import type { SelectOption } from '../InputSelect';
import type { FormInputProps } from './types';

type Control = 'text' | 'select' | 'date' | 'upload';

const controls: Readonly<Record<string, Control>> = {
  [TEXTFIELD_TYPE]: 'text',
  [FREETEXT_TYPE]: 'text',
  [FISCAL_CODE_TYPE]: 'text',
  [DROPDOWN_TYPE]: 'select',
  [COUNTRY_TYPE]: 'select',
  [YESNO_TYPE]: 'select',
  [DATE_TYPE]: 'date',
  [UPLOAD_TYPE]: 'upload',
};

/** Nothing for the kinds of field that the client cannot show. */
export const getControl = (fieldType: string): Control | undefined => getOwn(controls, fieldType);

type Field = Pick<
  FormInputProps,
  'fieldType' | 'options' | 'defaultValue' | 'mandatory' | 'visible' | 'prefillMandatoryDate'
>;

export const getOptions = ({ fieldType, options = [] }: Field): readonly SelectOption[] =>
  fieldType === YESNO_TYPE ? YESNO_OPTION_DATA : options.map(({ id, label }) => ({ idOption: id, value: label }));

/** Ids come first: a label may well read like the id of another option. */
export const findOption = (options: readonly SelectOption[], idOrLabel: string): SelectOption | undefined =>
  options.find(({ idOption }) => idOption === idOrLabel) ?? options.find(({ value }) => value === idOrLabel);

/** What a field tells its form before anybody has touched it. A value that is there counts as valid, unchecked. */
export const getFirstReport = (field: Field): { value?: string; isValid?: boolean } => {
  const { fieldType, defaultValue, mandatory, visible = true, prefillMandatoryDate = true } = field;
  const control = getControl(fieldType);
  if (!control) return {};
  if (control === 'upload') return defaultValue ? { isValid: true } : {};
  if (defaultValue) {
    const option = control === 'select' ? findOption(getOptions(field), defaultValue) : undefined;
    return { value: option?.idOption ?? defaultValue, isValid: true };
  }
  if (control !== 'date') return { isValid: !mandatory };
  return mandatory && prefillMandatoryDate && visible ? { value: getDatePickerFormat(), isValid: true } : {};
};
