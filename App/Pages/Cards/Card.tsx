import { CardType } from 'App/Utils/Constants/CardType';

import { asCard } from './asCard';
import { CardCatalog } from './Catalog';
import { CardCourseOffline } from './CourseOffline';
import { CardExternal } from './External';
import { CardInformal } from './Informal';
import { CardMyCourses } from './MyCourses';

/** The tile of an item of any kind. */
export const Card = asCard(({ item, ...rest }) => {
  switch (item._type) {
    case CardType.COURSE_AND_LP:
      return <CardMyCourses item={item} {...rest} />;
    case CardType.EXTERNAL_CONTENT:
      return <CardExternal item={item} {...rest} />;
    case CardType.CATALOG_ITEM:
      return <CardCatalog item={item} {...rest} />;
    case CardType.COURSE:
      return <CardCourseOffline item={item} {...rest} />;
    case CardType.ASSET:
    case CardType.MY_ASSET:
    case CardType.ASSET_IN_CONVERTING:
    case CardType.ASSET_IN_UPLOADING:
      return <CardInformal item={item} {...rest} />;
    default:
      return null;
  }
});
