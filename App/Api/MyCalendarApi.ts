import { toMyCalendarResponse } from 'App/Mappers/MyCalendar/mappers';
import type { MyCalendarResponse } from 'App/Mappers/MyCalendar/records';

import { getHttpClient, type Session } from './HttpClient';

const PAGE_SIZE = 31;

/** Days, "2026-12-24". */
export interface Timeframe {
  startDate: string;
  endDate: string;
}

export const getMyCalendar = async (
  session: Session,
  { page, startDate, endDate }: Timeframe & { page: number },
): Promise<MyCalendarResponse> => {
  const { data } = await getHttpClient(session).get('/manage/v1/user/events', {
    params: {
      sort_attr: 'start',
      page,
      page_size: PAGE_SIZE,
      user_id: session.userId,
      start_date: startDate,
      end_date: endDate,
    },
  });
  return toMyCalendarResponse(data?.data);
};
