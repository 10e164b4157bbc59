import { t } from 'App/I18n/i18n';
import type { SortingOption, SortValue } from 'App/Utils/Filters/Filters.types';

/** What an endpoint calls the order of age. */
export type AgeAttribute = 'id' | 'created';

/** Of a setting such as "idDesc". */
export const getSortObjectFromSortString = (code: string | undefined, age: AgeAttribute): SortValue | undefined =>
  code
    ? {
        attribute: code.includes('id') ? age : 'title',
        direction: !code.includes('Asc') && code.includes('Desc') ? 'desc' : 'asc',
      }
    : undefined;

export const getSortingOptions = (age: AgeAttribute): SortingOption[] => [
  { key: 'title-asc', value: t('standard.A-Z') },
  { key: 'title-desc', value: t('standard.Z-A') },
  { key: `${age}-desc`, value: t('standard.Newest to oldest') },
  { key: `${age}-asc`, value: t('standard.Oldest to newest') },
];
