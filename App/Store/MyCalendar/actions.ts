import type { MyCalendarResponse } from 'App/Mappers/MyCalendar/records';
import type { MyCalendarDisplayMode } from 'App/Mappers/Pages/widgetSettings';

import { widgetActions } from '../core/widgetActions';

export const myCalendarActions = widgetActions<{ displayMode: MyCalendarDisplayMode }, MyCalendarResponse>(
  'FETCH_MY_CALENDAR_FROM_WIDGET',
);
