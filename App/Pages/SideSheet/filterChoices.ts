import { DEFAULT_SORT, RADIO_FILTER_TYPE } from 'App/Utils/Constants/filters';
import type { OptionalFilter, SortingOption, SortValue, WidgetFilter } from 'App/Utils/Filters/Filters.types';

export const isRadioFilter = ({ type }: OptionalFilter) => type === RADIO_FILTER_TYPE;

/**
 * Flips the item of a checkbox group; in a radio group it takes the place of the chosen one. Items go by their place:
 * in December the end of the month and the end of the year are one value.
 */
export const chooseItem = (filter: OptionalFilter, place: number): OptionalFilter => ({
  ...filter,
  items: filter.items.map((item, index) => {
    if (isRadioFilter(filter)) return { ...item, checked: index === place };
    return index === place ? { ...item, checked: !item.checked } : item;
  }),
});

const toDefaultItems = ({ items }: OptionalFilter) =>
  items.map((item) => ({ ...item, checked: item.defaultRadioButtons }));

/** Without search text, and with the default choices alone. */
export const getClearedFilter = (filter: WidgetFilter): WidgetFilter => ({
  ...filter,
  searchText: undefined,
  optional: (filter.optional ?? []).map((group) => Object.assign({}, group, { items: toDefaultItems(group) })),
});

/** The first option stands for every sort that none of them names. */
export const findSortingOption = (
  options: readonly SortingOption[],
  { attribute, direction }: Partial<SortValue>,
): SortingOption | undefined => {
  const name = attribute || DEFAULT_SORT.attribute;
  const way = direction || DEFAULT_SORT.direction;
  // Some keys are an attribute alone.
  const keys = new Set([`${name}-${way}`, `${name}_${way}`, name]);
  return options.find(({ key }) => keys.has(key)) ?? options[0];
};

/** Only a hyphen parts attribute and direction; any other key is an attribute as it stands. */
export const toSort = (key: string): Partial<SortValue> => {
  const hyphen = key.indexOf('-');
  return hyphen < 0 ? { attribute: key } : { attribute: key.slice(0, hyphen), direction: key.slice(hyphen + 1) };
};
