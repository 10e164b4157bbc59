import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

import { requestAction, storeAction } from '../core/action';
import * as Types from './actionTypes';

export * from './actionTypes';

// Whom and what a text can mention. No slice keeps the lists: they reach the input through `onSuccess`.

export interface MentionableUser {
  id: string;
  uuid: string;
  firstname?: string;
  lastname?: string;
  userid: string;
  label: string;
}

export interface MentionableAsset {
  id: string;
  title: string;
  type: string;
  uri: string;
}

export interface MentionableChannel {
  key: string;
  value: string;
  description?: string;
}

/** The asset or channel limits the users to its audience. */
export const getMentionableUsers = (
  searchText: string,
  assetId?: string,
  channelId?: string,
  callbacks?: ActionCallbacks<MentionableUser[]>,
) => requestAction(Types.FETCH_MENTIONABLE_USERS_REQUEST, { assetId, channelId, searchText }, callbacks);
export const GetMentionableUsersFailure = () => storeAction(Types.FETCH_MENTIONABLE_USERS_FAILURE);
export const getMentionableAssets = (searchText: string, callbacks?: ActionCallbacks<MentionableAsset[]>) =>
  requestAction(Types.FETCH_MENTIONABLE_ASSET_REQUEST, { searchText }, callbacks);
export const GetMentionableAssetsFailure = () => storeAction(Types.FETCH_MENTIONABLE_ASSET_FAILURE);
export const getMentionableChannels = (searchText: string, callbacks?: ActionCallbacks<MentionableChannel[]>) =>
  requestAction(Types.FETCH_MENTIONABLE_CHANNELS_REQUEST, { searchText }, callbacks);
export const GetMentionableChannelsFailure = () => storeAction(Types.FETCH_MENTIONABLE_CHANNELS_FAILURE);
