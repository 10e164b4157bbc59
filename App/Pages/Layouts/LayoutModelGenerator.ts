import type { Currency } from 'App/Pages/Cards/CardData.types';
import { generateCardDataByCatalogItem } from 'App/Pages/Cards/CardDataGenerators';
import type { CatalogCardItem } from 'App/Pages/Cards/CardItem.types';

import { generateActivityLayoutFromQAndAWidget } from './activityModels';
import {
  generateBoxLayoutViewModelFromCustomContentBoxWidgetModel,
  generateBoxLayoutViewModelFromImageWidgetModel,
  generateHTMLLayoutFromHTMLWidgetModel,
} from './contentModels';
import type { GridLayoutModel, ListLayoutModel, StreamData, StreamsLayoutModel } from './LayoutModels.types';
import {
  generateVideoLayoutFromActivityLayoutWidgetModel,
  generateVideoLayoutFromEmbedVideoWidgetModel,
} from './videoModels';

interface CatalogStreams {
  catalogPagesStreams: readonly { id: string; name: string; items: readonly CatalogCardItem[] }[];
  currency: Currency | undefined;
  isEcommerceActive: boolean;
  onPressSeeAll: (id: string) => void;
}

/** One row of cards for each catalogue. */
export const fromCatalogPageStreamToStreamCardData = ({
  catalogPagesStreams,
  currency,
  isEcommerceActive,
  onPressSeeAll,
}: CatalogStreams): StreamData[] =>
  catalogPagesStreams.map(({ id, name, items }) => ({
    id,
    header: { title: name },
    cards: items.map((item) => generateCardDataByCatalogItem(item, currency, isEcommerceActive)),
    onPressSeeAll,
  }));

/** For layouts that draw what their widget hands over as it is: the type sees to it that nothing is missing. */
const asGiven =
  <Model extends object>() =>
  (model: Model): Model => ({ ...model });

/** Turns what a widget holds into what a layout draws. */
export const LayoutModelGenerator = {
  generateGridLayoutModel: asGiven<GridLayoutModel>(),
  generateListLayoutModel: asGiven<ListLayoutModel>(),
  generateStreamsLayoutModel: asGiven<StreamsLayoutModel>(),
  generateFollowStreamsLayoutModel: asGiven<StreamsLayoutModel>(),
  generateBoxLayoutViewModelFromImageWidgetModel,
  generateBoxLayoutViewModelFromCustomContentBoxWidgetModel,
  generateHTMLLayoutFromHTMLWidgetModel,
  generateVideoLayoutFromEmbedVideoWidgetModel,
  generateVideoLayoutFromActivityLayoutWidgetModel,
  generateActivityLayoutFromQAndAWidget,
  fromCatalogPageStreamToStreamCardData,
};
