import { t, type TranslationKey } from 'App/I18n/i18n';
import { getOwn } from 'App/Utils/Basics/getOwn';
import { VirtualCatalogId } from 'App/Utils/Constants/catalogs';
import { DEFAULT_GO1_SORT, DEFAULT_LIL_SORT, DEFAULT_SORT } from 'App/Utils/Constants/filters';
import type { SortingOption, SortValue } from 'App/Utils/Filters/Filters.types';

interface Sorting {
  usual: SortValue;
  labels: Record<string, TranslationKey>;
}

const internal: Sorting = {
  usual: DEFAULT_SORT,
  labels: {
    'item_id-desc': 'standard.Newest to oldest',
    'item_id-asc': 'standard.Oldest to newest',
    'item_code-asc': 'mobile.Code ascending order',
    'item_code-desc': 'mobile.Code descending order',
    'item_name-asc': 'mobile.Name ascending order',
    'item_name-desc': 'mobile.Name descending order',
  },
};

const byProvider: Record<string, Sorting> = {
  [VirtualCatalogId.GO1]: {
    usual: DEFAULT_GO1_SORT,
    labels: {
      'popularity-desc': 'marketplace.Popularity',
      'title-asc': 'standard.Title',
      'created-asc': 'standard.Published',
      'relevance-asc': 'marketplace.Relevance',
    },
  },
  [VirtualCatalogId.LIL]: {
    usual: DEFAULT_LIL_SORT,
    labels: {
      relevance: 'marketplace.Most relevant',
      recency: 'catalogue._TAB_VIEW_RECENT',
      popularity: 'catalogue._TAB_VIEW_MOSTPOPULAR',
    },
  },
};

/** How an outside provider's catalogue can be sorted; without a provider, the platform's own. */
export const getSorting = (providerId = ''): { usual: SortValue; options: SortingOption[] } => {
  const { usual, labels } = getOwn(byProvider, providerId) ?? internal;
  return { usual, options: Object.entries(labels).map(([key, label]) => ({ key, value: t(label) })) };
};

/** A widget's setting, such as "date_desc". The platform numbers its courses as it gets them, so the id is their age. */
export const defaultLMSSort = (setting = ''): SortValue | undefined => {
  const [, name, direction] = /^(.+)_([^_]+)$/.exec(setting) ?? [];
  return name && direction ? { attribute: `item_${name.replace('date', 'id')}`, direction } : undefined;
};
