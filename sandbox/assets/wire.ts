import type { RawAsset, RawAssetListItem, RawAssetPlayer, RawRating } from 'App/Mappers/Asset/answer';

import { toOwner } from '../account/data';
import { toPlatformTime } from '../answers';
import { channelsData } from '../channels/data';
import { behindCdn, withoutScheme } from '../media/library';
import type { SignedInCall } from '../routing';
import { Kind, type Asset } from './asset';
import { assetsData, toPersonalKey } from './data';

type Caller = Pick<SignedInCall, 'data' | 'person' | 'platform'>;

const NEW_FOR_MS = 14 * 86_400_000;

/** The platform writes titles with entities. */
export const withEntities = (text: string): string =>
  text.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('>', '&gt;').replaceAll('"', '&quot;');

export const toRating = ({ person }: Caller, { ratings, ownerId }: Asset): RawRating & { rating: number } => {
  const sum = [...ratings.values()].reduce((total, stars) => total + stars, 0);
  return { rating: sum && Math.round((sum / ratings.size) * 10) / 10, can_rate: ownerId !== person.id };
};

const isHidden = ({ data, person }: Caller, { id }: Asset) => data(assetsData).hidden.has(toPersonalKey(person, id));

const toActions = (call: Caller, asset: Asset) =>
  [
    isHidden(call, asset) ? 'Unhide' : 'Hide',
    ...(asset.ownerId === call.person.id ? [] : ['MarkAsOutdated']),
    'AddToPlaylist',
  ].map((type) => ({ type }));

const isOfAnotherSite = ({ kind }: Asset) => kind >= Kind.link;

/** A document of any kind is played as pictures of its pages. */
const toSources = (asset: Asset) => {
  if (isOfAnotherSite(asset)) return [{ url: asset.file }];
  if (asset.pages.length > 0) return asset.pages.map((page) => ({ url: withoutScheme(behindCdn(page)) }));
  return [{ src: withoutScheme(asset.file) }];
};

export const toRawAsset = (call: Caller, asset: Asset): RawAsset => ({
  id: asset.id,
  title: withEntities(asset.title),
  description: asset.description,
  date_created: toPlatformTime(asset.createdAt),
  kind: { type: asset.kind },
  is_private: asset.isPrivate,
  views: asset.views,
  thumbnail: { original: asset.thumbnail && withoutScheme(asset.thumbnail) },
  owner: toOwner(call, asset.ownerId),
  channels: call
    .data(channelsData)
    .channels.filter(({ id }) => asset.channelIds.includes(id))
    .map(({ id, name }) => ({ channel_id: id, name: withEntities(name) })),
  tags: asset.tags.map((name, index) => ({ id: asset.id * 10 + index, name })),
  rating: toRating(call, asset),
  actions: toActions(call, asset),
  player: { content: { sources: toSources(asset) } },
  disable_qa: !asset.allowsComments,
  is_asset_downloadable: asset.isDownloadable,
  filename: asset.fileName,
});

const toPlayerSources = (asset: Asset) => {
  // Nobody signs these addresses, so they lead past the CDN.
  const file = withoutScheme(asset.file.replace('/cdn/', '/'));
  if (isOfAnotherSite(asset)) return [{ url: asset.file }];
  if (asset.kind === Kind.pdf) return asset.pages.map((page) => ({ url: withoutScheme(page) }));
  return asset.kind === Kind.picture ? [{ url: file }] : [{ url: asset.thumbnail }, { src: file }];
};

export const toRawPlayer = (asset: Asset): RawAssetPlayer => ({
  id_asset: asset.id,
  content_type: asset.kind,
  content: { sources: toPlayerSources(asset) },
});

/** An asset as every list of the platform has it. */
export const toAssetListItem = (call: Caller, asset: Asset): RawAssetListItem => ({
  id: asset.id,
  title: withEntities(asset.title),
  type_id: 'asset',
  image_url: asset.thumbnail && withoutScheme(asset.thumbnail),
  owner: toOwner(call, asset.ownerId),
  ...toRating(call, asset),
  is_new: asset.createdAt > Date.now() - NEW_FOR_MS && !asset.viewers.has(call.person.id),
  duration: asset.seconds,
  actions: toActions(call, asset),
  hidden: isHidden(call, asset),
  outdated: { already_marked: call.data(assetsData).reported.has(toPersonalKey(call.person, asset.id)) },
  is_asset_downloadable: asset.isDownloadable,
  other_fields: {
    type: asset.kind,
    status: asset.isPrivate ? 'private' : 'published',
    is_watched: asset.viewers.has(call.person.id),
    views: asset.views,
  },
});
