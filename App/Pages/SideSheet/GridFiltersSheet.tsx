import { useState } from 'react';

import { InputSelect } from 'App/Components/Inputs/InputSelect';
import { TextInput } from 'App/Components/Inputs/TextInput';
import { t } from 'App/I18n/i18n';
import { Icons } from 'App/Theme/Icons';
import { DEFAULT_SORT } from 'App/Utils/Constants/filters';
import type { WidgetFilter } from 'App/Utils/Filters/Filters.types';
import type { GridFiltersSheetParams } from 'App/Utils/Overlays/Overlays.types';

import { findSortingOption, toSort } from './filterChoices';
import { FilterGroup } from './FilterGroup';
import { SheetFrame } from './SheetFrame';
import { SheetScroll, SheetSection } from './SheetSections';
import type { SheetProps } from './SideSheet.types';
import { useMaxFilterOption } from './useMaxFilterOption';
import { useWidgetFilter } from './useWidgetFilter';

const noFilter: WidgetFilter = {};

const SortChoice = ({ sortingOptions, currentSort, defaultSort, onChangeSort }: GridFiltersSheetParams) => {
  const [chosen, setChosen] = useState(() => findSortingOption(sortingOptions, currentSort ?? defaultSort ?? {})?.key);
  const options = sortingOptions.map(({ key, value }) => ({ idOption: key, value }));
  const choose = ({ idOption }: { idOption: string }) => {
    setChosen(idOption);
    onChangeSort(toSort(idOption));
  };
  return (
    <InputSelect
      sideSheetMode
      labelText={t('app5813.Sort by')}
      testID={t('app5813.Sort by')}
      options={options}
      currentId={chosen}
      onPressChoice={choose}
    />
  );
};

/** Search, order and filters of a widget's list. Each change reaches the widget at once; the sheet stays open. */
export const GridFiltersSheet = ({ params, onClose }: SheetProps<'WIDGET_GRID_FILTERS'>) => {
  const { title, currentFilter, onChangeFilter, onClear, showSearchBar, showFilters, sortOptionEnabled } = params;
  const filter = useWidgetFilter(currentFilter ?? noFilter, onChangeFilter);
  const maxFilterOption = useMaxFilterOption();
  // Clearing also brings back the default sort, where there is one.
  const [resets, setResets] = useState(0);
  const clear = () => {
    if (params.defaultSort) setResets(resets + 1);
    const cleared = filter.clear();
    onClear(params.defaultSort ?? DEFAULT_SORT, cleared);
  };
  return (
    <SheetFrame
      title={title}
      onClose={onClose}
      clear={
        showFilters && !params.hideClearFilterButton ? { disabled: !filter.isClearable, onPress: clear } : undefined
      }
    >
      {currentFilter && (
        <SheetScroll>
          {showSearchBar && (
            <TextInput
              label={t('mobile.Search within results')}
              testID={t('mobile.Search within results')}
              text={filter.searchText}
              onChangeText={filter.editSearch}
              onSubmitEditing={filter.submitSearch}
              returnKeyType="search"
              icon={Icons.get(filter.searchText ? 'close' : 'search')}
              iconAction={filter.resetSearch}
            />
          )}
          {sortOptionEnabled && (
            <SortChoice key={resets} {...params} currentSort={resets ? params.defaultSort : params.currentSort} />
          )}
          {showFilters &&
            filter.optional.map((group) => (
              <SheetSection
                key={group.code}
                id={`filter-group-${group.title}`}
                title={group.title}
                note={
                  group.isJoin
                    ? t('standard.Only courses that match ALL of the values selected below will be displayed')
                    : undefined
                }
              >
                <FilterGroup filter={group} maxElements={maxFilterOption} onChoose={filter.choose} />
              </SheetSection>
            ))}
        </SheetScroll>
      )}
    </SheetFrame>
  );
};
