import { featureReducer, type ActionsOf } from '../core/featureReducer';
import { dropWidgetEntry, endWidgetRequest } from '../core/widgetEntries';
import * as Actions from './actions';

/** By `uidWidget`; the address is empty until it is known. */
export type CustomContentBoxState = Record<string, { backgroundImageURL: string; sendingRequest: boolean }>;

export const customContentBoxWidgetReducer = featureReducer<CustomContentBoxState, ActionsOf<typeof Actions>>(
  {},
  (on) => {
    on(Actions.FETCH_IMAGE_FROM_CONTENT_BOX_WIDGET_REQUEST, (state, { payload }) => {
      state[payload.uidWidget] = { ...(state[payload.uidWidget] ?? { backgroundImageURL: '' }), sendingRequest: true };
    });
    on(Actions.FETCH_IMAGE_FROM_CONTENT_BOX_WIDGET_SUCCESS, (state, { payload }) => {
      if (state[payload.uidWidget])
        state[payload.uidWidget] = { backgroundImageURL: payload.imageURL, sendingRequest: false };
    });
    on(Actions.FETCH_IMAGE_FROM_CONTENT_BOX_WIDGET_FAILURE, endWidgetRequest);
    on(Actions.FETCH_IMAGE_FROM_CONTENT_BOX_WIDGET_CANCEL, dropWidgetEntry);
  },
);
