import { useSteady } from 'App/Components/hooks/useSteady';
import { VIRTUAL_STREAM_PREFIX } from 'App/Mappers/Catalogs/mappers';
import type { CatalogItem, CatalogPage } from 'App/Mappers/Catalogs/records';
import { composeCatalogPage } from 'App/Navigation/ContentRoutes';
import { Screen } from 'App/Navigation/Screens';
import type { CardItem } from 'App/Pages/Cards/CardItem.types';
import { CardType } from 'App/Utils/Constants/CardType';
import { VirtualCatalogId } from 'App/Utils/Constants/catalogs';
import { TYPE_CLASSROOM, TYPE_ELEARNING, TYPE_LEARNING_PLAN, TYPE_WEBINAR } from 'App/Utils/Constants/content';

import type { CatalogsProps } from './useCatalog';

const courseTypes = new Set<string>([TYPE_ELEARNING, TYPE_CLASSROOM, TYPE_WEBINAR]);

const isCatalogItem = (item: CardItem): item is CatalogItem => item._type === CardType.CATALOG_ITEM;

/** Where a card leads, and a stream's "See all". */
export const useCatalogNavigation = ({ navigation, uidWidget }: CatalogsProps, page: CatalogPage | undefined) => ({
  onPressCard: (item: CardItem) => {
    if (!isCatalogItem(item)) return;
    if (item.courseType === TYPE_LEARNING_PLAN) {
      navigation.navigate(Screen.LEARNING_PLAN, { learningPlanId: item.itemId });
    } else if (courseTypes.has(item.courseType)) {
      navigation.navigate(Screen.COURSE_SCREEN, {
        uidWidget,
        courseId: item.itemId,
        isCourseImported: item.itemImported,
        virtualProvider: item.virtualProvider,
        courseTitle: item.itemName,
        courseType: item.courseType,
        courseImage: item.itemThumbnail,
      });
    }
  },

  onPressSeeAll: useSteady((streamId: string) => {
    const stream = page?.type === 'stream' ? page.items.find(({ id }) => id === streamId) : undefined;
    if (!stream) return;
    const { id, name, isVirtual } = stream;
    const catalogId = isVirtual ? id.slice(VIRTUAL_STREAM_PREFIX.length) || VirtualCatalogId.GO1 : id;
    navigation.push(Screen.PAGE_SCREEN, composeCatalogPage({ title: name, catalogId, isVirtual }).params);
  }),
});
