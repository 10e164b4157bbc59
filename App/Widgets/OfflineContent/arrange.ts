import { t } from 'App/I18n/i18n';
import type { SortingOption, SortValue, WidgetFilter } from 'App/Utils/Filters/Filters.types';

/** What the list goes by, of a course as of an asset. */
export interface Facts {
  id: string;
  name: string;
  /** The value of the filter's item that it belongs to. */
  choice: string;
}

export interface Choices {
  filter: WidgetFilter;
  sort: Partial<SortValue>;
}

export const NEWEST_FIRST: SortValue = { attribute: 'item_id', direction: 'desc' };

export const mapSortingLabels = (): SortingOption[] => [
  { key: 'item_id-desc', value: t('standard.Newest to oldest') },
  { key: 'item_id-asc', value: t('standard.Oldest to newest') },
  { key: 'item_name-asc', value: t('mobile.Name ascending order') },
  { key: 'item_name-desc', value: t('mobile.Name descending order') },
];

const byId = (one: Facts, other: Facts) => Number.parseInt(one.id, 10) - Number.parseInt(other.id, 10) || 0;
/** By the codes of the characters, so capitals come first. */
const byName = (one: Facts, other: Facts) => Number(one.name > other.name) - Number(one.name < other.name);

/** With nothing ticked, everything shows. */
export const arrange = <Item>(
  items: readonly Item[],
  getFacts: (item: Item) => Facts,
  { filter, sort }: Choices,
): Item[] => {
  const ticked = new Set(
    filter.optional?.flatMap((group) => group.items.flatMap(({ checked, value }) => (checked ? [value] : []))),
  );
  const compare = sort.attribute === 'item_name' ? byName : byId;
  const sign = sort.direction === 'asc' ? 1 : -1;
  return items
    .filter((item) => !ticked.size || ticked.has(getFacts(item).choice))
    .sort((one, other) => sign * compare(getFacts(one), getFacts(other)));
};
