import { t } from 'App/I18n/i18n';
import { CardType } from 'App/Utils/CardType';

import { CardFrame } from './CardFrame';
import type { InformalCardItem } from './CardItem.types';
import { CardItemHelper, isHidden, isUploading } from './CardItemHelper';
import { CardText, InfoLine, Rating, Span } from './CardTexts';
import { RowFrame } from './RowFrame';
import { GAP, getContent } from './variant';
import type { VariantProps } from './variant';

type InformalProps = VariantProps<InformalCardItem>;

const getFrame = (props: InformalProps) => ({
  ...getContent(props),
  isUploading: isUploading(props.item),
  isHidden: isHidden(props.item),
  badge: props.item._type === CardType.MY_ASSET ? CardItemHelper.getBadge(props.item) : undefined,
});

const getViews = (views = 0): string => (views === 1 ? t('standard.{viewsCount} view', { viewsCount: 1 }) : `${views} ${t('app5813.views')}`);

/** The tile of an asset, a playlist, or a contribution that is under way. */
export const CardInformal = (props: InformalProps) => {
  const { item } = props;
  const frame = { ...getFrame(props), stacks: CardItemHelper.isStackable(item) };
  if (item._type !== CardType.MY_ASSET && item._type !== CardType.ASSET) return <CardFrame {...frame} />;
  const owner = CardItemHelper.getOwnerName(item) ?? '';
  const rating = CardItemHelper.getRating(item);
  const by = (
    <CardText id={`card-${frame.title}-owner`}>
      {`${t('standard.by')} `}
      <Span color="color_typography_primary">{owner}</Span>
    </CardText>
  );
  const info = (
    <InfoLine>
      <CardText id={`card-${frame.title}-views`}>{getViews(item.viewsCounter)}</CardText>
      {rating > 0 ? <Rating value={rating} id={`card-${frame.title}-rating`} /> : null}
    </InfoLine>
  );
  return <CardFrame {...frame} status={by} info={info} spoken={[`${t('standard.by')} ${owner}`, getViews(item.viewsCounter)]} />;
};

const drawRowInfo = (item: InformalCardItem, typeLabel: string) => {
  const id = `list-${CardItemHelper.getTitle(item)}`;
  const rating = CardItemHelper.getRating(item);
  const type = (
    <Span typography="link_02" color="color_typography_primary">
      {typeLabel}
    </Span>
  );
  if (item._type === CardType.MY_ASSET) {
    return (
      <CardText lines={2} id={`${id}-info`}>
        {`${t('standard.by')} `}
        <Span color="color_typography_primary">{item.owner}</Span>
        {rating > 0 ? GAP : null}
        {rating > 0 ? <Rating value={rating} /> : null}
        {GAP}
        {type}
      </CardText>
    );
  }
  if (item._type === CardType.ASSET) {
    return (
      <InfoLine>
        <CardText id={`${id}-views`}>{getViews(item.viewsCounter)}</CardText>
        {rating > 0 ? <Rating value={rating} id={`${id}-rating`} /> : null}
      </InfoLine>
    );
  }
  return (
    <CardText id={`${id}-type`} style={{ opacity: 0.5 }}>
      {type}
    </CardText>
  );
};

export const CardListInformal = (props: InformalProps) => <RowFrame {...getFrame(props)} info={drawRowInfo(props.item, props.data.typeLabel)} />;
