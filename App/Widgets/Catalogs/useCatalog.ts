import { useState } from 'react';

import { t } from 'App/I18n/i18n';
import { useRefusal } from 'App/Requests/useRefusal';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { type CatalogQuery, type CatalogScope, catalogsActions } from 'App/Store/Catalogs/actions';
import { CatalogsReducerSelectors } from 'App/Store/Catalogs/selectors';
import { useAppSelector } from 'App/Store/hooks';
import { SessionReducerSelectors } from 'App/Store/Session/selectors';
import { ErrorCodes } from 'App/Utils/Errors/ErrorCodes';
import { getErrorCode } from 'App/Utils/Errors/ErrorHelpers';

import { useWidgetData } from '../shared/useWidgetData';
import type { WidgetProps } from '../shared/Widget.types';
import { defaultLMSSort } from './sorting';

export type CatalogsProps = WidgetProps<'catalog'>;

const toScope = (props: CatalogsProps): CatalogScope => {
  const { screenType: type = 'widget', catalogsId, displayMode, shouldShowAllCatalogs, isVirtual = false } = props;
  if (type === 'built-in') return { type };
  if (type === 'see-all') return { type, catalogId: catalogsId[0] ?? '', isVirtual };
  return { type, catalogIds: catalogsId, displayMode, shouldShowAllCatalogs };
};

/** What the widget shows, and the ways to ask for something else. */
export const useCatalog = (props: CatalogsProps) => {
  const { navigation, screenType, priceFilter, typeFilter, initialFilters = {}, defaultSortBy } = props;
  const [isMissing, setIsMissing] = useState(false);
  const refuse = useRefusal(
    () => navigation.goBack(),
    () => t('mobile.Whoops, there is nothing here'),
  );
  const generalSort = useAppSelector((state) =>
    screenType === 'built-in' && !SessionReducerSelectors.hasCatalogsAssigned(state)
      ? AppConfigReducerSelectors.getGenericCatalogDefaultSort(state)
      : undefined,
  );
  const query: CatalogQuery = {
    scope: toScope(props),
    widgetStaticFilters: { priceFilter, typeFilter },
    initialFilters,
    sort: generalSort ?? defaultLMSSort(defaultSortBy) ?? {},
  };

  const source = useWidgetData(props, {
    actions: catalogsActions,
    select: CatalogsReducerSelectors.getEntry,
    query,
    // Pulling the page down keeps what the learner has chosen.
    askAgain: (last) => last,
    onError: (failure) => {
      const hasGone = Number(getErrorCode(failure.errorCaught)) === ErrorCodes.CATALOG_NOT_FOUND_ERROR_CODE;
      // The page of a catalogue alone closes with it.
      const isRefused = hasGone && screenType === 'see-all' && refuse(failure);
      setIsMissing(isRefused);
      return isRefused;
    },
  });
  return { ...source, status: source.status === 'failed' && isMissing ? ('refused' as const) : source.status };
};

export type CatalogSource = ReturnType<typeof useCatalog>;
