/*
 * Turns the platform's search answers into result items, pages and tabs. A page goes through
 * toSearchResults, which maps each record with toSearchResult and drops those of a type that the
 * client can't open. Paging therefore counts the raw records and not the items, or the position
 * would drift from the platform's.
 */
import { Labels } from 'App/I18n/Labels';
import { getOwn } from 'App/Utils/Basics/getOwn';
import { DEFAULT_PUBLIC_SERVER_FOLDER_PATH } from 'App/Utils/Constants/catalogs';
import { TYPE_ASSET, TYPE_LO } from 'App/Utils/Constants/content';
import { SEARCH_TYPES } from 'App/Utils/Constants/search';
import { buildUrlWithDomain } from 'App/Utils/Urls/UrlHelpers';

import {
  requireRecord,
  requireRecords,
  toAddress,
  toFlag,
  toNumber,
  toOptionalFlag,
  toOptionalId,
  toOptionalText,
  toText,
  toUnescapedText,
  toWords,
} from '../answerFields';
import type { RawSearchPage, RawSearchRecord, RawSearchTabs } from './answer';
import type { SearchResultItem, SearchResultPage, SearchTab } from './records';

/** Questions, which the client doesn't open from a search. */
const LEFT_OUT_GROUP = 5;
/** The kind of an asset that doesn't tell its own. */
const OTHER_ASSET = 10;

/** Pictures that come with the platform are paths on it; all others are addresses. */
const getThumbnailImageUrl = (path: string | null | undefined, domain: string): string | undefined =>
  path?.startsWith(DEFAULT_PUBLIC_SERVER_FOLDER_PATH) ? buildUrlWithDomain(path, domain) : toAddress(path);

/**
 * The label's group and key depend on the type: an asset is looked up by its raw type, a learning
 * object by its lo_type, and the rest by type_id and course_type together.
 */
const toTypeLabel = (type: SearchResultItem['type'], raw: RawSearchRecord): string => {
  if (type === TYPE_ASSET) return Labels.get('itemTypes', raw.type);
  if (type === TYPE_LO) return Labels.get('itemTypes', raw.other_fields?.lo_type ?? '');
  return Labels.get(raw.type_id ?? '', raw.course_type ?? '');
};

/** A learning object has the picture of its course. */
const toTypePlaceholder = (type: SearchResultItem['type'], { course_type, other_fields }: RawSearchRecord): string => {
  // An asset of type 3 gives "3", one without a type "10".
  if (type === TYPE_ASSET) return String(other_fields?.type ?? OTHER_ASSET);
  return (type === TYPE_LO ? other_fields?.course_type : course_type) ?? '';
};

/**
 * Returns a list of one item or none, so that the caller's flatMap drops unknown types without a
 * separate filter.
 */
const toSearchResult = (raw: RawSearchRecord, domain: string): SearchResultItem[] => {
  const type = getOwn(SEARCH_TYPES, raw.type);
  if (!type) return [];
  const { document, other_fields } = raw;
  // An empty title gives way to the document's, hence `||` and not `??`. A playlist is told by the
  // lower-case word anywhere in the document's url; without a url it is false.
  return [
    {
      id: toText(raw.id),
      type,
      typeLabels: toTypeLabel(type, raw),
      typePlaceholder: toTypePlaceholder(type, raw),
      title: toUnescapedText(raw.title || document?.title),
      parentId: toOptionalId(raw.parent_course_id),
      courseType: toOptionalText(raw.course_type),
      parentCourseType: toOptionalText(other_fields?.course_type),
      imageUrl: getThumbnailImageUrl(raw.image_url, domain),
      canEnter: toOptionalFlag(other_fields?.can_enter),
      canEnterReason: toWords(other_fields?.can_enter_reason),
      itemCanEnroll: toOptionalText(raw.item_can_enroll),
      waiting: toFlag(raw.waiting),
      isUserEnrolled: toFlag(raw.is_user_enrolled),
      isPlaylist: document?.url?.includes('playlist') ?? false,
    },
  ];
};

/** What the client can open, in the platform's order. */
export const toSearchResults = (raw: Pick<RawSearchPage, 'results'> | undefined, domain: string): SearchResultItem[] =>
  requireRecords(raw?.results, 'results').flatMap((record) => toSearchResult(record, domain));

/** `fromIndex`: how many records the platform has sent before, those that were left out included. */
export const toSearchResultPage = (
  raw: RawSearchPage | undefined,
  { fromIndex, domain }: { fromIndex: number; domain: string },
): SearchResultPage => {
  const { results, grand_total } = requireRecord(raw, 'data');
  // Comes before results.length is read, because toSearchResults puts the list through
  // requireRecords.
  const items = toSearchResults({ results }, domain);
  const totalItems = toNumber(grand_total);
  // With fromIndex 20 and ten records, two of them left out, items holds 8 but the next page
  // starts at 30. Counting items would give 28 and fetch two records again.
  const nextIndex = fromIndex + results.length;
  // An empty page ends the paging even if the total promises more; otherwise nextIndex would equal
  // fromIndex and the same page would be asked for again. A nextIndex equal to the total also ends
  // it.
  return { items, totalItems, nextIndex: results.length > 0 && nextIndex < totalItems ? nextIndex : undefined };
};

/**
 * The group may come as text or as a number, so it is converted before the strict comparison: "5"
 * and 5 are both left out.
 */
export const toSearchTabs = (raw: RawSearchTabs | undefined): SearchTab[] =>
  requireRecords(raw?.tabs, 'tabs')
    .filter(({ group }) => Number(group) !== LEFT_OUT_GROUP)
    .map(({ title, group, count }) => ({
      title: toUnescapedText(title),
      group: Number(group),
      count: toNumber(count),
    }));
