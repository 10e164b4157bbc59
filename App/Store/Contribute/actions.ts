import type { OpenGraphTag } from 'App/Mappers/Contribute/records';
import type { CardType } from 'App/Utils/Constants/CardType';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

import { requestAction, storeAction } from '../core/action';
import type { WithCallbacks } from '../core/widgetActions';
import * as Types from './actionTypes';

export * from './actionTypes';

export interface ChipData {
  key: string;
  value: string;
  description?: string;
}

export type ContributeChannel = object;
export type SuggestedUser = object;

/** The card of a contribution that is on its way. */
export interface AssetInUploadingItem {
  _type: typeof CardType.ASSET_IN_UPLOADING;
  key: string;
  typeLabel: string;
  contributeRequestData: { title: string };
  /** 0 to 1. */
  progress: number;
  error?: boolean;
}

/** The card of an asset that the platform is converting. */
export interface AssetInConvertingItem {
  _type: typeof CardType.ASSET_IN_CONVERTING;
  id: string;
  title: string;
  typeLabel: string;
  thumbnailUrl?: string | undefined;
  assetType: string | number;
}

/** The asset that the running contribution has just made. */
export interface TemporaryAsset {
  type: 'link' | 'video' | 'image';
  id: string;
  isPrivate: boolean;
  isKestrune?: boolean;
  filePath?: string;
  source?: string;
}

interface Contribution {
  contributeRequest: object;
  /** Shows a text to the learner. */
  snackbarCallback: (text: string) => void;
}

interface ContributedMedia {
  key: string;
  assetInConverting: AssetInConvertingItem;
  isPrivate: boolean;
  filePath: string;
  isVideo: boolean;
  source: string;
}

interface ForwardNavigation {
  isPrivate: boolean;
  navigation: object;
  assetId: string;
  sourceScreen?: string;
  type?: string;
  filePath?: string;
  source?: string;
  isKestrune?: boolean;
  snackbarCallback?: (text: string) => void;
}

// What the screens offer to choose from

export const getChannels = (callbacks?: ActionCallbacks) =>
  requestAction(Types.FETCH_CONTRIBUTE_CHANNELS_REQUEST, {}, callbacks);
export const getChannelsSuccess = (channels: ChipData[]) =>
  storeAction(Types.FETCH_CONTRIBUTE_CHANNELS_SUCCESS, { channels });
export const getChannelsFailure = () => storeAction(Types.FETCH_CONTRIBUTE_CHANNELS_FAILURE);
export const getTags = () => storeAction(Types.FETCH_CONTRIBUTE_TAGS_REQUEST);
export const getTagsSuccess = (tags: ChipData[]) => storeAction(Types.FETCH_CONTRIBUTE_TAGS_SUCCESS, { tags });
export const getTagsFailure = () => storeAction(Types.FETCH_CONTRIBUTE_TAGS_FAILURE);
export const getChannelsAndTags = () => storeAction(Types.FETCH_CONTRIBUTE_CHANNELS_AND_TAGS_REQUEST);
export const getChannelsAndTagsSuccess = (channels: ChipData[], tags: ChipData[]) =>
  storeAction(Types.FETCH_CONTRIBUTE_CHANNELS_AND_TAGS_SUCCESS, { channels, tags });
export const getChannelsAndTagsFailure = () => storeAction(Types.FETCH_CONTRIBUTE_CHANNELS_AND_TAGS_FAILURE);
export const resetOpenGraph = () => storeAction(Types.RESET_CONTRIBUTE_OPENGRAPH_REQUEST);
export const getOpenGraph = (url: string, callbacks?: ActionCallbacks) =>
  requestAction(Types.FETCH_CONTRIBUTE_OPENGRAPH_REQUEST, { url }, callbacks);
export const getOpenGraphSuccess = (ogTags: OpenGraphTag) =>
  storeAction(Types.FETCH_CONTRIBUTE_OPENGRAPH_SUCCESS, { ogTags });
