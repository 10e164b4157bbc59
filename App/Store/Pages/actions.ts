import type { EventBusPayload } from 'App/Navigation/EventBus';
import type { WidgetDescriptor } from 'App/Navigation/WidgetInputs';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

import { requestAction, storeAction } from '../core/action';
import type { WidgetRequest } from '../core/widgetActions';
import * as Types from './actionTypes';

export * from './actionTypes';

export interface LoadedPage {
  data: WidgetDescriptor[];
  pageSettings: { title: string; enableContribute: boolean; enableAskTheExpert: boolean; isFullScreenWebView: boolean };
}

export const addPage = (uidPage: string) => storeAction(Types.ADD_PAGE, { uidPage });
export const removePage = (uidPage: string) => storeAction(Types.REMOVE_PAGE, { uidPage });
export const resetPagesCounter = () => storeAction(Types.RESET_PAGES_COUNTER);

export const loadSinglePageInfo = (pageId: string, callbacks?: ActionCallbacks<LoadedPage>) =>
  requestAction(Types.LOAD_SINGLE_PAGE_INFO_REQUEST, { pageId }, callbacks);
export const loadSinglePageInfoSuccess = () => storeAction(Types.LOAD_SINGLE_PAGE_INFO_SUCCESS);
export const loadSinglePageInfoFailure = () => storeAction(Types.LOAD_SINGLE_PAGE_INFO_FAILURE);

export const emitDataToPage = (uidPage: string, emitPayload: EventBusPayload) =>
  storeAction(Types.EMIT_DATA_TO_PAGE_REQUEST, { uidPage, emitPayload });
export const emitDataToPageSuccess = () => storeAction(Types.EMIT_DATA_TO_PAGE_SUCCESS);
export const emitDataToPageFailure = () => storeAction(Types.EMIT_DATA_TO_PAGE_FAILURE);

export const getDemoData = (uidPage: string, uidWidget: string, loadMoreRequest: boolean, refresh: boolean) =>
  storeAction(Types.FETCH_DEMO_DATA_REQUEST, { uidPage, uidWidget, loadMoreRequest, refresh });
export const getDemoDataSuccess = (uidPage: string, uidWidget: string, refresh: WidgetRequest['refresh']) =>
  storeAction(Types.FETCH_DEMO_DATA_SUCCESS, { uidPage, uidWidget, refresh });
export const getDemoDataFailure = (uidPage: string, refresh: WidgetRequest['refresh']) =>
  storeAction(Types.FETCH_DEMO_DATA_FAILURE, { uidPage, refresh });
