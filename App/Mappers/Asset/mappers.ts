import { toLocaleDate } from 'App/I18n/DateHelper';
import { Labels } from 'App/I18n/Labels';
import { Icons } from 'App/Theme/Icons';
import { CardType } from 'App/Utils/Constants/CardType';
import { TYPE_ASSET, TYPE_ASSET_DOWNLOADABLE, TYPE_PLAYLIST } from 'App/Utils/Constants/content';
import type { CdnAccess } from 'App/Utils/Urls/CdnAccess';
import { getUriWithCdnQs } from 'App/Utils/Urls/UrlHelpers';

import {
  requireRecord,
  requireRecords,
  toAddress,
  toDate,
  toFlag,
  toList,
  toNumber,
  toOptionalId,
  toOptionalNumber,
  toOptionalText,
  toText,
  toUnescapedText,
} from '../answerFields';
import type { RawThreads } from '../Comments/answer';
import { toCommentItemGeneric } from '../Comments/mappers';
import type * as Raw from './answer';
import type * as Records from './records';

/** Links, Google files and embedded videos: somebody has shared an address of another site. */
const KINDS_OF_OTHER_SITES = new Set([15, 16, 17, 18, 20, 21, 22, 23]);

const isDownloadable = (flag: unknown, kind: unknown) => toFlag(flag) && TYPE_ASSET_DOWNLOADABLE.includes(Number(kind));

export const toRating = (raw: Raw.RawRating): Records.AssetRating => ({
  value: toNumber(requireRecord(raw, 'rating').rating),
  canRate: toFlag(raw.can_rate),
});

export const toAsset = (answer: Raw.RawAsset, cdn: CdnAccess): Records.AssetDetail => {
  const raw = requireRecord(answer, 'data');
  const type = Number(requireRecord(raw.kind, 'kind').type);
  const owner = requireRecord(raw.owner, 'owner');
  const rating = toRating(raw.rating);
  const dateCreated = toDate(raw.date_created);
  const toContent = ({ url, src }: Raw.RawAssetSource) => {
    const uri = toAddress(url || src) ?? '';
    return { uri: KINDS_OF_OTHER_SITES.has(type) ? uri : getUriWithCdnQs({ uri, ...cdn }) };
  };
  return {
    _type: CardType.ASSET,
    id: toText(raw.id),
    title: toUnescapedText(raw.title),
    description: toText(raw.description),
    dateCreated: dateCreated && toLocaleDate(dateCreated),
    type,
    isPrivate: toFlag(raw.is_private),
    viewsCounter: toNumber(raw.views),
    thumbnail: toAddress(raw.thumbnail?.original),
    owner: { id: owner.id, name: toUnescapedText(owner.full_name), avatar: toAddress(owner.avatar) ?? '' },
    channels: toList(raw.channels).map(({ channel_id, name }) => ({
      key: String(channel_id),
      value: toUnescapedText(name),
    })),
    tags: toList(raw.tags).map(({ id, name }) => ({ key: String(id), value: toUnescapedText(name) })),
    rating: toOptionalNumber(raw.rating.rating),
    canBeRated: rating.canRate,
    actions: toList(raw.actions),
    contents: requireRecords(raw.player?.content?.sources, 'player.content.sources').map(toContent),
    enableQuestionsAnswersComments: !toFlag(raw.disable_qa),
    isAssetDownloadable: isDownloadable(raw.is_asset_downloadable, type),
    fileName: toText(raw.filename),
  };
};

/** The content types whose second source is a file for a viewer. */
const filePlayers: Record<number, Extract<Records.AssetPlayerSource, { url: string }>['type'] | undefined> = {
  2: 'document',
  3: 'excel',
  4: 'ppt',
  6: 'excel',
  9: 'answer',
  10: 'other',
  11: 'other',
  12: 'audio',
  13: 'archive',
};

