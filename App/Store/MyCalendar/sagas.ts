import { call } from 'typed-redux-saga';

import * as MyCalendarApi from 'App/Api/MyCalendarApi';
import type { MyCalendarEvent } from 'App/Mappers/MyCalendar/records';

import { widgetTask } from '../core/widgetTask';
import { myCalendarActions } from './actions';
import { getTimeframe } from './timeframe';

const MAX_PAGES = 30;

const getMyCalendarFromWidgetSaga = widgetTask(myCalendarActions, function* ({ query }, session) {
  const timeframe = getTimeframe(query.displayMode);
  const events: MyCalendarEvent[] = [];
  for (let page = 1; ; page += 1) {
    const answer = yield* call(MyCalendarApi.getMyCalendar, session, { page, ...timeframe });
    events.push(...answer.events);
    if (!answer.hasMoreData || page === MAX_PAGES) return { ...answer, events };
  }
});

export const myCalendarTaskRows = [getMyCalendarFromWidgetSaga];
