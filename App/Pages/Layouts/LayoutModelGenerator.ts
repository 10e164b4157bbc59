import type { CardData, Currency } from 'App/Pages/Cards/CardData.types';
import { generateCardDataByCatalogItem } from 'App/Pages/Cards/CardDataGenerators';
import type { CatalogCardItem } from 'App/Pages/Cards/CardItem.types';

import type { GridLayoutModel, ListLayoutModel, StreamData, StreamsLayoutModel } from './LayoutModels.types';
import {
  generateBoxLayoutViewModelFromCustomContentBoxWidgetModel, generateBoxLayoutViewModelFromImageWidgetModel, generateHTMLLayoutFromHTMLWidgetModel,
} from './contentModels';

// Each takes exactly what its layout draws: what else a widget hands over stays behind.

const generateGridLayoutModel = ({
  filterHeaderProps, cards, cardsUUID, loadMoreData, onPressCard, renderEmptySlate, onEndReached, onEndReachedThreshold,
}: GridLayoutModel): GridLayoutModel => ({ filterHeaderProps, cards, cardsUUID, loadMoreData, onPressCard, renderEmptySlate, onEndReached, onEndReachedThreshold });

const generateListLayoutModel = ({
  filterHeaderProps, listItems, listItemsUUID, loadMoreData, onPressListItem, renderEmptySlate, onEndReached,
}: ListLayoutModel): ListLayoutModel => ({ filterHeaderProps, listItems, listItemsUUID, loadMoreData, onPressListItem, renderEmptySlate, onEndReached });

const generateStreamsLayoutModel = ({
  filterHeaderProps, streams, streamsUUID, maxCardsToRenderForStream, loadMoreData, onPressCard, renderEmptySlate, onEndReached, onEndReachedThreshold,
}: StreamsLayoutModel): StreamsLayoutModel => ({
  filterHeaderProps, streams, streamsUUID, maxCardsToRenderForStream, loadMoreData, onPressCard, renderEmptySlate, onEndReached, onEndReachedThreshold,
});

interface CatalogStreams {
  catalogPagesStreams: readonly { id: string; name: string; items: readonly CatalogCardItem[] }[];
  currency: Currency | undefined;
  isEcommerceActive: boolean;
  onPressSeeAll: (id: string) => void;
}

/** One row of cards for each catalogue. */
export const fromCatalogPageStreamToStreamCardData = ({ catalogPagesStreams, currency, isEcommerceActive, onPressSeeAll }: CatalogStreams): StreamData[] =>
  catalogPagesStreams.map(({ id, name, items }) => ({
    id,
    header: { title: name },
    cards: items.map((item): CardData => generateCardDataByCatalogItem(item, currency, isEcommerceActive)),
    onPressSeeAll,
  }));

/** Turns what a widget holds into what a layout draws. */
export const LayoutModelGenerator = {
  generateBoxLayoutViewModelFromImageWidgetModel,
  generateBoxLayoutViewModelFromCustomContentBoxWidgetModel,
  generateHTMLLayoutFromHTMLWidgetModel,
  generateGridLayoutModel,
  generateListLayoutModel,
  generateStreamsLayoutModel,
  /** The rows of channels that can be followed take the same model. */
  generateFollowStreamsLayoutModel: generateStreamsLayoutModel,
  fromCatalogPageStreamToStreamCardData,
};
