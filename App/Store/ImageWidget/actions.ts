import { requestAction, storeAction } from '../core/action';
import type { WidgetRequest, WithCallbacks } from '../core/widgetActions';
import * as Types from './actionTypes';

export * from './actionTypes';

/** Asks for the address of an uploaded picture. */
export const getImage = ({
  callbacks,
  ...payload
}: WithCallbacks<WidgetRequest & { filename: string; mime: string }, string>) =>
  requestAction(Types.FETCH_IMAGE_FROM_IMAGE_WIDGET_REQUEST, payload, callbacks);
export const getImageSuccess = (uidPage: string, uidWidget: string, imageURL: string, refresh?: boolean) =>
  storeAction(Types.FETCH_IMAGE_FROM_IMAGE_WIDGET_SUCCESS, { uidPage, uidWidget, imageURL, refresh });
export const getImageFailure = (uidPage: string, uidWidget: string, refresh?: boolean) =>
  storeAction(Types.FETCH_IMAGE_FROM_IMAGE_WIDGET_FAILURE, { uidPage, uidWidget, refresh });
export const getImageCancel = (uidPage: string, uidWidget: string) =>
  storeAction(Types.FETCH_IMAGE_FROM_IMAGE_WIDGET_CANCEL, { uidPage, uidWidget });
