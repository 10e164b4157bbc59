import type { StatusBadge } from 'App/Components/Feedback/Badge';
import { t } from 'App/I18n/i18n';
import { addCurrencyToPrice } from 'App/I18n/numbers';
import type { TypographyName } from 'App/Theme/Typographies';
import { CardType } from 'App/Utils/Constants/CardType';
import {
  TYPE_CLASSROOM,
  TYPE_ELEARNING,
  TYPE_LEARNING_PLAN,
  TYPE_PLAYLIST,
  TYPE_WEBINAR,
} from 'App/Utils/Constants/content';
import { DISABLED_CARD_ACCESS_STATUS } from 'App/Utils/Constants/courses';

import type { Currency } from './CardData.types';
import type { CardItem, CatalogCardItem, CourseAndLPCardItem, MyAssetCardItem } from './CardItem.types';

export interface PriceLabel {
  typography: TypographyName;
  testID: string;
  value: string;
}

const toWord = (value: unknown): string => (typeof value === 'string' ? value.toLowerCase() : '');

const getOwnerId = (item: CardItem): string | number | undefined => {
  switch (item._type) {
    case CardType.COURSE_AND_LP:
    case CardType.EXTERNAL_CONTENT:
    case CardType.ASSET:
      return item.owner?.id;
    case CardType.MY_ASSET:
      return item.ownerId;
    default:
      return undefined;
  }
};

const getOwnerName = (item: CardItem): string | undefined => {
  if (item._type === CardType.MY_ASSET) return item.owner;
  return item._type === CardType.ASSET ? item.owner?.name : undefined;
};

const getTitle = (item: CardItem): string => {
  switch (item._type) {
    case CardType.CATALOG_ITEM:
      return item.itemName;
    case CardType.COURSE:
      return item.name;
    case CardType.ASSET_IN_UPLOADING:
      return item.contributeRequestData.title;
    default:
      return item.title;
  }
};

const getTypeString = (item: CardItem): string => {
  switch (item._type) {
    case CardType.ASSET:
      return '';
    case CardType.CATALOG_ITEM:
      return item.itemType;
    case CardType.ASSET_IN_CONVERTING:
    case CardType.ASSET_IN_UPLOADING:
      return item._type;
    default:
      return item.type;
  }
};

const getRating = (item: CardItem): number => {
  if (item._type === CardType.MY_ASSET) return item.rating?.value ?? 0;
  return item._type === CardType.ASSET ? (item.rating ?? 0) : 0;
};

const isPlaylist = (item: CardItem): boolean => getTypeString(item) === TYPE_PLAYLIST;

const isLearningPlan = (item: CardItem): boolean => {
  if (item._type === CardType.COURSE_AND_LP) return item.type === TYPE_LEARNING_PLAN;
  if (item._type === CardType.EXTERNAL_CONTENT) return item.otherFields?.type === TYPE_LEARNING_PLAN;
  return item._type === CardType.CATALOG_ITEM && item.itemType === TYPE_LEARNING_PLAN;
};

const courseTypes = new Set([TYPE_ELEARNING, TYPE_CLASSROOM, TYPE_WEBINAR]);

/** For the course screen, which shows what its card has shown until the course comes. */
const toCourseRoute = ({ id, title, type, imageUrl }: CourseAndLPCardItem) => ({
  courseId: id,
  courseTitle: title,
  courseType: type,
  courseImage: imageUrl,
});

const isCardDisabled = (item: CardItem): boolean =>
  item._type === CardType.CATALOG_ITEM && item.accessStatus === DISABLED_CARD_ACCESS_STATUS;

const isAssetDownloadable = (item: CardItem): boolean =>
  (item._type === CardType.MY_ASSET || item._type === CardType.ASSET || item._type === CardType.EXTERNAL_CONTENT) &&
  item.isAssetDownloadable === true;

const getCourseBadge = ({ status, statusId, isNew, canEnter }: CourseAndLPCardItem): StatusBadge | undefined => {
  const words = new Set([toWord(status), toWord(statusId)]);
  const has = (...wanted: string[]) => wanted.some((word) => words.has(word));
  if ((has('enrolled') && isNew) || (has('subscribed') && (!canEnter || isNew)))
    return { text: t('standard.Not started'), theme: 'success' };
  if (isNew || !canEnter) return undefined;
  if (has('waiting', 'subscription_to_confirm')) return { text: t('standard.in waiting list'), theme: 'alert' };
  if (has('in_progress', 'in progress')) return { text: t('learn.In progress'), theme: 'dark' };
  return has('completed', 'done') ? { text: t('standard.Completed'), theme: 'success' } : undefined;
};

const getAssetBadge = ({ isWatched, isPrivate, statusId }: MyAssetCardItem): StatusBadge | undefined => {
  if (isWatched === true || toWord(isWatched) === 'done') return { text: t('app5813.Watched'), theme: 'success' };
  if (isPrivate) return { text: t('advice._YOUONLY'), theme: 'dark' };
  return toWord(statusId) === 'not published' ? { text: t('standard.Not published'), theme: 'alert' } : undefined;
};

const getBadge = (item: CardItem): StatusBadge | undefined => {
  if (item._type === CardType.COURSE_AND_LP) return getCourseBadge(item);
  if (item._type === CardType.MY_ASSET) return getAssetBadge(item);
  if (item._type === CardType.ASSET_IN_UPLOADING)
    return item.error ? { text: t('mobile.Upload failed'), theme: 'error' } : undefined;
  return item._type === CardType.CATALOG_ITEM && item.isNew ? { text: t('standard.new'), theme: 'success' } : undefined;
};

interface PriceInput {
  item: CatalogCardItem;
  currency: Currency;
  isEcommerceActive: boolean;
}

/** Who has the item already sees that in place of its price. */
const getPriceForCardLabel = ({ item, currency, isEcommerceActive }: PriceInput): PriceLabel | undefined => {
  const id = `card-${getTitle(item)}`;
  if (item.isUserEnrolled) return { typography: 'subtitle', testID: `${id}-enrolled`, value: t('standard.Enrolled') };
  if (item.isUserSubscribed)
    return { typography: 'subtitle', testID: `${id}-subscribed`, value: t('standard.Subscribed') };
  if (!isEcommerceActive) return undefined;
  const value = item.itemPrice
    ? addCurrencyToPrice(currency.label, currency.symbol, item.affiliatePrice ?? item.itemPrice)
    : t('app.Free');
  return { typography: 'title_05', testID: `${id}-price`, value };
};

/** Reads any item, whatever its kind calls its fields. */
export const CardItemHelper = {
  getOwnerId,
  getOwnerName,
  getTitle,
  getRating,
  getBadge,
  getPriceForCardLabel,
  isPlaylist,
  isLearningPlan,
  isCourse: (item: CourseAndLPCardItem): boolean => courseTypes.has(item.type),
  /** Drawn as a small pile. */
  isStackable: (item: CardItem): boolean => isPlaylist(item) || isLearningPlan(item),
  toCourseRoute,
  isCardDisabled,
  isAssetDownloadable,
};
