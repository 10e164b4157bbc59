import { t } from 'App/I18n/i18n';
import type { SortingOption } from 'App/Utils/Filters/Filters.types';

export const DEFAULT_SORT_KEY = 'enrolled_date_desc';

export const mapSortingLabels = (): SortingOption[] => [
  { key: 'alpha_asc', value: t('standard.A-Z') },
  { key: 'alpha_desc', value: t('standard.Z-A') },
  { key: 'enrolled_date_desc', value: t('standard.Newest to oldest') },
  { key: 'enrolled_date_asc', value: t('standard.Oldest to newest') },
  { key: 'code_asc', value: t('mobile.Code ascending order') },
  { key: 'code_desc', value: t('mobile.Code descending order') },
];
