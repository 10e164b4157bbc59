import { Labels } from 'App/I18n/Labels';
import { DeviceInfo } from 'App/Platform/DeviceInfo';
import { CardType } from 'App/Utils/Constants/CardType';

import {
  requireRecord,
  requireText,
  toAddress,
  toNumber,
  toOptionalId,
  toText,
  toUnescapedText,
} from '../answerFields';
import type * as Raw from './answer';
import type * as Records from './records';

export const toOpenGraphTag = (meta: Raw.RawOpenGraphTag | undefined): Records.OpenGraphTag => {
  const { title, description, image } = requireRecord(meta, 'data');
  return {
    title: toUnescapedText(title),
    description: toUnescapedText(description),
    image: toText(image) || undefined,
  };
};

/** Whatever is no picture goes up as a video. */
export const toMediaType = (mimeType: string) => (mimeType.startsWith('image') ? 'image' : 'video');

export const toContributeLinkRequest = ({ url, title, description, thumbnailUrl }: Records.ContributeLinkRequest) => ({
  url,
  title: toUnescapedText(title),
  description: toUnescapedText(description),
  thumbnail_url: thumbnailUrl,
});

export const toContributeMediaRequest = (request: Records.UploadedMediaRequest) => ({
  url: request.url,
  title: request.title,
  description: request.description,
  // A file picked in a browser has no path.
  original_filename: DeviceInfo.system === 'web' ? request.fileName : request.filePath,
});

export const toContributeResponse = (item: Raw.RawContributedAsset | undefined): Records.ContributeResponse => {
  const { id, title } = requireRecord(item, 'data.item');
  return { id: requireText(toOptionalId(id), 'data.item.id'), title: toUnescapedText(title) };
};

export const toAssetsInConverting = (item: Raw.RawAssetInConverting): Records.AssetInConvertingItem => ({
  _type: CardType.ASSET_IN_CONVERTING,
  id: toText(item.id),
  title: toUnescapedText(item.title),
  thumbnailUrl: toAddress(item.thumbnail_url),
  assetType: toText(item.asset_type),
  typeLabel: Labels.get('itemTypes', toText(item.asset_type)),
});

export const toContributeChannel = (item: Raw.RawContributeChannel): Records.ContributeChannel => ({
  type: 'CHANNEL',
  id: toText(item.id),
  name: toUnescapedText(item.name),
  usersCount: toNumber(item.users_count),
});

export const toSuggestedUsers = (item: Raw.RawSuggestedUser): Records.SuggestedUser => ({
  type: 'USER',
  id: toText(item.id),
  firstName: toUnescapedText(item.firstname),
  lastName: toUnescapedText(item.lastname),
  avatar: toAddress(item.avatar),
  username: toText(item.username),
});