export const getOpenGraphFailure = () => storeAction(Types.FETCH_CONTRIBUTE_OPENGRAPH_FAILURE);
export const getChannelAndSuggestedUsers = ({
  callbacks,
  ...payload
}: WithCallbacks<{ assetId: string; searchText?: string }>) =>
  requestAction(Types.FETCH_CHANNEL_AND_SUGGESTED_USERS_REQUEST, payload, callbacks);
export const getChannelAndSuggestedUsersSuccess = (payload: {
  channelsInfo: ContributeChannel[];
  usersSuggested: SuggestedUser[];
}) => storeAction(Types.FETCH_CHANNEL_AND_SUGGESTED_USERS_SUCCESS, payload);
export const getChannelAndSuggestedUsersFailure = () => storeAction(Types.FETCH_CHANNEL_AND_SUGGESTED_USERS_FAILURE);
export const resetChannelAndSuggestedUsers = () => storeAction(Types.RESET_CHANNEL_AND_SUGGESTED_USERS);

// Contributing; `onSuccess` receives the id of the new asset.

export const addNewContributeLink = ({
  callbacks,
  ...payload
}: WithCallbacks<Contribution & { shareKestruneContent?: boolean }, string>) =>
  requestAction(Types.ADD_NEW_CONTRIBUTE_LINK_REQUEST, payload, callbacks);
export const addNewContributeLinkSuccess = (
  key: string,
  assetInConverting: AssetInConvertingItem,
  isPrivate: boolean,
  isKestrune: boolean,
) => storeAction(Types.ADD_NEW_CONTRIBUTE_LINK_SUCCESS, { key, assetInConverting, isPrivate, isKestrune });
export const addNewContributeLinkFailure = (key: string) => storeAction(Types.ADD_NEW_CONTRIBUTE_LINK_FAILURE, { key });
export const addNewContributeMedia = ({ callbacks, ...payload }: WithCallbacks<Contribution, string>) =>
  requestAction(Types.ADD_NEW_CONTRIBUTE_MEDIA_REQUEST, payload, callbacks);
export const addNewContributeMediaSuccess = (payload: ContributedMedia) =>
  storeAction(Types.ADD_NEW_CONTRIBUTE_MEDIA_SUCCESS, payload);
export const addNewContributeMediaFailure = (key: string) =>
  storeAction(Types.ADD_NEW_CONTRIBUTE_MEDIA_FAILURE, { key });
export const addAssetToUpload = (assetToUpload: AssetInUploadingItem) =>
  storeAction(Types.ADD_ASSET_TO_UPLOAD, { assetToUpload });
export const updateContributeProgress = (key: string, progress: number) =>
  storeAction(Types.UPDATE_CONTRIBUTE_PROGRESS, { key, progress });
export const stopContributeUpload = (key: string) => storeAction(Types.STOP_CONTRIBUTE_UPLOAD_REQUEST, { key });
export const stopContributeUploadSuccess = (key: string) => storeAction(Types.STOP_CONTRIBUTE_UPLOAD_SUCCESS, { key });
export const getAssetsInConverting = () => storeAction(Types.FETCH_ASSETS_IN_CONVERTING_REQUEST);
export const getAssetsInConvertingSuccess = (assetsInConverting: AssetInConvertingItem[]) =>
  storeAction(Types.FETCH_ASSETS_IN_CONVERTING_SUCCESS, { assetsInConverting });
export const getAssetsInConvertingFailure = () => storeAction(Types.FETCH_ASSETS_IN_CONVERTING_FAILURE);
export const resetContributeReducer = () => storeAction(Types.RESET_CONTRIBUTE_REDUCER);
/** Opens the next screen of a contribution. */
export const navigateForward = (payload: ForwardNavigation) => storeAction(Types.NAVIGATE_FORWARD, payload);
