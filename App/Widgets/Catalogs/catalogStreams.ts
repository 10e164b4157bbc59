import type { Currency } from 'App/Pages/Cards/CardData.types';
import { generateCardDataByCatalogItem } from 'App/Pages/Cards/CardDataGenerators';
import type { CatalogCardItem } from 'App/Pages/Cards/CardItem.types';
import type { StreamData } from 'App/Pages/Layouts/LayoutModels.types';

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
