import { CardType } from 'App/Utils/Constants/CardType';

import { asCard } from './asCard';
import { CardListCatalog } from './Catalog';
import { CardListExternal } from './External';
import { CardListInformal } from './Informal';
import { ListMyCourses } from './MyCourses';

/** The row of an item; downloaded courses have none. */
export const ListItem = asCard(({ item, ...rest }) => {
  switch (item._type) {
    case CardType.COURSE_AND_LP:
      return <ListMyCourses item={item} {...rest} />;
    case CardType.EXTERNAL_CONTENT:
      return <CardListExternal item={item} {...rest} />;
    case CardType.CATALOG_ITEM:
      return <CardListCatalog item={item} {...rest} />;
    case CardType.ASSET:
    case CardType.MY_ASSET:
    case CardType.ASSET_IN_CONVERTING:
    case CardType.ASSET_IN_UPLOADING:
      return <CardListInformal item={item} {...rest} />;
    default:
      return null;
  }
});
