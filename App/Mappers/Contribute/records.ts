import type { CardType } from 'App/Utils/Constants/CardType';

/** The preview of a link. */
export interface OpenGraphTag {
  title: string;
  description: string;
  image?: string;
}

export type ContributionType = 'link' | 'image' | 'video';
export type MediaSource = 'camera' | 'gallery';

/** What the learner says about any contribution. */
export interface ContributeDetails {
  title: string;
  description: string;
  isPrivate: boolean;
}

export interface ContributeLinkRequest extends ContributeDetails {
  url: string;
  /** Empty for a link without a picture. */
  thumbnailUrl: string;
}

export interface ContributeMediaRequest extends ContributeDetails {
  fileName: string;
  filePath: string;
  mimeType: string;
  source: MediaSource;
}

/** With the address at which the storage keeps the file. */
export type UploadedMediaRequest = ContributeMediaRequest & { url: string };

export interface ContributeResponse {
  id: string;
  title: string;
}

/** The card of a contribution that is on its way. */
export interface AssetInUploadingItem {
  _type: typeof CardType.ASSET_IN_UPLOADING;
  key: string;
  typeAsset: 'link' | 'media';
  typeLabel: string;
  /** 0 to 1. */
  progress: number;
  error: boolean;
  contributeRequestData: ContributeDetails;
}

/** The card of an asset that the platform is converting. */
export interface AssetInConvertingItem {
  _type: typeof CardType.ASSET_IN_CONVERTING;
  id: string;
  title: string;
  thumbnailUrl?: string | undefined;
  assetType: string;
  typeLabel: string;
}

/** The asset that the running contribution has just made. */
export interface TemporaryAsset {
  type: ContributionType;
  id: string;
  isPrivate: boolean;
  isKestrune?: boolean;
  filePath?: string;
  source?: MediaSource;
}

export interface ContributeChannel {
  type: 'CHANNEL';
  id: string;
  name: string;
  usersCount: number;
}

export interface SuggestedUser {
  type: 'USER';
  id: string;
  firstName: string;
  lastName: string;
  avatar?: string | undefined;
  username: string;
}
