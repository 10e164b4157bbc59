import { useMemo } from 'react';

import type { CatalogItem, CatalogStream } from 'App/Mappers/Catalogs/records';
import { generateCardDataByCatalogItem } from 'App/Pages/Cards/CardDataGenerators';
import { StreamsLayout } from 'App/Pages/Layouts/StreamsLayout';
import { usePagedList } from 'App/Pages/Layouts/usePagedList';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { none } from 'App/Store/core/none';
import { useAppSelector } from 'App/Store/hooks';
import { DISPLAY_MODE } from 'App/Utils/Constants/pages';
import { ITEMS_PER_STREAM } from 'App/Utils/Constants/sizes';

import { WidgetCards } from '../shared/WidgetCards';
import { WidgetFrame } from '../shared/WidgetFrame';
import { fromCatalogPageStreamToStreamCardData } from './catalogStreams';
import { type CatalogsProps, useCatalog } from './useCatalog';
import { useCatalogHeader } from './useCatalogHeader';
import { useCatalogNavigation } from './useCatalogNavigation';

/** What there is to learn: a row for each catalogue, or the items themselves as cards or rows. */
export const CatalogsWidget = (props: CatalogsProps) => {
  const { widgetTitle, canShowLoadMore, displayMode } = props;
  const currency = useAppSelector(AppConfigReducerSelectors.getCurrency);
  const isEcommerceActive = useAppSelector(AppConfigReducerSelectors.isEcommerceActive);
  const source = useCatalog(props);
  const page = source.data?.page;
  const buttons = useCatalogHeader(props, source);
  const { onPressCard, onPressSeeAll } = useCatalogNavigation(props, page);
  const { loadMoreData, onEndReached } = usePagedList<CatalogItem | CatalogStream>(page?.items ?? none, {
    hasButton: canShowLoadMore,
    next: page?.hasMoreData ? { load: source.loadMore, status: source.status } : undefined,
  });

  const { streams, cards } = useMemo(() => {
    const catalogPagesStreams = page?.type === 'stream' ? page.items : [];
    const items = page && page.type !== 'stream' ? page.items : [];
    return {
      streams: fromCatalogPageStreamToStreamCardData({
        catalogPagesStreams,
        currency,
        isEcommerceActive,
        onPressSeeAll,
      }),
      cards: items.map((item) => generateCardDataByCatalogItem(item, currency, isEcommerceActive)),
    };
  }, [page, currency, isEcommerceActive, onPressSeeAll]);

  const listed = { loadMoreData, onEndReached, onPressCard };
  return (
    <WidgetFrame title={widgetTitle}>
      {streams.length > 0 ? (
        <StreamsLayout
          {...listed}
          filterHeaderProps={buttons}
          streams={streams}
          streamsUUID={source.dataKey}
          maxCardsToRenderForStream={ITEMS_PER_STREAM}
          renderEmptySlate={() => null}
        />
      ) : (
        <WidgetCards
          {...listed}
          source={source}
          displayMode={(page?.type ?? displayMode) === 'list' ? DISPLAY_MODE.LIST : DISPLAY_MODE.GRID}
          filterHeaderProps={{ ...buttons, items: page && cards.length, totalItems: page?.totalItems }}
          cards={cards}
        />
      )}
    </WidgetFrame>
  );
};
