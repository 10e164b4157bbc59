import { t } from 'App/I18n/i18n';
import { DEFAULT_CURRENCY } from 'App/Utils/AppConstants';

import { CardFrame } from './CardFrame';
import type { CatalogCardItem } from './CardItem.types';
import { CardItemHelper } from './CardItemHelper';
import { CardText, InfoLine, PriceCut, Rating, Span } from './CardTexts';
import { RowFrame } from './RowFrame';
import { GAP, getContent } from './variant';
import type { VariantProps } from './variant';

type CatalogProps = VariantProps<CatalogCardItem>;

const getFrame = (props: CatalogProps) => {
  const { item, data } = props;
  const { currency = DEFAULT_CURRENCY, isEcommerceActive = false, disabled } = data;
  const price = CardItemHelper.getPriceForCardLabel({ item, currency, isEcommerceActive });
  const isOnSale = isEcommerceActive && !!item.affiliatePrice && !!item.itemPrice;
  const locked = disabled ? t('mobile.The Course Is Now Locked') : undefined;
  const frame = {
    ...getContent(props),
    cardAction: undefined,
    cardSubAction: undefined,
    isLocked: disabled,
    badge: CardItemHelper.getBadge(item),
    spoken: [locked, price?.value],
    status: locked ? <CardText color="color_typography_error">{locked}</CardText> : isOnSale ? <PriceCut item={item} currency={currency} /> : undefined,
  };
  return { frame, price };
};

/** The tile of what a catalogue offers. */
export const CardCatalog = (props: CatalogProps) => {
  const { item } = props;
  const { frame, price } = getFrame(props);
  const info = (
    <InfoLine>
      {price ? (
        <CardText typography={price.typography} color="color_typography_primary" id={price.accessibilityLabel}>
          {price.value}
        </CardText>
      ) : null}
      {item.itemRating ? <Rating value={item.itemRating} id={`card-${frame.title}-rating`} /> : null}
    </InfoLine>
  );
  return <CardFrame {...frame} stacks={CardItemHelper.isStackable(item)} info={info} />;
};

export const CardListCatalog = (props: CatalogProps) => {
  const { frame, price } = getFrame(props);
  const { itemRating } = props.item;
  const info = (
    <CardText lines={2} id={`list-${frame.title}-info`}>
      {price ? (
        <Span typography={price.typography} color="color_typography_primary" id={price.accessibilityLabel}>
          {price.value}
        </Span>
      ) : null}
      {price && itemRating ? GAP : null}
      {itemRating ? <Rating value={itemRating} /> : null}
      {price || itemRating ? GAP : null}
      <Span typography="link_02" color="color_typography_primary">
        {frame.typeLabel}
      </Span>
    </CardText>
  );
  return <RowFrame {...frame} info={info} />;
};
