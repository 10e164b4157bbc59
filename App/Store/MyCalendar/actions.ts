import { requestAction, storeAction } from '../core/action';
import type { WidgetRequest, WithCallbacks } from '../core/widgetActions';
import * as Types from './actionTypes';

export * from './actionTypes';

export interface MyCalendarEvent {
  sessionName: string;
  courseId: string;
  sessionId?: string;
  courseTitle: string;
  courseType: string;
  eventId?: string;
  /** The device's wall clock, "YYYY/MM/DD HH:mm:ss"; so is `end`. */
  start: string;
  end: string;
  location: string;
}

interface CalendarRequest extends WidgetRequest {
  loadMore: boolean;
  /** "YYYY-MM-DD"; so is `endDate`. */
  startDate: string;
  endDate: string;
}

interface CalendarAnswer extends WidgetRequest {
  events: MyCalendarEvent[];
  count: number;
  hasMoreData: boolean;
}

export const fetchMyCalendarFromWidget = ({ callbacks, ...payload }: WithCallbacks<CalendarRequest>) =>
  requestAction(Types.FETCH_MY_CALENDAR_FROM_WIDGET_REQUEST, payload, callbacks);
export const fetchMyCalendarFromWidgetSuccess = (payload: CalendarAnswer) =>
  storeAction(Types.FETCH_MY_CALENDAR_FROM_WIDGET_SUCCESS, payload);
export const fetchMyCalendarFromWidgetFailure = ({ uidPage, uidWidget, refresh }: WidgetRequest) =>
  storeAction(Types.FETCH_MY_CALENDAR_FROM_WIDGET_FAILURE, { uidPage, uidWidget, refresh });
export const fetchMyCalendarFromWidgetCancel = (uidPage: string, uidWidget: string) =>
  storeAction(Types.FETCH_MY_CALENDAR_FROM_WIDGET_CANCEL, { uidPage, uidWidget });
