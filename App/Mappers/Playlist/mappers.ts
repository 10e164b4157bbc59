import {
  requireRecord,
  requireRecords,
  requireText,
  toAddress,
  toDate,
  toFlag,
  toNumber,
  toText,
  toUnescapedText,
} from '../answerFields';
import { toMyAssets } from '../Asset/mappers';
import { toOwner } from '../Channels/mappers';
import type { RawAvailablePlaylists, RawPlaylistAnswer, RawPlaylistItem } from './answer';
import type { AvailablePlaylist, PlaylistContent, PlaylistDetail, PlaylistForm, PlaylistItem } from './records';

const toPlaylistContents = (raw: RawPlaylistItem): PlaylistItem => ({
  ...toMyAssets({ ...raw, rating: raw.rating?.value, other_fields: raw.other_fields ?? {} }),
  id: raw.id,
  language: toUnescapedText(raw.other_fields?.language),
});

export const toPlaylist = ({ data, items }: RawPlaylistAnswer): PlaylistDetail => {
  const raw = requireRecord(data, 'data');
  return {
    id: toText(raw.id),
    title: toUnescapedText(raw.title),
    description: toText(raw.description),
    thumbnail: toAddress(raw.thumbnail?.rectangular) ?? '',
    dateCreated: toDate(raw.date_created),
    isPrivate: toFlag(raw.is_private),
    published: toFlag(raw.published),
    views: toNumber(raw.views),
    channels: requireRecords(raw.channels, 'channels').map(({ channel_id, name }) => ({
      key: String(channel_id),
      value: toUnescapedText(name),
    })),
    tags: requireRecords(raw.tags, 'tags').map(({ id, name }) => ({ key: String(id), value: toUnescapedText(name) })),
    owner: toOwner(requireRecord(raw.owner, 'owner')),
    items: requireRecords(items, 'items').map(toPlaylistContents),
  };
};

export const toListOfPlaylist = (data: RawAvailablePlaylists | undefined): AvailablePlaylist[] =>
  requireRecords(data?.items, 'items').map(({ id, title, selected }) => ({
    id,
    title: toUnescapedText(title),
    selected: toFlag(selected),
  }));

export const toNewPlaylistId = (data: { id?: number | string } | undefined): string => requireText(data?.id, 'id');

export const toDetailsRequest = ({ title, description, isPrivate }: PlaylistForm, channels: readonly string[]) => ({
  description,
  title,
  is_private: isPrivate,
  channels,
});

export const toSortedContent = (contents: readonly PlaylistContent[]) =>
  contents.map(({ id, type }, index) => ({ id, type, position: index + 1 }));
