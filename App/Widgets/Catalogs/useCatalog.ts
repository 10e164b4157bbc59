import { useModalDialogContext } from 'App/Components/Overlays/ModalDialog/context';
import { t } from 'App/I18n/i18n';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { type CatalogQuery, type CatalogScope, catalogsActions } from 'App/Store/Catalogs/actions';
import { CatalogsReducerSelectors } from 'App/Store/Catalogs/selectors';
import { useAppSelector } from 'App/Store/hooks';
import { SessionReducerSelectors } from 'App/Store/Session/selectors';
import { ErrorCodes } from 'App/Utils/Errors/ErrorCodes';
import { getErrorCode } from 'App/Utils/Errors/ErrorHelpers';
import type { TaskFailure } from 'App/Utils/Errors/Failure';
import { showContentNotExistAlert, showErrorAlert } from 'App/Utils/Overlays/Alerts';

import { useWidgetData } from '../shared/useWidgetData';
import type { WidgetProps } from '../shared/Widget.types';
import { defaultLMSSort } from './sorting';

export type CatalogsProps = WidgetProps<'catalog'>;

const toScope = (props: CatalogsProps): CatalogScope => {
  const { screenType: type, catalogsId, catalogDisplayMode, shouldShowAllCatalogs, isVirtual = false } = props;
  if (type === 'built-in') return { type };
  if (type === 'see-all') return { type, catalogId: catalogsId[0] ?? '', isVirtual };
  return { type, catalogIds: catalogsId, displayMode: catalogDisplayMode, shouldShowAllCatalogs };
};

/** What the widget shows, and the ways to ask for something else. */
export const useCatalog = (props: CatalogsProps) => {
  const { navigation, screenType, priceFilter, typeFilter, initialFilters = {}, defaultSortBy } = props;
  const dialogs = useModalDialogContext();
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

  const onError = ({ code, errorCaught, message }: TaskFailure, tellAsUsual: () => void) => {
    if (!navigation.isFocused()) return;
    if (Number(getErrorCode(errorCaught)) === ErrorCodes.CATALOG_NOT_FOUND_ERROR_CODE) {
      const onAction = () => navigation.canGoBack() && navigation.goBack();
      showContentNotExistAlert({ ...dialogs, content: t('mobile.Whoops, there is nothing here'), onAction });
    } else if (message && (code === ErrorCodes.BAD_REQUEST_ERROR || code === ErrorCodes.NOT_FOUND_ERROR)) {
      showErrorAlert({ ...dialogs, content: message });
    } else tellAsUsual();
  };

  return useWidgetData(props, {
    actions: catalogsActions,
    select: CatalogsReducerSelectors.getEntry,
    query,
    // Pulling the page down keeps what the learner has chosen.
    askAgain: (last) => last,
    onError,
  });
};

export type CatalogSource = ReturnType<typeof useCatalog>;
