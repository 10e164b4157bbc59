import { countCourses } from 'App/I18n/counts';
import { Labels } from 'App/I18n/Labels';

import { CardFrame } from './CardFrame';
import type { CourseAndLPCardItem } from './CardItem.types';
import { CardItemHelper } from './CardItemHelper';
import { isNarrowRow } from './cardMetrics';
import { CardText, InfoLine, Rating, TypeFact, toRating } from './CardTexts';
import { getStatusLabel, isExpiring, isLocked } from './courseStatus';
import { RowFrame } from './RowFrame';
import { getContent } from './variant';
import type { VariantProps } from './variant';

type CourseProps = VariantProps<CourseAndLPCardItem>;

const getFrame = (props: CourseProps) => {
  const { item, data } = props;
  const locked = isLocked(item);
  const status = getStatusLabel(item);
  const { coursesCount = 0 } = item;
  const fact = CardItemHelper.isLearningPlan(item)
    ? countCourses(coursesCount)
    : (data.language ?? item.language ?? '').toUpperCase();
  const frame = {
    ...getContent(props),
    title: item.title,
    typeIcon: item.typeIcon,
    typeLabel: Labels.get('my-course', item.type),
    disabled: locked || !!data.disabled,
    isLocked: locked,
    isHidden: item.hidden,
    badge: CardItemHelper.getBadge(item),
    notice: status
      ? ({
          text: status,
          color: isExpiring(item) ? 'color_typography_secondary' : 'color_typography_error',
          testID: `card-${item.title}-enrollment_status-${status}`,
        } as const)
      : undefined,
  };
  return { frame, fact, rating: CardItemHelper.isLearningPlan(item) ? undefined : toRating(item.rating) };
};

/** The tile of a course or learning plan. */
export const CardMyCourses = (props: CourseProps) => {
  const { item } = props;
  const { frame, fact, rating } = getFrame(props);
  const info = (
    <InfoLine>
      <CardText testID={CardItemHelper.isLearningPlan(item) ? undefined : `card-${item.title}-language`}>
        {fact}
      </CardText>
      {rating === undefined ? null : <Rating value={rating} id={`card-${item.title}-rating`} />}
    </InfoLine>
  );
  return <CardFrame {...frame} stacks={CardItemHelper.isStackable(item)} info={info} />;
};

export const ListMyCourses = (props: CourseProps) => {
  const { frame, fact, rating } = getFrame(props);
  const info = (
    <InfoLine wraps={!frame.notice || isNarrowRow(frame.width)} id={`list-${frame.title}-info`}>
      {fact ? <CardText isWhole>{fact}</CardText> : null}
      {rating === undefined ? null : <Rating value={rating} />}
      <TypeFact>{frame.typeLabel}</TypeFact>
    </InfoLine>
  );
  return <RowFrame {...frame} info={info} />;
};
