import { t } from 'App/I18n/i18n';
import { Labels } from 'App/I18n/Labels';
import type { PlatformLanguage } from 'App/Mappers/Bootstrap/records';
import { toItemKey } from 'App/Mappers/Channels/itemKeys';
import type { DownloadedAsset, DownloadedCourse } from 'App/Mappers/Download/records';
import { Icons } from 'App/Theme/Icons';
import { getPlaceholderImage } from 'App/Theme/ThumbnailHelper';
import { debounce } from 'App/Utils/Basics/debounce';
import { CardType } from 'App/Utils/Constants/CardType';
import { TYPE_KESTRUNE_OBJECT, TYPE_PLAYLIST } from 'App/Utils/Constants/content';
import { ADD_TO_PLAYLIST, HIDE, MARK_AS_OUTDATED, UNHIDE } from 'App/Utils/Constants/courses';
import { ActionType } from 'App/Utils/Overlays/ActionType';
import type { ActionSheetFunctions } from 'App/Utils/Overlays/Overlays.types';

import type { CardAction, CardData, CardSubAction, Currency } from './CardData.types';
import type {
  AssetInConvertingCardItem,
  AssetInUploadingCardItem,
  CatalogCardItem,
  CourseAndLPCardItem,
  ExternalContentCardItem,
  MyAssetCardItem,
} from './CardItem.types';
import { CardItemHelper } from './CardItemHelper';

/** Repeated presses on "share" open one screen. */
const SHARE_DELAY = 300;

const getHeaderImage = (uri: string | undefined, kind: string | undefined): CardData['headerImage'] => {
  const placeholder = getPlaceholderImage(kind);
  return uri ? { uri, fallback: placeholder } : placeholder;
};

const toKey = (id: string) => `key_${id}`;

type Languages = readonly PlatformLanguage[];

/** The platform names a language by its code in some answers and by its name in others. */
const toLanguageCode = (language: string | undefined, languages: Languages = []) =>
  languages.find(({ descriptionTranslated }) => descriptionTranslated === language)?.browsercode;

interface MenuInput<Item> {
  item: Item;
  /** The item belongs to the learner. */
  isMine: boolean;
  /** Opens the item's menu. */
  onCardAction: (item: Item) => void;
}

/** A menu, when the learner may do any of `possible` with the item, or owns the playlist. */
const getMenu = <Item extends CourseAndLPCardItem | MyAssetCardItem>(
  { item, isMine, onCardAction }: MenuInput<Item>,
  possible: readonly string[],
): CardAction | undefined => {
  const hasMenu =
    item.actions.some((action) => possible.includes(action)) || (isMine && CardItemHelper.isPlaylist(item));
  return hasMenu ? { type: 'ELLIPSIS-VERT', onPress: () => onCardAction(item) } : undefined;
};

interface CourseInput<Item> extends MenuInput<Item> {
  languages?: Languages;
}

export const generateCardDataByCoursesAndLP = <Item extends CourseAndLPCardItem>(
  input: CourseInput<Item>,
): CardData => {
  const { item, languages } = input;
  return {
    id: toItemKey(item),
    title: item.title,
    typeIcon: item.typeIcon,
    typeLabel: Labels.get('my-course', item.type),
    headerImage: getHeaderImage(item.imageUrl, item.type),
    extraData: item,
    language: toLanguageCode(item.language, languages),
    cardAction: getMenu(input, [
      HIDE,
      UNHIDE,
      ADD_TO_PLAYLIST,
      ...(CardItemHelper.isLearningPlan(item) ? [] : [MARK_AS_OUTDATED]),
    ]),
  };
};

interface AssetInput<Item> extends MenuInput<Item> {
  isDownloaded: boolean;
  isDownloading: boolean;
}

const getDownloadMark = (isDownloaded: boolean, isDownloading: boolean): CardSubAction | undefined => {
  if (isDownloaded) return { type: 'CONTENT-DOWNLOADED' };
  return isDownloading ? { type: 'INDETERMINATE-SPINNER' } : undefined;
};

export const generateCardDataByMyAsset = <Item extends MyAssetCardItem>({
  isDownloaded,
  isDownloading,
  ...input
}: AssetInput<Item>): CardData => {
  const { item } = input;
  return {
    id: toItemKey(item),
    title: item.title,
    typeIcon: item.typeIcon,
    typeLabel: item.typeLabel,
    headerImage: getHeaderImage(item.imageUrl, item.type === TYPE_PLAYLIST ? TYPE_PLAYLIST : item.typeAsset),
    extraData: item,
    cardAction: getMenu(input, [HIDE, UNHIDE, ADD_TO_PLAYLIST]),
    cardSubAction: getDownloadMark(isDownloaded, isDownloading),
  };
};

