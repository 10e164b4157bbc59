import { CardFrame } from './CardFrame';
import type { CourseCardItem } from './CardItem.types';
import { CardItemHelper } from './CardItemHelper';
import { CardText, InfoLine, Rating } from './CardTexts';
import { getContent } from './variant';
import type { VariantProps } from './variant';

/** The tile of a course on the device. */
export const CardCourseOffline = (props: VariantProps<CourseCardItem>) => {
  const { item, data } = props;
  const { language = '', currentRating } = item;
  const info = (
    <InfoLine>
      <CardText>{(data.language ?? language).toUpperCase()}</CardText>
      {currentRating ? <Rating value={currentRating} /> : null}
    </InfoLine>
  );
  return <CardFrame {...getContent(props)} stacks={CardItemHelper.isPlaylist(item)} info={info} />;
};
