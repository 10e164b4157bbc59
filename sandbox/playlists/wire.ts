import type { RawAssetListItem } from 'App/Mappers/Asset/answer';
import type { RawPlaylist } from 'App/Mappers/Playlist/answer';

import { toOwner } from '../account/data';
import { toPlatformTime } from '../answers';
import { assetsData, toPersonalKey } from '../assets/data';
import { withEntities } from '../assets/wire';
import { channelsData } from '../channels/data';
import { withoutScheme } from '../media/library';
import type { SignedInCall } from '../routing';
import type { Playlist } from './data';

/** Among the kinds of assets. */
export const PLAYLIST_KIND = 19;
/** In the type filter of My Channel. */
export const PLAYLIST_FILTER_TYPE = 9;

export const toRawPlaylist = (call: SignedInCall, playlist: Playlist): RawPlaylist => ({
  id: playlist.id,
  title: withEntities(playlist.title),
  description: playlist.description,
  thumbnail: playlist.picture ? { rectangular: withoutScheme(playlist.picture) } : null,
  date_created: toPlatformTime(playlist.createdAt),
  is_private: playlist.isPrivate,
  published: playlist.isPublished,
  views: playlist.views,
  channels: call
    .data(channelsData)
    .channels.filter(({ id }) => playlist.channelIds.includes(id))
    .map(({ id, name }) => ({ channel_id: id, name: withEntities(name) })),
  tags: playlist.tags.map((name, index) => ({ id: playlist.id * 10 + index, name })),
  owner: toOwner(call, playlist.ownerId),
});

/** A playlist as every list of the platform has it. */
export const toPlaylistListItem = (call: SignedInCall, playlist: Playlist): RawAssetListItem => {
  const hidden = call.data(assetsData).hidden.has(toPersonalKey(call.person, playlist.id));
  const status = playlist.isPrivate ? 'private' : playlist.isPublished ? 'published' : 'unpublished';
  return {
    id: playlist.id,
    title: withEntities(playlist.title),
    type_id: 'playlist',
    image_url: playlist.picture && withoutScheme(playlist.picture),
    owner: toOwner(call, playlist.ownerId),
    actions: [{ type: hidden ? 'Unhide' : 'Hide' }],
    hidden,
    other_fields: { type: PLAYLIST_KIND, status, status_label: status, views: playlist.views },
  };
};
