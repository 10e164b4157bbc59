import type { UserProfile } from 'App/Mappers/UserProfile/mappers';

import { featureReducer, type ActionsOf } from '../core/featureReducer';
import { dropWidgetEntry, endWidgetRequest } from '../core/widgetEntries';
import * as Actions from './actions';

/** By `uidWidget`. */
export type MyProfileWidgetState = Record<string, { userProfile?: UserProfile; sendingRequest: boolean }>;

export const myProfileWidgetReducer = featureReducer<MyProfileWidgetState, ActionsOf<typeof Actions>>({}, (on) => {
  on(Actions.FETCH_MY_PROFILE_DATA_WIDGET_REQUEST, (state, { payload }) => {
    state[payload.uidWidget] = { ...state[payload.uidWidget], sendingRequest: true };
  });
  on(Actions.FETCH_MY_PROFILE_DATA_WIDGET_SUCCESS, (state, { payload }) => {
    if (state[payload.uidWidget]) state[payload.uidWidget] = { userProfile: payload.profile, sendingRequest: false };
  });
  on(Actions.FETCH_MY_PROFILE_DATA_WIDGET_FAILURE, endWidgetRequest);
  on(Actions.FETCH_MY_PROFILE_DATA_WIDGET_CANCEL, dropWidgetEntry);
});
