import type { WidgetDescriptor } from 'App/Navigation/WidgetInputs';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

import { requestAction, storeAction } from '../core/action';
import * as Types from './actionTypes';

export * from './actionTypes';

export interface LoadedPage {
  data: WidgetDescriptor[];
  pageSettings: { title: string; enableContribute: boolean; enableAskTheExpert: boolean; isFullScreenWebView: boolean };
}

export const addPage = (uidPage: string) => storeAction(Types.ADD_PAGE, { uidPage });
export const removePage = (uidPage: string) => storeAction(Types.REMOVE_PAGE, { uidPage });

export const loadSinglePageInfo = (pageId: string, callbacks?: ActionCallbacks<LoadedPage>) =>
  requestAction(Types.LOAD_SINGLE_PAGE_INFO_REQUEST, { pageId }, callbacks);
