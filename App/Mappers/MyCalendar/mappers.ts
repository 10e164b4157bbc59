import { dayjs } from 'App/I18n/dates';

import {
  requireRecord,
  requireRecords,
  toDate,
  toFlag,
  toOptionalId,
  toOptionalNumber,
  toText,
  toUnescapedText,
} from '../answerFields';
import type { RawCalendarEvent, RawCalendarEvents } from './answer';
import type { MyCalendarEvent, MyCalendarResponse } from './records';

const FORMAT = 'YYYY/MM/DD HH:mm:ss';

const toLocalDate = (text: unknown): string => {
  const date = dayjs.utc(toText(text), FORMAT, true);
  return date.isValid() ? date.local().format(FORMAT) : '';
};

const toEvent = (raw: RawCalendarEvent): MyCalendarEvent => ({
  sessionName: toUnescapedText(raw.date_name),
  courseId: toText(raw.course_id),
  sessionId: toOptionalId(raw.session_id),
  courseTitle: toUnescapedText(raw.title),
  courseType: toText(raw.course_type),
  eventId: toOptionalId(raw.date_id) ? [raw.date_id, toText(raw.date_name), toDate(raw.start)].join('-') : undefined,
  start: toLocalDate(raw.start),
  end: toLocalDate(raw.end),
  location: toUnescapedText(raw.location),
});

/** The calendar has no place for what lasts all day. */
export const toMyCalendarResponse = (data: RawCalendarEvents | undefined): MyCalendarResponse => {
  const raw = requireRecord(data, 'data');
  const items = requireRecords(raw.items, 'data.items');
  return {
    events: items.filter(({ all_day }) => !toFlag(all_day)).map(toEvent),
    // An empty page is the last one, whatever the platform says.
    hasMoreData: toFlag(raw.has_more_data) && items.length > 0,
    count: toOptionalNumber(raw.count) ?? items.length,
  };
};
