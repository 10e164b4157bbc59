import type { ChipData } from 'App/Mappers/Channels/chips';
import type * as Records from 'App/Mappers/Contribute/records';

import { CLEAN_UP_REDUCERS } from '../AppConfig/actions';
import * as AssetActions from '../Asset/actions';
import { featureReducer, type ActionsOf } from '../core/featureReducer';
import * as Actions from './actions';

export const TypeOfListToRender = { SEARCH: 'search', USER_AND_CHANNEL: 'user_and_channel' } as const;

export interface ContributeState {
  /** People and channels are being searched. */
  searchSendingRequest: boolean;
  /** People and channels are being fetched without a search text. */
  userAndChannelSendingRequest: boolean;
  channelList: ChipData[];
  ogTags?: Records.OpenGraphTag | undefined;
  /** In the order in which they started. */
  uploadingAssets: Records.AssetInUploadingItem[];
  /** The keys of the contributions that the learner has asked to stop. */
  stoppedAssets: string[];
  assetsInConverting: Records.AssetInConvertingItem[];
  temporaryAsset?: Records.TemporaryAsset | undefined;
  channelsInfo: Records.ContributeChannel[];
  usersSuggested: Records.SuggestedUser[];
  typeOfListToRender: (typeof TypeOfListToRender)[keyof typeof TypeOfListToRender];
}

const atRest = {
  searchSendingRequest: false,
  userAndChannelSendingRequest: false,
};

const initialState: ContributeState = {
  ...atRest,
  channelList: [],
  uploadingAssets: [],
  stoppedAssets: [],
  assetsInConverting: [],
  channelsInfo: [],
  usersSuggested: [],
  typeOfListToRender: TypeOfListToRender.USER_AND_CHANNEL,
};

type ContributeAction = ActionsOf<typeof Actions> | ActionsOf<typeof AssetActions>;

const dropCard = (state: ContributeState, key: string) => {
  state.uploadingAssets = state.uploadingAssets.filter((card) => card.key !== key);
};

/** The card of the upload becomes that of an asset in conversion. */
const storeContribution = (
  state: ContributeState,
  { key, assetInConverting }: { key: string; assetInConverting: Records.AssetInConvertingItem },
  temporaryAsset: Records.TemporaryAsset,
) => {
  dropCard(state, key);
  state.assetsInConverting.push(assetInConverting);
  state.temporaryAsset = temporaryAsset;
};

export const contributeReducer = featureReducer<ContributeState, ContributeAction>(initialState, (on) => {
  // What the screens offer to choose from

  on([Actions.FETCH_CONTRIBUTE_CHANNELS_REQUEST, Actions.FETCH_CONTRIBUTE_CHANNELS_FAILURE], (state) => {
    state.channelList = [];
  });
  on(Actions.FETCH_CONTRIBUTE_CHANNELS_SUCCESS, (state, { payload }) => {
    state.channelList = payload.channels;
  });
  on(Actions.FETCH_ASSETS_IN_CONVERTING_SUCCESS, (state, { payload }) => {
    state.assetsInConverting = payload.assetsInConverting;
  });

  on(Actions.FETCH_CONTRIBUTE_OPENGRAPH_SUCCESS, (state, { payload }) => {
    state.ogTags = payload.ogTags;
  });
  on([Actions.RESET_CONTRIBUTE_OPENGRAPH_REQUEST, Actions.FETCH_CONTRIBUTE_OPENGRAPH_FAILURE], (state) => {
    state.ogTags = undefined;
  });

  on(Actions.FETCH_CHANNEL_AND_SUGGESTED_USERS_REQUEST, (state, { payload: { searchText } }) => {
    state.searchSendingRequest = Boolean(searchText);
    state.userAndChannelSendingRequest = !searchText;
  });
  on(Actions.FETCH_CHANNEL_AND_SUGGESTED_USERS_SUCCESS, (state, { payload: { channelsInfo, usersSuggested } }) => ({
    ...state,
    channelsInfo,
    usersSuggested,
    typeOfListToRender: state.searchSendingRequest ? TypeOfListToRender.SEARCH : TypeOfListToRender.USER_AND_CHANNEL,
    searchSendingRequest: false,
    userAndChannelSendingRequest: false,
  }));
  on(Actions.FETCH_CHANNEL_AND_SUGGESTED_USERS_FAILURE, (state) => {
    state.searchSendingRequest = false;
    state.userAndChannelSendingRequest = false;
  });
  on(Actions.RESET_CHANNEL_AND_SUGGESTED_USERS, (state) => {
    state.channelsInfo = [];
    state.usersSuggested = [];
    state.typeOfListToRender = TypeOfListToRender.USER_AND_CHANNEL;
  });

  // Contributing

  on(Actions.ADD_ASSET_TO_UPLOAD, (state, { payload }) => {
    state.uploadingAssets.push(payload.assetToUpload);
  });
  on(Actions.UPDATE_CONTRIBUTE_PROGRESS, (state, { payload }) => {
    for (const card of state.uploadingAssets) if (card.key === payload.key) card.progress = payload.progress;
  });
  on([Actions.ADD_NEW_CONTRIBUTE_LINK_REQUEST, Actions.ADD_NEW_CONTRIBUTE_MEDIA_REQUEST], (state) => {
    state.temporaryAsset = undefined;
  });
  on(Actions.ADD_NEW_CONTRIBUTE_LINK_SUCCESS, (state, { payload }) => {
    const { assetInConverting, isPrivate, isKestrune } = payload;
    storeContribution(state, payload, { type: 'link', id: assetInConverting.id, isPrivate, isKestrune });
  });
  on(Actions.ADD_NEW_CONTRIBUTE_MEDIA_SUCCESS, (state, { payload }) => {
    const { assetInConverting, isPrivate, filePath, source, isVideo } = payload;
    storeContribution(state, payload, {
      type: isVideo ? 'video' : 'image',
      id: assetInConverting.id,
      isPrivate,
      filePath,
      source,
    });
  });
  on([Actions.ADD_NEW_CONTRIBUTE_LINK_FAILURE, Actions.ADD_NEW_CONTRIBUTE_MEDIA_FAILURE], (state, { payload }) => {
    for (const card of state.uploadingAssets) if (card.key === payload.key) card.error = true;
    state.temporaryAsset = undefined;
  });
  on(Actions.STOP_CONTRIBUTE_UPLOAD_REQUEST, (state, { payload }) => {
    state.stoppedAssets.push(payload.key);
  });
  on(Actions.STOP_CONTRIBUTE_UPLOAD_SUCCESS, (state, { payload }) => {
    state.stoppedAssets = state.stoppedAssets.filter((key) => key !== payload.key);
    dropCard(state, payload.key);
  });

  // The new asset is completed, or given up.

  on(AssetActions.DELETE_ASSET_SUCCESS, (state) => {
    state.temporaryAsset = undefined;
  });

  on(CLEAN_UP_REDUCERS, (state) => ({ ...state, ...atRest }));
});
