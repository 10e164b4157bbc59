import type { UserProfile } from 'App/Mappers/UserProfile/mappers';

import { storeAction } from '../core/action';
import * as Types from './actionTypes';

export * from './actionTypes';

export const getMyProfileData = (uidPage: string, uidWidget: string) =>
  storeAction(Types.FETCH_MY_PROFILE_DATA_WIDGET_REQUEST, { uidPage, uidWidget });
export const getMyProfileDataSuccess = (uidPage: string, uidWidget: string, profile: UserProfile) =>
  storeAction(Types.FETCH_MY_PROFILE_DATA_WIDGET_SUCCESS, { uidPage, uidWidget, profile });
export const getMyProfileDataFailure = (uidPage: string, uidWidget: string) =>
  storeAction(Types.FETCH_MY_PROFILE_DATA_WIDGET_FAILURE, { uidPage, uidWidget });
export const getMyProfileDataCancel = (uidPage: string, uidWidget: string) =>
  storeAction(Types.FETCH_MY_PROFILE_DATA_WIDGET_CANCEL, { uidPage, uidWidget });
