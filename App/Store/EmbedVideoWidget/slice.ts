import { featureReducer, type ActionsOf } from '../core/featureReducer';
import { dropWidgetEntry } from '../core/widgetEntries';
import * as Actions from './actions';

/** By `uidWidget`; the size is 0 by 0 when it could not be found out. */
export type EmbedVideoWidgetState = Record<string, Partial<Actions.VideoDimensions> & { sendingRequest: boolean }>;

export const embedVideoWidgetReducer = featureReducer<EmbedVideoWidgetState, ActionsOf<typeof Actions>>({}, (on) => {
  on(Actions.FETCH_DIMENSIONS_FROM_EMBED_VIDEO_WIDGET_REQUEST, (state, { payload }) => {
    state[payload.uidWidget] = { ...state[payload.uidWidget], sendingRequest: true };
  });
  on(Actions.FETCH_DIMENSIONS_FROM_EMBED_VIDEO_WIDGET_SUCCESS, (state, { payload: { uidWidget, width, height } }) => {
    if (state[uidWidget]) state[uidWidget] = { width, height, sendingRequest: false };
  });
  on(Actions.FETCH_DIMENSIONS_FROM_EMBED_VIDEO_WIDGET_FAILURE, (state, { payload: { uidWidget } }) => {
    if (state[uidWidget]) state[uidWidget] = { width: 0, height: 0, sendingRequest: false };
  });
  on(Actions.FETCH_DIMENSIONS_FROM_EMBED_VIDEO_WIDGET_CANCEL, dropWidgetEntry);
});
