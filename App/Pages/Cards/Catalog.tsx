import { t } from 'App/I18n/i18n';
import { DEFAULT_CURRENCY } from 'App/Utils/Constants/catalogs';

import { CardFrame } from './CardFrame';
import type { CatalogCardItem } from './CardItem.types';
import { CardItemHelper } from './CardItemHelper';
import type { PriceLabel } from './CardItemHelper';
import { isNarrowRow } from './cardMetrics';
import { CardText, InfoLine, PriceCut, PriceLine, Rating, TypeFact } from './CardTexts';
import { RowFrame } from './RowFrame';
import { getContent } from './variant';
import type { VariantProps } from './variant';

type CatalogProps = VariantProps<CatalogCardItem>;

/** Narrower tiles have no room for a price and the word for its discount. */
const MIN_PRICE_CUT_WIDTH = 220;

const getFrame = (props: CatalogProps) => {
  const { item, data, width } = props;
  const { currency = DEFAULT_CURRENCY, isEcommerceActive = false, disabled } = data;
  const price = CardItemHelper.getPriceForCardLabel({ item, currency, isEcommerceActive });
  const isOnSale = isEcommerceActive && !!item.affiliatePrice && !!item.itemPrice;
  const frame = {
    ...getContent(props),
    cardAction: undefined,
    cardSubAction: undefined,
    isLocked: disabled,
    badge: CardItemHelper.getBadge(item),
    notice: disabled
      ? ({ text: t('mobile.The Course Is Now Locked'), color: 'color_typography_error' } as const)
      : undefined,
    status: isOnSale ? <PriceCut item={item} currency={currency} isShort={width < MIN_PRICE_CUT_WIDTH} /> : undefined,
  };
  return { frame, price };
};

const Price = ({ typography, testID, value }: PriceLabel) => (
  <CardText isWhole typography={typography} color="color_typography_primary" testID={testID}>
    {value}
  </CardText>
);

/** The tile of what a catalogue offers. */
export const CardCatalog = (props: CatalogProps) => {
  const { item } = props;
  const { frame, price } = getFrame(props);
  const info = (
    <PriceLine>
      {price ? <Price {...price} /> : null}
      {item.itemRating ? <Rating value={item.itemRating} id={`card-${frame.title}-rating`} /> : null}
    </PriceLine>
  );
  return <CardFrame {...frame} stacks={CardItemHelper.isStackable(item)} info={info} />;
};

export const CardListCatalog = (props: CatalogProps) => {
  const { frame, price } = getFrame(props);
  const { itemRating } = props.item;
  const info = (
    <InfoLine wraps={(!frame.notice && !frame.status) || isNarrowRow(frame.width)} id={`list-${frame.title}-info`}>
      {price ? <Price {...price} /> : null}
      {itemRating ? <Rating value={itemRating} /> : null}
      <TypeFact>{frame.typeLabel}</TypeFact>
    </InfoLine>
  );
  return <RowFrame {...frame} info={info} />;
};
