import type { ChipData } from 'App/Mappers/Channels/chips';
import type {
  AssetInConvertingItem,
  AssetInUploadingItem,
  ContributeLinkRequest,
  ContributeMediaRequest,
  TemporaryAsset,
} from 'App/Mappers/Contribute/records';
import type { RouteName, ScreenNavigation } from 'App/Navigation/RouteInputs';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

import { requestAction, storeAction } from '../core/action';
import type { WithCallbacks } from '../core/widgetActions';
import * as Types from './actionTypes';

export * from './actionTypes';

interface Contribution<Request> {
  /** Names the card. The caller makes it, and so can stop the contribution at any time or try it again in its place. */
  key: string;
  contributeRequest: Request;
}

export interface ForwardNavigation {
  asset: TemporaryAsset;
  navigation: Pick<ScreenNavigation, 'navigate' | 'popToTop' | 'reset'>;
  sourceScreen: RouteName;
  /** Shows a text to the learner. */
  snackbarCallback: (text: string) => void;
}

// What the screens offer to choose from

export const getChannels = (callbacks?: ActionCallbacks) =>
  requestAction(Types.FETCH_CONTRIBUTE_CHANNELS_REQUEST, {}, callbacks);
export const getChannelsSuccess = (channels: ChipData[]) =>
  storeAction(Types.FETCH_CONTRIBUTE_CHANNELS_SUCCESS, { channels });
export const getChannelsFailure = () => storeAction(Types.FETCH_CONTRIBUTE_CHANNELS_FAILURE);

// Contributing; `onSuccess` receives the id of the new asset.

export const addNewContributeLink = ({
  callbacks,
  ...payload
}: WithCallbacks<Contribution<ContributeLinkRequest>, string>) =>
  requestAction(Types.ADD_NEW_CONTRIBUTE_LINK_REQUEST, payload, callbacks);
export const addNewContributeLinkSuccess = (key: string, assetInConverting: AssetInConvertingItem) =>
  storeAction(Types.ADD_NEW_CONTRIBUTE_LINK_SUCCESS, { key, assetInConverting });
export const addNewContributeLinkFailure = (key: string) => storeAction(Types.ADD_NEW_CONTRIBUTE_LINK_FAILURE, { key });
export const addNewContributeMedia = ({
  callbacks,
  ...payload
}: WithCallbacks<Contribution<ContributeMediaRequest>, string>) =>
  requestAction(Types.ADD_NEW_CONTRIBUTE_MEDIA_REQUEST, payload, callbacks);
export const addNewContributeMediaSuccess = (key: string, assetInConverting: AssetInConvertingItem) =>
  storeAction(Types.ADD_NEW_CONTRIBUTE_MEDIA_SUCCESS, { key, assetInConverting });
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
/** The learner goes back from a later step, and gives up the asset that the first one has made. */
export const removeContribution = (payload: { id: string }, callbacks?: ActionCallbacks) =>
  requestAction(Types.REMOVE_CONTRIBUTION_REQUEST, payload, callbacks);
export const removeContributionSuccess = (id: string) => storeAction(Types.REMOVE_CONTRIBUTION_SUCCESS, { id });
/** Opens the next screen of a contribution. */
export const navigateForward = (payload: ForwardNavigation) => storeAction(Types.NAVIGATE_FORWARD, payload);
