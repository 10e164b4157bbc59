import { requestAction, storeAction } from '../core/action';
import type { WidgetReference, WithCallbacks } from '../core/widgetActions';
import * as Types from './actionTypes';

export * from './actionTypes';

/** Asks for the address of the uploaded background picture. */
export const getImage = ({
  callbacks,
  ...payload
}: WithCallbacks<WidgetReference & { filename: string; mime: string }, string>) =>
  requestAction(Types.FETCH_IMAGE_FROM_CONTENT_BOX_WIDGET_REQUEST, payload, callbacks);
export const getImageSuccess = (uidPage: string, uidWidget: string, imageURL: string) =>
  storeAction(Types.FETCH_IMAGE_FROM_CONTENT_BOX_WIDGET_SUCCESS, { uidPage, uidWidget, imageURL });
export const getImageFailure = (uidPage: string, uidWidget: string) =>
  storeAction(Types.FETCH_IMAGE_FROM_CONTENT_BOX_WIDGET_FAILURE, { uidPage, uidWidget });
export const getImageCancel = (uidPage: string, uidWidget: string) =>
  storeAction(Types.FETCH_IMAGE_FROM_CONTENT_BOX_WIDGET_CANCEL, { uidPage, uidWidget });
