import type { WidgetInputs } from 'App/Navigation/WidgetInputs';
import { useFilterHeader } from 'App/Pages/SideSheet/useFilterHeader';
import type { ChannelChoices, ChosenList } from 'App/Store/Channels/choices';
import { DISPLAY_MODE } from 'App/Utils/Constants/pages';
import type { SortValue } from 'App/Utils/Filters/Filters.types';

import { type AgeAttribute, getSortingOptions } from './sorting';

interface Source {
  query: ChannelChoices;
  data: (ChosenList & { sort?: Partial<SortValue> }) | undefined;
  reload: (choices: Partial<ChannelChoices>) => void;
}

interface Options {
  age: AgeAttribute;
  defaultSort?: Partial<SortValue>;
  hideClearFilterButton?: boolean | undefined;
}

/** How a widget of channels is drawn just now, and its button for search, order and filters. */
export const useChannelFilters = (
  { showSearchBar, showSortBy, showFiltersSelector }: WidgetInputs['mychannelpage'],
  { query, data, reload }: Source,
  { age, ...options }: Options,
) => {
  const filter = query.filter ?? data?.filter;
  const isGrid = (data ?? query).displayMode === DISPLAY_MODE.GRID;
  // A platform may allow no filter at all.
  const showFilters = showFiltersSelector && filter?.optional?.length !== 0;
  const { filterHeader, isFiltered } = useFilterHeader(
    { showSearch: showSearchBar, showSortBy, showFilters },
    {
      filter,
      sort: query.sort.direction ? query.sort : (data?.sort ?? query.sort),
      getSortingOptions: () => getSortingOptions(age),
      onChange: reload,
      ...options,
    },
  );
  return { isGrid, isFiltered, filterHeader: isGrid || showFilters || showSearchBar ? filterHeader : undefined };
};
