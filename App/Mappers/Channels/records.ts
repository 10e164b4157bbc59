import type { GlyphName } from 'App/Theme/Icons';
import type { CardType } from 'App/Utils/Constants/CardType';

import type { MyAssetItem } from '../Asset/records';
import type { CourseAndLP } from '../MyCourses/records';
import type { ChannelNotification } from '../Session/records';

/** Whether the learner follows a channel; "undefined" where it can't be followed. */
export type FollowedStatus = 'followed' | 'unfollowed' | 'undefined';

/** A curated article of another site. */
export interface ExternalContentItem {
  _type: typeof CardType.EXTERNAL_CONTENT;
  id: string;
  type: string;
  /** Written by strangers: it may have any scheme. */
  uri: string;
  imageUrl: string;
  title: string;
  /** HTML */
  description: string;
  typeLabel: string;
  typeIcon: GlyphName;
  areasOfImprovement: { areaOfImprovementId: string; areaOfImprovementName: string }[];
  created: string;
}

export type ChannelItem = CourseAndLP | MyAssetItem | ExternalContentItem;

export interface Channel {
  /** Empty, as the name is, where items of many channels come as one list. */
  id: string;
  name: string;
  description: string;
  icon?: { font: string; color: string; background: string } | undefined;
  subItems: ChannelItem[];
  /** It holds what is curated for the learner's skills. */
  isSkillChannel: boolean;
  followedStatus: FollowedStatus;
  notification: ChannelNotification;
}

export interface ChannelPage {
  totalPageCount: number;
  totalCount: number;
  items: Channel[];
}
