import { getKeyByValue } from 'App/Utils/Basics/records';
import { CardType } from 'App/Utils/Constants/CardType';
import {
  CUSTOM_CATALOGS,
  GENERIC_CATALOG,
  VARNEX_CONTENT_LABEL,
  VARNEX_CONTENT_PREMIUM_LABEL,
  VirtualCatalogId,
} from 'App/Utils/Constants/catalogs';
import { TYPE_ELEARNING } from 'App/Utils/Constants/content';

import {
  requireRecord,
  requireRecords,
  toAddress,
  toFlag,
  toList,
  toOptionalNumber,
  toText,
  toUnescapedText,
} from '../answerFields';
import type {
  RawCatalogItem,
  RawCatalogPreview,
  RawCategories,
  RawCategory,
  RawGeneralPage,
  RawInternalCatalog,
  RawInternalPage,
  RawPageCounts,
  RawVirtualCatalog,
  RawVirtualPage,
} from './answer';
import type { CatalogCategory, CatalogItem, CatalogItemPage, CatalogStream, CatalogStreamPage } from './records';

export const VIRTUAL_STREAM_PREFIX = 'virtual-';

export const toCatalogItem = (raw: RawCatalogItem): CatalogItem => {
  const isUserEnrolled = toFlag(raw.is_user_enrolled);
  const itemPrice = toOptionalNumber(raw.item_price) || undefined;
  return {
    _type: CardType.CATALOG_ITEM,
    itemId: toText(raw.item_id ?? raw.course_id),
    itemType: raw.item_type || 'learning_course_type',
    itemName: toUnescapedText(raw.item_name || raw.title),
    courseType: raw.course_type || TYPE_ELEARNING,
    itemRating: toOptionalNumber(raw.item_rating) || undefined,
    isNew: toFlag(raw.is_new),
    isUserEnrolled,
    isUserSubscribed: Number(raw.is_user_subscribed) === 1,
    itemThumbnail: toAddress(raw.item_thumbnail) ?? toText(raw.thumbnail),
    itemPrice,
    accessStatus: toText(raw.access_status),
    itemImported: !toFlag(raw.virtual),
    virtualProvider: getKeyByValue<string, string>(VirtualCatalogId, toText(raw.provider_id)),
    forSale: !isUserEnrolled && itemPrice !== undefined,
    discount: toOptionalNumber(raw.discount ?? raw.partner_data?.discount),
    affiliatePrice: toFlag(raw.is_affiliate) ? (raw.affiliate_price ?? undefined) : undefined,
  };
};

const toItems = (raw: RawCatalogItem[] | null | undefined) => toList(raw).map(toCatalogItem);

const toInternalStream = ({ extra_data: about, data }: RawInternalCatalog): CatalogStream => ({
  id: toText(requireRecord(about, 'extra_data').id),
  name: toUnescapedText(about.name),
  isVirtual: false,
  items: toItems(data?.sub_items),
});

const toVirtualStream = (raw: RawVirtualCatalog, isPremium: boolean): CatalogStream => {
  const id = toText(raw.catalogue_id);
  const ownLabel = isPremium ? VARNEX_CONTENT_PREMIUM_LABEL : VARNEX_CONTENT_LABEL;
  return {
    id: VIRTUAL_STREAM_PREFIX + id,
    name: id === VirtualCatalogId.GO1 ? ownLabel : toUnescapedText(raw.catalogue_name),
    isVirtual: true,
    items: toItems(raw.sub_items),
  };
};

const isVirtual = (raw: RawInternalCatalog | RawVirtualCatalog): raw is RawVirtualCatalog => toFlag(raw.is_virtual);

export const toCatalogPageFromPreview = ({ data }: RawCatalogPreview, isPremium: boolean): CatalogStreamPage => {
  const paging = requireRecord(data, 'data').extra_data;
  const hasMoreData = toFlag(paging?.has_more_data);
  const catalogs = requireRecords(data.items, 'items');
  return {
    type: 'stream',
    // At the end the platform's cursor is 0, where a further request would begin anew.
    cursor: toOptionalNumber(paging?.cursor) || (hasMoreData ? 0 : -1),
    hasMoreData,
    received: catalogs.length,
    items: catalogs
      .map((raw) => (isVirtual(raw) ? toVirtualStream(raw, isPremium) : toInternalStream(raw)))
      .filter(({ items }) => items.length > 0),
  };
};

export const toEmptyPage = (type: CatalogItemPage['type']): CatalogItemPage => ({
  type,
  cursor: 0,
  hasMoreData: false,
  totalItems: 0,
  items: [],
});

const toPaging = (raw: RawPageCounts) => ({
  cursor: (toOptionalNumber(raw.current_page) ?? 1) + 1,
  hasMoreData: toFlag(raw.has_more_data),
  totalItems: toOptionalNumber(raw.total_count),
});

export const toCatalogPageFromInternal = (
  { data }: RawInternalPage,
  type: CatalogItemPage['type'],
): CatalogItemPage => {
  const [first] = Array.isArray(data) ? [] : requireRecords(requireRecord(data, 'data').items, 'items');
  if (!first) return toEmptyPage(type);
  return { type, ...toPaging(requireRecord(first.data, 'items.0.data')), items: toItems(first.data.sub_items) };
};

export const toCatalogPageFromGeneral = ({ data }: RawGeneralPage): CatalogItemPage =>
  Array.isArray(data)
    ? toEmptyPage('grid')
    : { type: 'grid', ...toPaging(requireRecord(data, 'data')), items: toItems(data.items) };

/** A provider doesn't say whether it has more: the first empty answer does. */
export const toCatalogPageFromInternalVirtual = ({ data }: RawVirtualPage, start: number): CatalogItemPage => {
  const items = toItems(requireRecord(data, 'data').course_data);
  return {
    type: 'grid',
    cursor: start + items.length,
    hasMoreData: items.length > 0,
    totalItems: toOptionalNumber(data.total_count),
    items,
  };
};

const toCatalogCategory = (raw: RawCategory): CatalogCategory => ({
  id: toText(raw.id),
  title: toUnescapedText(raw.title),
  hasChild: toFlag(raw.has_child),
  isRoot: toFlag(raw.is_root),
  subCategories: [],
});

export const toCatalogCategories = ({ data, extra_data: node }: RawCategories): { items: CatalogCategory[] } => ({
  items: [
    ...requireRecords(requireRecord(data, 'data').items, 'items'),
    ...(node && toFlag(node.is_root) ? [node] : []),
  ].map(toCatalogCategory),
});

/** Which catalogue the learner sees: the one for everybody, or those that the platform assigned. */
export const toCatalogExistence = (raw: Pick<RawCatalogPreview, 'extra_data'> | null | undefined): string =>
  toFlag(raw?.extra_data?.is_general_catalog) ? GENERIC_CATALOG : CUSTOM_CATALOGS;
