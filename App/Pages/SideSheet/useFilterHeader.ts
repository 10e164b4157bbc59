import { useSteady } from 'App/Components/hooks/useSteady';
import { useSideSheetContext } from 'App/Components/Overlays/SideSheetContext';
import { t } from 'App/I18n/i18n';
import type { SortingOption, SortValue, WidgetFilter } from 'App/Utils/Filters/Filters.types';
import { isFilterActive } from 'App/Utils/Filters/isFilterActive';

import type { HeaderButton } from '../Layouts/LayoutModels.types';

/** What the widget's settings offer. */
interface Offer {
  showSearch: boolean;
  showSortBy: boolean;
  showFilters: boolean;
}

interface Choices {
  /** None until the first answer has brought what there is to choose from. */
  filter: WidgetFilter | undefined;
  sort: Partial<SortValue>;
  /** Clearing the filters goes back to it; without it the sort stays. */
  defaultSort?: Partial<SortValue> | undefined;
  hideClearFilterButton?: boolean | undefined;
  getSortingOptions: () => SortingOption[];
  /** Gets both, whichever has changed. */
  onChange: (choices: { filter: WidgetFilter; sort: Partial<SortValue> }) => void;
}

/** The button above a list that opens search, order and filters, and whether a choice narrows the list. */
export const useFilterHeader = (
  { showSearch, showSortBy, showFilters }: Offer,
  { filter, sort, defaultSort, hideClearFilterButton, getSortingOptions, onChange }: Choices,
) => {
  const { openFiltersSideSheet } = useSideSheetContext();
  // The sheet stays open for many changes, and each adds to the last.
  const changeFilter = useSteady((changed: WidgetFilter) => onChange({ filter: changed, sort }));
  const changeSort = useSteady((changed: Partial<SortValue>) => onChange({ filter: filter ?? {}, sort: changed }));
  const clear = useSteady((cleared: WidgetFilter) => onChange({ filter: cleared, sort: defaultSort ?? sort }));
  const open = useSteady(() =>
    openFiltersSideSheet({
      title: t('standard.Filters'),
      showSearchBar: showSearch,
      showFilters,
      sortOptionEnabled: showSortBy,
      currentFilter: filter,
      currentSort: sort,
      defaultSort,
      hideClearFilterButton,
      sortingOptions: getSortingOptions(),
      onChangeFilter: changeFilter,
      onChangeSort: changeSort,
      onClear: (_sort, cleared) => clear(cleared),
    }),
  );

  const isFiltered = filter !== undefined && isFilterActive(filter);
  const filterHeader: HeaderButton | undefined =
    showFilters || showSortBy || showSearch ? { onPress: open, showRedDot: isFiltered, disabled: !filter } : undefined;
  return { filterHeader, isFiltered };
};
