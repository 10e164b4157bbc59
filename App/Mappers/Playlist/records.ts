import type { MyAssetItem } from '../Asset/records';
import type { Owner } from '../Channels/mappers';

/** A channel or a tag. */
export interface Choice {
  key: string;
  value: string;
}

/** An asset and a course may have the same id: only both fields together name a content. */
export interface PlaylistContent {
  /** It goes back to the platform in the form in which it came. */
  id: string | number;
  /** "asset", "playlist", or the kind of a course. */
  type: string;
}

export interface PlaylistItem extends PlaylistContent, Omit<MyAssetItem, '_type' | keyof PlaylistContent> {
  language: string;
}

/** What the owner of a playlist writes about it. */
export interface PlaylistForm {
  title: string;
  /** HTML */
  description: string;
  isPrivate: boolean;
}

export interface PlaylistDetail extends PlaylistForm {
  id: string;
  thumbnail: string;
  /** UTC; empty when unknown. */
  dateCreated: string;
  published: boolean;
  views: number;
  channels: Choice[];
  tags: Choice[];
  owner: Owner;
  items: PlaylistItem[];
}

/** A playlist that the learner can add a content to. */
export interface AvailablePlaylist {
  id: string | number;
  title: string;
  /** It holds that content already. */
  selected: boolean;
}
