/*
 * Holds the channels on offer, the uploads under way and the assets that the platform is
 * converting. An upload enters as a card and takes its progress by key; success moves it to the
 * converting list, while failure leaves it in place with an error. Stopping takes two actions: the
 * request notes the key, and the success clears both key and card.
 */
import type { ChipData } from 'App/Mappers/Channels/chips';
import type * as Records from 'App/Mappers/Contribute/records';

import { featureReducer, type ActionsOf } from '../core/featureReducer';
import * as Actions from './actions';

export interface ContributeState {
  channelList: ChipData[];
  /** In the order in which they started. */
  uploadingAssets: Records.AssetInUploadingItem[];
  /** The keys of the contributions that the learner has asked to stop. */
  stoppedAssets: string[];
  assetsInConverting: Records.AssetInConvertingItem[];
}

const initialState: ContributeState = {
  channelList: [],
  uploadingAssets: [],
  stoppedAssets: [],
  assetsInConverting: [],
};

type ContributeAction = ActionsOf<typeof Actions>;

/**
 * Changes nothing when no card has the key, so dropping a card twice does no harm.
 */
const dropCard = (state: ContributeState, key: string) => {
  state.uploadingAssets = state.uploadingAssets.filter((card) => card.key !== key);
};

export const contributeReducer = featureReducer<ContributeState, ContributeAction>(initialState, (on) => {
  // What the screens offer to choose from

  on([Actions.FETCH_CONTRIBUTE_CHANNELS_REQUEST, Actions.FETCH_CONTRIBUTE_CHANNELS_FAILURE], (state) => {
    // Emptied on the request as well as on failure, so that channels of an earlier read don't show
    // while a new one runs.
    state.channelList = [];
  });
  on(Actions.FETCH_CONTRIBUTE_CHANNELS_SUCCESS, (state, { payload }) => {
    state.channelList = payload.channels;
  });
  on(Actions.FETCH_ASSETS_IN_CONVERTING_SUCCESS, (state, { payload }) => {
    // Replaces the list whole, including the entries that finished uploads have pushed since the
    // last read.
    state.assetsInConverting = payload.assetsInConverting;
  });

  // Contributing

  on(Actions.ADD_ASSET_TO_UPLOAD, (state, { payload }) => {
    state.uploadingAssets.push(payload.assetToUpload);
  });
  on(Actions.UPDATE_CONTRIBUTE_PROGRESS, (state, { payload }) => {
    // Progress that comes in after its card was dropped finds no match and is passed over.
    for (const card of state.uploadingAssets) if (card.key === payload.key) card.progress = payload.progress;
  });
  // The card of the upload becomes that of an asset in conversion.
  on([Actions.ADD_NEW_CONTRIBUTE_LINK_SUCCESS, Actions.ADD_NEW_CONTRIBUTE_MEDIA_SUCCESS], (state, { payload }) => {
    dropCard(state, payload.key);
    state.assetsInConverting.push(payload.assetInConverting);
  });
  on(Actions.REMOVE_CONTRIBUTION_SUCCESS, (state, { payload }) => {
    state.assetsInConverting = state.assetsInConverting.filter(({ id }) => id !== payload.id);
  });
  on([Actions.ADD_NEW_CONTRIBUTE_LINK_FAILURE, Actions.ADD_NEW_CONTRIBUTE_MEDIA_FAILURE], (state, { payload }) => {
    for (const card of state.uploadingAssets) if (card.key === payload.key) card.error = true;
  });
  on(Actions.STOP_CONTRIBUTE_UPLOAD_REQUEST, (state, { payload }) => {
    state.stoppedAssets.push(payload.key);
  });
  on(Actions.STOP_CONTRIBUTE_UPLOAD_SUCCESS, (state, { payload }) => {
    // The filter clears every copy of the key, so two requests to stop the same upload leave
    // nothing behind.
    state.stoppedAssets = state.stoppedAssets.filter((key) => key !== payload.key);
    dropCard(state, payload.key);
  });
});
