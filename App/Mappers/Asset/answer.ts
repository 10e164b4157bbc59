// What the platform answers about assets: the videos, files and links that people share.

import type { Figure, Flag, Id } from '../answerFields';
import type { RawOwner } from '../MyCourses/answer';

export interface RawAssetSource {
  url?: string | null;
  src?: string | null;
}

export interface RawRating {
  rating?: Figure;
  can_rate?: Flag;
}

export interface RawAsset {
  id: Id;
  title: string;
  /** HTML */
  description?: string | null;
  /** "2026-12-24 18:00:00", UTC. */
  date_created?: string | null;
  kind: { type: Figure };
  is_private?: Flag;
  views?: Figure;
  thumbnail?: { original?: string | null } | null;
  owner: RawOwner;
  channels: { channel_id: Id; name?: string | null }[];
  tags: { id: Id; name: string }[];
  rating: RawRating;
  actions?: { type: string }[] | null;
  player: { content: { sources: RawAssetSource[] } };
  disable_qa?: Flag;
  is_asset_downloadable?: Flag;
  filename?: string | null;
}

export interface RawAssetPlayer {
  id_asset: Id;
  content_type: Figure;
  content?: { sources?: RawAssetSource[] | null } | null;
}

/** An asset, a playlist or a course in a list. */
export interface RawAssetListItem extends RawRating {
  id: Id;
  title: string;
  /** "asset", "playlist" ... */
  type_id?: string | null;
  image_url?: string | null;
  owner?: RawOwner | null;
  is_new?: Flag;
  /** In seconds. */
  duration?: Figure;
  actions?: { type: string }[] | null;
  hidden?: Flag;
  outdated?: { already_marked: Flag } | null;
  is_asset_downloadable?: Flag;
  other_fields: {
    /** The kind of an asset. */
    type?: Figure;
    status?: string | null;
    status_label?: string | null;
    status_id?: Id | null;
    is_watched?: Flag;
    views?: Figure;
  };
}

export interface RawAssetList {
  data: { items: RawAssetListItem[] };
  /** In the list of another user's assets. */
  extra_data?: { user?: { full_name?: string | null } | null } | null;
}

export interface RawContentExclusion {
  id: Id;
  content_id: Id;
  user_id: Id;
}
