// What the platform answers about assets: the videos, files and links that people share.

import type { RawOwner } from '../MyCourses/answer';

export interface RawAssetSource {
  url?: string | null;
  src?: string | null;
}

export interface RawRating {
  rating?: number | null;
  can_rate?: boolean | null;
}

export interface RawAsset {
  id: number | string;
  title: string;
  /** HTML */
  description?: string | null;
  /** "2026-12-24 18:00:00", UTC. */
  date_created?: string | null;
  kind: { type: number };
  is_private?: boolean | number | null;
  views?: number | null;
  thumbnail?: { original?: string | null } | null;
  owner: RawOwner;
  channels: { channel_id: number | string; name?: string | null }[];
  tags: { id: number | string; name: string }[];
  rating: RawRating;
  actions?: { type: string }[] | null;
  player: { content: { sources: RawAssetSource[] } };
  disable_qa?: boolean | null;
  is_asset_downloadable?: boolean | null;
  filename?: string | null;
}

export interface RawAssetPlayer {
  id_asset: number | string;
  content_type: number;
  content?: { sources?: RawAssetSource[] | null } | null;
}

/** An asset, a playlist or a course in a list. */
export interface RawAssetListItem extends RawRating {
  id: number | string;
  title: string;
  /** "asset", "playlist" ... */
  type_id?: string | null;
  image_url?: string | null;
  owner?: RawOwner | null;
  is_new?: boolean | null;
  /** In seconds. */
  duration?: number | null;
  actions?: { type: string }[] | null;
  hidden?: boolean | null;
  outdated?: { already_marked: boolean } | null;
  is_asset_downloadable?: boolean | null;
  other_fields: {
    /** The kind of an asset. */
    type?: number | string | null;
    status?: string | null;
    status_label?: string | null;
    status_id?: number | string | null;
    is_watched?: boolean | null;
    views?: number | null;
  };
}

export interface RawAssetList {
  data: { items: RawAssetListItem[] };
  /** In the list of another user's assets. */
  extra_data?: { user?: { full_name?: string | null } | null } | null;
}

export interface RawContentExclusion {
  id: number | string;
  content_id: number | string;
  user_id: number | string;
}