const toPlayerSource = (
  contentType: number,
  sources: readonly Raw.RawAssetSource[],
  baseUrl: string,
): Records.AssetPlayerSource | undefined => {
  const shared = toText(sources[0]?.url);
  const first = toAddress(shared) ?? '';
  const second = toAddress(sources[1]?.src) ?? '';
  const filePlayer = filePlayers[contentType];
  if (filePlayer) return { type: filePlayer, url: second };
  const others: Record<number, Records.AssetPlayerSource | undefined> = {
    1: { type: 'video', videoType: 'custom', videoSrc: second },
    5: { type: 'slides', imagesSrc: sources.map(({ url }) => toAddress(url) ?? '') },
    7: { type: 'image', imageSrc: first },
    8: { type: 'question', url: first },
    15: { type: 'link', link: shared },
    16: { type: 'google_player_html', url: shared },
    17: { type: 'google_player_preview', url: shared },
    18: { type: 'google_player_preview', url: shared },
    20: { type: 'video', videoType: 'youtube', videoSrc: shared },
    21: { type: 'video', videoType: 'vimeo', videoSrc: shared, baseUrl },
    22: { type: 'video', videoType: 'wistia', videoSrc: shared },
  };
  return others[contentType];
};

/** Nothing for a content type that no player takes. */
export const toAssetPlayer = (raw: Raw.RawAssetPlayer, baseUrl: string): Records.AssetPlayerInfo | undefined => {
  const source = toPlayerSource(Number(requireRecord(raw, 'data').content_type), toList(raw.content?.sources), baseUrl);
  return source && { id: toText(raw.id_asset), ...source };
};

export const toRelateds = (raw: Raw.RawAssetListItem): Records.RelatedItem => {
  const { type: kind } = requireRecord(raw.other_fields, 'other_fields');
  const type = toText(raw.type_id);
  return {
    id: toText(raw.id),
    title: toUnescapedText(raw.title),
    ownerName: toUnescapedText(raw.owner?.full_name),
    imageUrl: toAddress(raw.image_url),
    type,
    typeLabel: Labels.get(type, toText(kind)),
    contentType: toOptionalText(kind) ?? '10',
    rating: toOptionalNumber(raw.rating),
  };
};

export const toMyAssets = (raw: Raw.RawAssetListItem): Records.MyAssetItem => {
  const fields = requireRecord(raw.other_fields, 'other_fields');
  const group = toText(raw.type_id);
  const itemType = toText(fields.type);
  const status = toText(group === TYPE_ASSET ? fields.status : fields.status_label);
  return {
    _type: CardType.MY_ASSET,
    id: toText(raw.id),
    title: toUnescapedText(raw.title),
    type: group === TYPE_ASSET || group === TYPE_PLAYLIST ? group : itemType,
    rating: toRating(raw),
    isNew: toFlag(raw.is_new),
    isPrivate: status.toLowerCase() === 'private',
    imageUrl: toAddress(raw.image_url),
    typeAsset: itemType,
    typeLabel: Labels.get(group, itemType),
    typeIcon: Icons.getUntyped(itemType),
    isWatched: toFlag(fields.is_watched),
    statusId: toOptionalId(fields.status_id) ?? (toText(fields.status) || 'NO_STATUS_ID'),
    owner: toUnescapedText(raw.owner?.full_name) || undefined,
    ownerId: toOptionalText(raw.owner?.id),
    duration: toNumber(raw.duration),
    actions: toList(raw.actions).map(({ type }) => type),
    hidden: toFlag(raw.hidden),
    outdated: toFlag(raw.outdated?.already_marked),
    isAssetDownloadable: isDownloadable(raw.is_asset_downloadable, fields.type),
    viewsCounter: toNumber(fields.views),
  };
};

export const toListItems = ({ data }: Raw.RawAssetList): Raw.RawAssetListItem[] =>
  requireRecords(requireRecord(data, 'data').items, 'items');

/** In somebody else's channel nothing can be hidden. */
const toUserAsset = (raw: Raw.RawAssetListItem): Records.MyAssetItem => {
  const item = toMyAssets(raw);
  return { ...item, actions: item.actions.filter((action) => action !== 'Hide') };
};

export const toUserAssets = (answer: Raw.RawAssetList): Records.UserAssetList => ({
  userFullname: toUnescapedText(answer.extra_data?.user?.full_name),
  assets: toListItems(answer).map(toUserAsset),
});

export const toAssetCommentsResponse = (page: RawThreads): Records.AssetCommentsData => {
  const items = requireRecords(requireRecord(page, 'data').items, 'items').map(toCommentItemGeneric);
  return { count: toOptionalNumber(page.count) ?? items.length, items };
};

export const toMarkKestruneContentNotInteresting = (raw: Raw.RawContentExclusion): Records.ContentExclusion => ({
  id: String(requireRecord(raw, 'item').id),
  contentId: toText(raw.content_id),
  userId: toText(raw.user_id),
});
