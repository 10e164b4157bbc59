// What the platform answers about channels and what they hold.

import type { Figure, Flag, Id } from '../answerFields';
import type { RawAssetListItem } from '../Asset/answer';
import type { RawOwner } from '../MyCourses/answer';

export interface RawCourseItem {
  id: Id;
  /** Any word but those of assets, playlists and external content. */
  type_id?: string | null;
  title: string;
  uri?: string | null;
  image_url?: string | null;
  /** In seconds. */
  duration?: Figure;
  is_new?: Flag;
  rating?: Figure;
  owner?: RawOwner | null;
  show_waiting?: Flag;
  actions?: { type: string }[] | null;
  hidden?: Flag;
  outdated?: { already_marked: Flag } | null;
  other_fields?: {
    /** "elearning", "classroom", "webinar" or "learning_plan". */
    type?: string | null;
    status_id?: Id | null;
    status?: string | null;
    status_label?: string | null;
    expiration_date?: string | null;
    can_enter?: Flag;
    can_enter_reason?: string | null;
    assets_count?: Figure;
    courses_count?: Figure;
    level_label?: string | null;
    language_label?: string | null;
  } | null;
}

export interface RawExternalItem {
  id: Id;
  type_id: 'external-content';
  /** HTML */
  title: string;
  description?: string | null;
  link_url?: string | null;
  image_url?: string | null;
  areas_of_improvement?: { id: Id; name: string }[] | null;
  /** "2026-12-24 18:00:00", UTC. */
  created?: string | null;
}

export type RawChannelItem = RawCourseItem | RawAssetListItem | RawExternalItem;

export interface RawChannel {
  id: Id;
  name?: string | null;
  /** HTML */
  description?: string | null;
  icon?: { font: string; color: string; background: string } | null;
  sub_items?: RawChannelItem[] | null;
  /** Names a channel that the platform fills by itself. */
  predefined_uid?: string | null;
  is_enabled?: Flag;
  /** Absent where the channel can't be followed. */
  is_followed?: Flag;
  notification?: string | null;
}

interface RawPage<Item> {
  items: Item[];
  total_page_count?: Figure;
  total_count?: Figure;
}

export interface RawChannelList {
  data: RawPage<RawChannel>;
}

/** The items of one channel, or of all that match in one list. */
export interface RawChannelItemList {
  data: RawPage<RawChannelItem> & { sort?: { sort_attr?: string; sort_dir?: string }[] | null };
  extra_data?: { channel?: RawChannel | null } | null;
}
