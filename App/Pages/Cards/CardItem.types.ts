import type { CardType } from 'App/Utils/Constants/CardType';

// The fields that cards and rows read of each kind of item. The records that the mappers make hold more.

/** A date text of the platform; one without an offset is read in the device's time zone. */
type DateText = string | null | undefined;

/** A course or learning plan of the learner or of a channel. */
export interface CourseAndLPCardItem {
  _type: typeof CardType.COURSE_AND_LP;
  id: string;
  title: string;
  /** "elearning", "classroom", "webinar" or "learning_plan"; channels hold playlists too. */
  type: string;
  typeIcon: string;
  imageUrl?: string | undefined;
  /** Words of the enrolment's state, in any letter case. */
  status?: string | undefined;
  statusId?: string | undefined;
  isNew: boolean;
  canEnter: boolean;
  /** The enrolment waits for approval. */
  showWaiting?: boolean | undefined;
  /** The platform's text on why the item can't be entered. */
  reason?: string | null | undefined;
  courseEndDate?: DateText;
  enrollEndDate?: DateText;
  courseBeginDate?: DateText;
  enrollBeginDate?: DateText;
  coursesCount?: number | undefined;
  language?: string | undefined;
  rating?: string | number | undefined;
  hidden?: boolean | undefined;
  owner?: { id: string | number } | undefined;
  /** What the learner may do with it: "Hide", "Unhide", "MarkAsOutdated", "AddToPlaylist". */
  actions: readonly string[];
}

/** A curated article of another site. */
export interface ExternalContentCardItem {
  _type: typeof CardType.EXTERNAL_CONTENT;
  id: string;
  title: string;
  type: string;
  typeIcon: string;
  typeLabel: string;
  imageUrl?: string | undefined;
  uri?: string | undefined;
  /** UTC, as "YYYY-MM-DD HH:mm:ss". */
  created?: DateText;
  otherFields?: { type?: string | undefined } | undefined;
  owner?: { id: string | number } | undefined;
  isAssetDownloadable?: boolean | undefined;
}

/** An asset or playlist of a channel, or of the learner. */
export interface MyAssetCardItem {
  _type: typeof CardType.MY_ASSET;
  id: string;
  title: string;
  /** "asset", "playlist", or the word of a course that stands among them. */
  type: string;
  typeIcon: string;
  typeLabel: string;
  /** The platform's kind of asset, such as "5" for a PDF. */
  typeAsset?: string | undefined;
  imageUrl?: string | undefined;
  /** The owner's name. */
  owner?: string | undefined;
  ownerId?: string | number | undefined;
  rating?: { value: number } | undefined;
  viewsCounter?: number | undefined;
  isWatched?: boolean | string | undefined;
  isPrivate?: boolean | undefined;
  statusId?: string | undefined;
  hidden?: boolean | undefined;
  isAssetDownloadable?: boolean | undefined;
  actions: readonly string[];
}

/** An asset in full, or its copy on the device. */
export interface AssetCardItem {
  _type: typeof CardType.ASSET;
  id: string;
  title: string;
  owner?: { id: string | number; name?: string | undefined } | undefined;
  rating?: number | undefined;
  viewsCounter?: number | undefined;
  isAssetDownloadable?: boolean | undefined;
}

/** A contribution that is on its way to the platform. */
export interface AssetInUploadingCardItem {
  _type: typeof CardType.ASSET_IN_UPLOADING;
  key: string;
  typeLabel: string;
  contributeRequestData: { title: string };
  /** From 0 to 1. */
  progress: number;
  /** It has failed, and stays until the learner removes it. */
  error?: boolean | undefined;
}

/** A contribution that the platform is still making ready. */
export interface AssetInConvertingCardItem {
  _type: typeof CardType.ASSET_IN_CONVERTING;
  id: string;
  title: string;
  typeLabel: string;
  thumbnailUrl?: string | undefined;
  assetType: string | number;
}

export interface CatalogCardItem {
  _type: typeof CardType.CATALOG_ITEM;
  itemId: string;
  itemName: string;
  itemType: string;
  /** "elearning", "classroom", "webinar", "learning_plan" and others. */
  courseType: string;
  itemThumbnail?: string | undefined;
  isNew?: boolean | undefined;
  accessStatus?: string | undefined;
  itemRating?: number | undefined;
  itemPrice?: number | undefined;
  /** Only on offers of partners. */
  affiliatePrice?: number | string | undefined;
  /** In per cent. */
  discount?: number | undefined;
  isUserEnrolled?: boolean | undefined;
  isUserSubscribed?: boolean | undefined;
}

/** A course on the device. */
export interface CourseCardItem {
  _type: typeof CardType.COURSE;
  courseId: string;
  name: string;
  type: string;
  language?: string | undefined;
  currentRating?: number | undefined;
}

export type ContributionCardItem = AssetInUploadingCardItem | AssetInConvertingCardItem;
export type InformalCardItem = AssetCardItem | MyAssetCardItem | ContributionCardItem;
export type CardItem =
  | CourseAndLPCardItem
  | ExternalContentCardItem
  | InformalCardItem
  | CatalogCardItem
  | CourseCardItem;
