import { t } from 'App/I18n/i18n';
import type { SortingOption, SortValue } from 'App/Utils/Filters/Filters.types';

export const DEFAULT_SORT_KEY = 'enrolled_date_desc';

export const mapSortingLabels = (): SortingOption[] => [
  { key: 'alpha_asc', value: t('standard.A-Z') },
  { key: 'alpha_desc', value: t('standard.Z-A') },
  { key: 'enrolled_date_desc', value: t('standard.Newest to oldest') },
  { key: 'enrolled_date_asc', value: t('standard.Oldest to newest') },
  { key: 'code_asc', value: t('mobile.Code ascending order') },
  { key: 'code_desc', value: t('mobile.Code descending order') },
];

/** Requests carry the whole key as attribute; the filters sheet wants its two parts. */
export const splitSortKey = (key: string | undefined): Partial<SortValue> => {
  if (!key) return {};
  const end = key.lastIndexOf('_');
  return { attribute: key.slice(0, end), direction: key.slice(end + 1) };
};
