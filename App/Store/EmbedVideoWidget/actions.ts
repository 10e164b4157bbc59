import { requestAction, storeAction } from '../core/action';
import type { WidgetReference, WithCallbacks } from '../core/widgetActions';
import * as Types from './actionTypes';

export * from './actionTypes';

export interface VideoDimensions {
  width: number;
  height: number;
}

export const getDimensions = ({
  callbacks,
  ...payload
}: WithCallbacks<WidgetReference & { videoType: string; idVideo: string }, VideoDimensions>) =>
  requestAction(Types.FETCH_DIMENSIONS_FROM_EMBED_VIDEO_WIDGET_REQUEST, payload, callbacks);
export const getDimensionsSuccess = (payload: WidgetReference & VideoDimensions & { idVideo: string }) =>
  storeAction(Types.FETCH_DIMENSIONS_FROM_EMBED_VIDEO_WIDGET_SUCCESS, payload);
export const getDimensionsFailure = (uidPage: string, uidWidget: string, idVideo: string) =>
  storeAction(Types.FETCH_DIMENSIONS_FROM_EMBED_VIDEO_WIDGET_FAILURE, { uidPage, uidWidget, idVideo });
export const getDimensionsCancel = (uidPage: string, uidWidget: string, idVideo: string) =>
  storeAction(Types.FETCH_DIMENSIONS_FROM_EMBED_VIDEO_WIDGET_CANCEL, { uidPage, uidWidget, idVideo });
