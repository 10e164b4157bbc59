import type { WidgetFilter } from './Filters.types';

/** The default item of a radio group restricts nothing. */
export const isFilterActive = ({ searchText, optional = [] }: WidgetFilter): boolean =>
  !!searchText ||
  optional.some(({ items }) => items.some(({ checked, defaultRadioButtons }) => checked && !defaultRadioButtons));