/** A course or an asset on the device. */
export const generateCardDataByDownload = <Item extends DownloadedCourse | DownloadedAsset>({
  item,
  languages,
  onCardAction,
}: Omit<CourseInput<Item>, 'isMine'>): CardData => {
  const type = String(item.type);
  const isCourse = item._type === CardType.COURSE;
  return {
    id: toKey(isCourse ? item.courseId : item.id),
    title: isCourse ? item.name : item.title,
    typeIcon: Icons.getUntyped(type),
    typeLabel: Labels.get(isCourse ? 'my-course' : 'asset', type),
    headerImage: getHeaderImage(item.thumbnail, type),
    extraData: item,
    language: isCourse ? toLanguageCode(item.language, languages) : undefined,
    cardAction: { type: 'ELLIPSIS-VERT', onPress: () => onCardAction(item) },
  };
};

interface UploadInput<Item> {
  item: Item;
  onStopUpload: (item: Item) => void;
}

export const generateGridCardDataForAssetsInUploading = <Item extends AssetInUploadingCardItem>({
  item,
  onStopUpload,
}: UploadInput<Item>): CardData => ({
  id: toKey(item.key),
  title: item.contributeRequestData.title,
  typeIcon: Icons.getUntyped('asset'),
  typeLabel: item.typeLabel,
  headerImage: getPlaceholderImage('contribute_link'),
  extraData: item,
  cardAction:
    item.progress > 0
      ? { type: 'PROGRESS-SPINNER', progress: item.progress, onPress: () => onStopUpload(item) }
      : undefined,
  disabled: true,
});

const doNothing = () => undefined;

export const generateGridCardDataForAssetsConverting = (item: AssetInConvertingCardItem): CardData => ({
  id: toKey(item.id),
  title: item.title,
  typeIcon: Icons.getUntyped(String(item.assetType)),
  typeLabel: item.typeLabel,
  headerImage: getHeaderImage(item.thumbnailUrl, 'contribute_link'),
  extraData: item,
  cardAction: { type: 'INDETERMINATE-SPINNER', onPress: doNothing },
  disabled: true,
});

interface ExternalInput<Item> extends Pick<ActionSheetFunctions, 'openActionSheet'> {
  item: Item;
  onPressShareKestruneAsset: (item: Item) => void;
  onPressNotInterestingKestruneAsset: (item: Item) => void;
}

export const generateCardDataByExternalContent = <Item extends ExternalContentCardItem>({
  item,
  openActionSheet,
  onPressShareKestruneAsset,
  onPressNotInterestingKestruneAsset,
}: ExternalInput<Item>): CardData => {
  const share = debounce(() => onPressShareKestruneAsset(item), SHARE_DELAY);
  const openMenu = () =>
    openActionSheet([
      {
        id: 'action::share',
        type: ActionType.SIMPLE_ACTION,
        icon: Icons.get('share'),
        title: t('app5813.Share Content'),
        disabled: false,
        onPress: share,
      },
      {
        id: 'action::not-interesting',
        type: ActionType.SIMPLE_ACTION,
        icon: Icons.get('eye-off'),
        title: t('standard.Not Interesting'),
        disabled: false,
        onPress: () => onPressNotInterestingKestruneAsset(item),
      },
    ]);
  return {
    id: toItemKey(item),
    title: item.title,
    typeIcon: item.typeIcon,
    typeLabel: item.typeLabel,
    headerImage: getHeaderImage(item.imageUrl, TYPE_KESTRUNE_OBJECT),
    extraData: item,
    cardAction: { type: 'ELLIPSIS-VERT', onPress: openMenu },
  };
};

export const generateCardDataByCatalogItem = (
  item: CatalogCardItem,
  currency: Currency | undefined,
  isEcommerceActive: boolean,
): CardData => ({
  // A course and a plan may have the same id.
  id: toKey(`${item.courseType}_${item.itemId}`),
  title: item.itemName,
  typeIcon: Icons.getUntyped(item.courseType),
  typeLabel: Labels.get('my-course', item.courseType),
  headerImage: getHeaderImage(item.itemThumbnail, item.courseType),
  extraData: item,
  disabled: CardItemHelper.isCardDisabled(item),
  currency,
  isEcommerceActive,
});
