import { countViews } from 'App/I18n/counts';
import { t } from 'App/I18n/i18n';
import { CardType } from 'App/Utils/Constants/CardType';

import { CardFrame } from './CardFrame';
import type { InformalCardItem } from './CardItem.types';
import { CardItemHelper } from './CardItemHelper';
import { CardText, InfoLine, Rating, Span, TypeFact } from './CardTexts';
import { RowFrame } from './RowFrame';
import { getContent } from './variant';
import type { VariantProps } from './variant';

type InformalProps = VariantProps<InformalCardItem>;

const getFrame = (props: InformalProps) => {
  const { item } = props;
  return {
    ...getContent(props),
    isUploading: item._type === CardType.ASSET_IN_CONVERTING || item._type === CardType.ASSET_IN_UPLOADING,
    isHidden: item._type === CardType.MY_ASSET && item.hidden,
    badge: CardItemHelper.getBadge(item),
  };
};

const By = ({ owner = '', id }: { owner?: string | undefined; id?: string }) => (
  <CardText testID={id}>
    {`${t('standard.by')} `}
    <Span color="color_typography_primary">{owner}</Span>
  </CardText>
);

/** The tile of an asset, a playlist, or a contribution that is under way. */
export const CardInformal = (props: InformalProps) => {
  const { item } = props;
  const frame = { ...getFrame(props), stacks: CardItemHelper.isStackable(item) };
  if (item._type !== CardType.MY_ASSET && item._type !== CardType.ASSET) return <CardFrame {...frame} />;
  const owner = CardItemHelper.getOwnerName(item) ?? '';
  const rating = CardItemHelper.getRating(item);
  const info = (
    <InfoLine>
      <CardText testID={`card-${frame.title}-views`}>{countViews(item.viewsCounter ?? 0)}</CardText>
      {rating > 0 ? <Rating value={rating} id={`card-${frame.title}-rating`} /> : null}
    </InfoLine>
  );
  return <CardFrame {...frame} status={<By owner={owner} id={`card-${frame.title}-owner`} />} info={info} />;
};

const drawRowInfo = (item: InformalCardItem, typeLabel: string) => {
  const id = `list-${CardItemHelper.getTitle(item)}`;
  const rating = CardItemHelper.getRating(item);
  if (item._type === CardType.MY_ASSET) {
    return (
      <InfoLine wraps id={`${id}-info`}>
        <By owner={item.owner} />
        {rating > 0 ? <Rating value={rating} /> : null}
        <TypeFact>{typeLabel}</TypeFact>
      </InfoLine>
    );
  }
  if (item._type === CardType.ASSET) {
    return (
      <InfoLine wraps>
        <CardText testID={`${id}-views`}>{countViews(item.viewsCounter ?? 0)}</CardText>
        {rating > 0 ? <Rating value={rating} id={`${id}-rating`} /> : null}
      </InfoLine>
    );
  }
  return (
    <CardText typography="link_02" testID={`${id}-type`}>
      {typeLabel}
    </CardText>
  );
};

export const CardListInformal = (props: InformalProps) => (
  <RowFrame {...getFrame(props)} info={drawRowInfo(props.item, props.data.typeLabel)} />
);
