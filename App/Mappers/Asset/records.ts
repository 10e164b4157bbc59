import type { GlyphName } from 'App/Theme/Icons';
import type { CardType } from 'App/Utils/Constants/CardType';

import type { CommentItem } from '../Comments/records';

const kindWords = {
  1: 'video',
  2: 'document',
  3: 'excel',
  4: 'ppt',
  5: 'pdf',
  6: 'text',
  7: 'images',
  8: 'question',
  9: 'answer',
  10: 'other',
  11: 'other',
  12: 'audio',
  13: 'archive',
  15: 'link',
  16: 'googledrive',
  17: 'googledrive',
  18: 'googledrive',
  20: 'youtube',
  21: 'vimeo',
  22: 'wistia',
  23: 'vellum',
} as const;

export type AssetKindWord = (typeof kindWords)[keyof typeof kindWords];

/** The word for the number of an asset's kind. */
export const assetType: Readonly<Record<number, AssetKindWord | undefined>> = kindWords;

export interface AssetLabel {
  key: string;
  value: string;
}

export interface AssetDetail {
  _type: typeof CardType.ASSET;
  id: string;
  title: string;
  /** HTML */
  description: string;
  /** In the device's time zone; empty without a date. */
  dateCreated: string;
  /** The kind; see `assetType`. */
  type: number;
  isPrivate: boolean;
  viewsCounter: number;
  thumbnail?: string;
  owner: { id: string | number; name: string; avatar: string };
  channels: AssetLabel[];
  tags: AssetLabel[];
  /** Absent where the platform shows no stars. */
  rating?: number;
  canBeRated: boolean;
  actions: { type: string }[];
  /** What is played online. */
  contents: { uri: string }[];
  enableQuestionsAnswersComments: boolean;
  isAssetDownloadable: boolean;
  fileName: string;
  /** Of a downloaded asset: its file, and whether the learner has opened it. */
  localPath?: string;
  status?: 'new' | 'done';
}

export type AssetPlayerSource =
  | { type: 'video'; videoType: 'custom' | 'youtube' | 'wistia'; videoSrc: string }
  | { type: 'video'; videoType: 'vimeo'; videoSrc: string; baseUrl: string }
  | { type: 'slides'; imagesSrc: string[] }
  | { type: 'image'; imageSrc: string }
  | { type: 'link'; link: string }
  | {
      type:
        | 'document'
        | 'excel'
        | 'ppt'
        | 'question'
        | 'answer'
        | 'other'
        | 'audio'
        | 'archive'
        | 'google_player_html'
        | 'google_player_preview';
      url: string;
    };

export type AssetPlayerInfo = AssetPlayerSource & { id: string };

export interface RelatedItem {
  id: string;
  title: string;
  ownerName: string;
  imageUrl?: string;
  /** "asset", or the kind of a course. */
  type: string;
  typeLabel: string;
  contentType: string;
  rating?: number;
}

export interface AssetRating {
  value: number;
  canRate: boolean;
}

/** An entry of somebody's own channel. */
export interface MyAssetItem {
  _type: typeof CardType.MY_ASSET;
  id: string;
  title: string;
  /** "asset", "playlist", or the kind of a course. */
  type: string;
  rating: AssetRating;
  isNew: boolean;
  isPrivate: boolean;
  imageUrl?: string;
  typeAsset: string;
  typeLabel: string;
  typeIcon: GlyphName;
  isWatched: boolean;
  statusId: string;
  owner?: string;
  ownerId?: string;
  /** In seconds. */
  duration: number;
  /** What the learner may do with it: "Hide", "Unhide", "MarkAsOutdated", "AddToPlaylist". */
  actions: string[];
  hidden: boolean;
  outdated: boolean;
  isAssetDownloadable: boolean;
  viewsCounter: number;
}

export interface UserAssetList {
  userFullname: string;
  assets: MyAssetItem[];
}

export interface AssetCommentsData {
  count: number;
  items: CommentItem[];
}

/** The new asset as the screens of a contribution complete it. */
export interface AssetUpdate {
  id: string;
  isPrivate: boolean;
  skillCodes?: string[];
  channels?: string[];
  users?: string[];
}

/** Curated content that the learner does not want to be offered. */
export interface UninterestingContent {
  assetId: string;
  title: string;
  description: string;
  linkUrl: string;
  skill: string;
}

/** Its id undoes the exclusion. */
export interface ContentExclusion {
  id: string;
  contentId: string;
  userId: string;
}
