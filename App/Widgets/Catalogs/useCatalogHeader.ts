import { useSteady } from 'App/Components/hooks/useSteady';
import { useSideSheetContext } from 'App/Components/Overlays/SideSheetContext';
import { useSnackbarContext } from 'App/Components/Overlays/Snackbar/context';
import { t } from 'App/I18n/i18n';
import type { FilterHeaderProps } from 'App/Pages/Layouts/LayoutModels.types';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { type CatalogQuery, fetchCatalogCategoriesFromWidget } from 'App/Store/Catalogs/actions';
import { useAppDispatch, useAppSelector } from 'App/Store/hooks';
import { isFilterActive } from 'App/Utils/Filters/isFilterActive';

import { defaultLMSSort, getSorting } from './sorting';
import type { CatalogSource, CatalogsProps } from './useCatalog';

/** The two buttons above a catalogue, and the sheets that they open. */
export const useCatalogHeader = (
  { uidWidget, catalogsId, showSortByCatalogs, defaultSortBy }: CatalogsProps,
  { query, data, status, reload }: CatalogSource,
): FilterHeaderProps => {
  const dispatch = useAppDispatch();
  const { openFiltersSideSheet, openCatalogsCategorySideSheet } = useSideSheetContext();
  const { showGenericErrorSnackbar } = useSnackbarContext();
  const hasCategories = useAppSelector(AppConfigReducerSelectors.areCatalogCategoriesEnabled);
  const { scope, sort, categoryId } = query;
  const filters = query.filters ?? data?.filters;
  const providerId = scope.type === 'see-all' && scope.isVirtual ? scope.catalogId : undefined;

  // A sheet stays open for many changes, and each adds to the last.
  const choose = useSteady((changes: Partial<CatalogQuery>) => reload({ filters, ...changes }));

  const openFilters = () => {
    const { usual, options } = getSorting(providerId);
    openFiltersSideSheet({
      title: t('standard.Filters'),
      showSearchBar: true,
      showFilters: providerId === undefined,
      sortOptionEnabled: showSortByCatalogs,
      currentFilter: filters,
      currentSort: sort.attribute ? sort : undefined,
      defaultSort: defaultLMSSort(defaultSortBy) ?? usual,
      sortingOptions: options,
      onChangeFilter: (changed) => choose({ filters: changed }),
      onChangeSort: (changed) => choose({ sort: changed }),
      onClear: (usualSort, cleared) => choose({ filters: cleared, sort: usualSort }),
    });
  };

  const fetchCatalogCategories = (nodeId: string | undefined, isPressed: boolean) => {
    if (isPressed) choose({ categoryId: nodeId });
    const catalogId = catalogsId.length === 1 ? catalogsId[0] : undefined;
    // Before a press, the sheet shows a failure by itself or has a tree to show already.
    const onError = () => isPressed && showGenericErrorSnackbar();
    dispatch(fetchCatalogCategoriesFromWidget({ uidWidget, nodeId, catalogId }, { onError }));
  };
  const openCategories = () =>
    openCatalogsCategorySideSheet({
      title: t('standard.Categories'),
      uidWidget,
      categorySelected: categoryId,
      fetchCatalogCategories,
    });

  const disabled = status === 'loading' || !filters;
  return {
    filterHeader: { onPress: openFilters, showRedDot: filters !== undefined && isFilterActive(filters), disabled },
    categoriesHeader:
      hasCategories && providerId === undefined
        ? { onPress: openCategories, showRedDot: categoryId !== undefined, disabled }
        : undefined,
  };
};
