import { t } from 'App/I18n/i18n';
import { CHECKBOX_FILTER_TYPE, RADIO_FILTER_TYPE } from 'App/Utils/Constants/filters';
import type { OptionalFilter, OptionalFilterItem } from 'App/Utils/Filters/Filters.types';

import {
  type Figure,
  type Flag,
  type Id,
  requireRecord,
  requireRecords,
  toFlag,
  toList,
  toText,
  toUnescapedText,
} from '../answerFields';

interface RawFilterOption {
  key: Id;
  label: Figure;
  defaultRadioButtons?: Flag;
}

interface RawFilter {
  title: string;
  type: string;
  code: string;
  join?: string | null;
  params?: { options?: RawFilterOption[] | null; radio_type?: string | null } | null;
}

export interface RawFilters {
  filters: RawFilter[];
}

const toOptionalFilterItem = ({ key, label, defaultRadioButtons }: RawFilterOption): OptionalFilterItem => ({
  name: toUnescapedText(label),
  value: toText(key),
  checked: toFlag(defaultRadioButtons),
  defaultRadioButtons: toFlag(defaultRadioButtons),
});

const isKnownType = (type: string): type is OptionalFilter['type'] =>
  type === CHECKBOX_FILTER_TYPE || type === RADIO_FILTER_TYPE;

/** None for a filter that the client has no control for, or that offers no choice. */
const toOptionalFilter = ({ title, type, code, join, params }: RawFilter): OptionalFilter[] => {
  const options = toList(params?.options);
  if (!isKnownType(type) || params?.radio_type === 'date' || options.length === 0) return [];
  // The platform names the free and the paid courses only.
  const all: RawFilterOption[] =
    code === 'is_paid' ? [{ key: 2, label: t('standard.All'), defaultRadioButtons: true }] : [];
  return [
    {
      title: toUnescapedText(title),
      type,
      code: toText(code),
      items: [...all, ...options].map(toOptionalFilterItem),
      isJoin: join === 'AND',
    },
  ];
};

/** The filters that the platform adds to the client's own. */
export const toOptionalFilters = (raw: RawFilters): OptionalFilter[] =>
  requireRecords(requireRecord(raw, 'data').filters, 'filters').flatMap(toOptionalFilter);

/** The choices as query parameters: `type[0]`, `type[1]` for ticked boxes, the plain code for a radio button that isn't the default. */
export const getOptionalFilterParams = (filters: readonly OptionalFilter[]): Record<string, string> => {
  const params: Record<string, string> = {};
  for (const { type, code, apiParamName = code, items } of filters) {
    const checked = items.filter((item) => item.checked);
    if (type === CHECKBOX_FILTER_TYPE) {
      for (const [index, { value }] of checked.entries()) params[`${apiParamName}[${index}]`] = value;
    } else {
      for (const { value, defaultRadioButtons } of checked) if (!defaultRadioButtons) params[code] = value;
    }
  }
  return params;
};
