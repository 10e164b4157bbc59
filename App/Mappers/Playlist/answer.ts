import type { Figure, Flag, Id } from '../answerFields';
import type { RawAssetListItem } from '../Asset/answer';
import type { RawOwner } from '../MyCourses/answer';

export interface RawPlaylist {
  id: Id;
  title: string;
  /** HTML */
  description?: string | null;
  thumbnail?: { rectangular?: string | null } | null;
  /** "2026-12-24 18:00:00", UTC. */
  date_created?: string | null;
  is_private?: Flag;
  published?: Flag;
  views?: Figure;
  channels: { channel_id: Id; name?: string | null }[];
  tags: { id: Id; name?: string | null }[];
  owner: RawOwner;
}

/** As in every list of the platform, but with a record for its rating. */
export interface RawPlaylistItem extends Omit<RawAssetListItem, 'rating' | 'other_fields'> {
  rating?: { value?: Figure } | null;
  other_fields?: (RawAssetListItem['other_fields'] & { language?: string | null }) | null;
}

export interface RawPlaylistAnswer {
  data: RawPlaylist;
  items: RawPlaylistItem[];
}

export interface RawAvailablePlaylists {
  items: { id: Id; title: string; selected?: Flag }[];
}
