import { toLocaleDate } from 'App/I18n/DateHelper';
import { dayjs } from 'App/I18n/dates';

import { CardFrame } from './CardFrame';
import type { ExternalContentCardItem } from './CardItem.types';
import { CardItemHelper } from './CardItemHelper';
import { CardText, InfoLine } from './CardTexts';
import { getSite } from './getSite';
import { RowFrame } from './RowFrame';
import { getContent } from './variant';
import type { VariantProps } from './variant';

type ExternalProps = VariantProps<ExternalContentCardItem>;

const getAge = (created: ExternalContentCardItem['created']): string =>
  created ? dayjs(toLocaleDate(created)).fromNow() : '';

/** The tile of an article of another site. */
export const CardExternal = (props: ExternalProps) => {
  const site = getSite(props.item.uri);
  const age = getAge(props.item.created);
  return (
    <CardFrame
      {...getContent(props)}
      stacks={CardItemHelper.isStackable(props.item)}
      status={<CardText color="color_typography_primary">{site}</CardText>}
      info={age ? <CardText>{age}</CardText> : undefined}
    />
  );
};

export const CardListExternal = (props: ExternalProps) => {
  const site = getSite(props.item.uri);
  const age = getAge(props.item.created);
  const info = age ? (
    <InfoLine wraps>
      <CardText color="color_typography_primary">{site}</CardText>
      <CardText>{age}</CardText>
    </InfoLine>
  ) : undefined;
  return <RowFrame {...getContent(props)} info={info} />;
};
