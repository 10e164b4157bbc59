import { requestAction, storeAction } from '../core/action';
import type { WidgetReference, WidgetRequest, WithCallbacks } from '../core/widgetActions';
import * as Types from './actionTypes';

export * from './actionTypes';

export interface ChecklistFilters {
  type: string[];
  /** Only those that wait for the learner. */
  view: boolean;
  /** Only those of a course. */
  option: boolean;
  status: string[];
}

/** The mapper of checklists names the fields. */
export type MyChecklistItem = object;

interface ChecklistsAnswer extends WidgetRequest {
  loadMoreRequest: boolean;
  myChecklists: { items: MyChecklistItem[]; totalCount: number };
  currentPage: number;
}

export const getMyChecklistsFromWidget = ({
  callbacks,
  ...payload
}: WithCallbacks<WidgetRequest & { loadMoreRequest: boolean; filters: ChecklistFilters }>) =>
  requestAction(Types.FETCH_MY_CHECKLISTS_FROM_WIDGET_REQUEST, payload, callbacks);
export const getMyChecklistsFromWidgetSuccess = (payload: ChecklistsAnswer) =>
  storeAction(Types.FETCH_MY_CHECKLISTS_FROM_WIDGET_SUCCESS, payload);
export const getMyChecklistsFromWidgetFailure = ({ uidPage, uidWidget, refresh }: WidgetRequest) =>
  storeAction(Types.FETCH_MY_CHECKLISTS_FROM_WIDGET_FAILURE, { uidPage, uidWidget, refresh });
export const getMyChecklistsFromWidgetCancel = (payload: WidgetReference) =>
  storeAction(Types.FETCH_MY_CHECKLISTS_FROM_WIDGET_CANCEL, payload);
