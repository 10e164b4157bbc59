import type { Timeframe } from 'App/Api/MyCalendarApi';
import { formatDateTZ } from 'App/I18n/DateHelper';
import { MyCalendarDisplayMode } from 'App/Mappers/Pages/widgetSettings';

/** The days whose events a view of the calendar can lead to. A day that a month lacks rolls over into the next one. */
export const getTimeframe = (displayMode: MyCalendarDisplayMode, now = new Date()): Timeframe => {
  const toDay = (months: number, day: number) =>
    formatDateTZ(new Date(now.getFullYear(), now.getMonth() + months, day));
  const today = now.getDate();
  return displayMode === MyCalendarDisplayMode.agenda
    ? { startDate: toDay(0, 1), endDate: toDay(13, 1) }
    : { startDate: toDay(-3, today), endDate: toDay(12, today) };
};
