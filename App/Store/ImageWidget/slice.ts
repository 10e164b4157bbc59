import { featureReducer, type ActionsOf } from '../core/featureReducer';
import { dropWidgetEntry, endWidgetRequest } from '../core/widgetEntries';
import * as Actions from './actions';

/** By `uidWidget`. */
export type ImageWidgetState = Record<string, { imageURL?: string; sendingRequest: boolean }>;

export const imageWidgetReducer = featureReducer<ImageWidgetState, ActionsOf<typeof Actions>>({}, (on) => {
  on(Actions.FETCH_IMAGE_FROM_IMAGE_WIDGET_REQUEST, (state, { payload }) => {
    state[payload.uidWidget] = { ...state[payload.uidWidget], sendingRequest: true };
  });
  on(Actions.FETCH_IMAGE_FROM_IMAGE_WIDGET_SUCCESS, (state, { payload }) => {
    if (state[payload.uidWidget]) state[payload.uidWidget] = { imageURL: payload.imageURL, sendingRequest: false };
  });
  on(Actions.FETCH_IMAGE_FROM_IMAGE_WIDGET_FAILURE, endWidgetRequest);
  on(Actions.FETCH_IMAGE_FROM_IMAGE_WIDGET_CANCEL, dropWidgetEntry);
});
