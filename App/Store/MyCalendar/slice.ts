import { featureReducer, type ActionsOf } from '../core/featureReducer';
import { dropWidgetEntry, endWidgetRequest } from '../core/widgetEntries';
import * as Actions from './actions';

export interface MyCalendarEntry {
  sendingRequest: boolean;
  events?: Actions.MyCalendarEvent[];
  hasMoreData?: boolean;
  count?: number;
}

/** By `uidWidget`. */
export type MyCalendarState = Record<string, MyCalendarEntry>;

export const myCalendarReducer = featureReducer<MyCalendarState, ActionsOf<typeof Actions>>({}, (on) => {
  on(Actions.FETCH_MY_CALENDAR_FROM_WIDGET_REQUEST, (state, { payload }) => {
    state[payload.uidWidget] = { ...state[payload.uidWidget], sendingRequest: true };
  });
  on(Actions.FETCH_MY_CALENDAR_FROM_WIDGET_SUCCESS, (state, { payload: { uidWidget, events, hasMoreData, count } }) => {
    if (state[uidWidget]) state[uidWidget] = { sendingRequest: false, events, hasMoreData, count };
  });
  on(Actions.FETCH_MY_CALENDAR_FROM_WIDGET_FAILURE, endWidgetRequest);
  on(Actions.FETCH_MY_CALENDAR_FROM_WIDGET_CANCEL, dropWidgetEntry);
});
