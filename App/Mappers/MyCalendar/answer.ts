import type { Figure, Flag, Id } from '../answerFields';

export interface RawCalendarEvent {
  all_day?: Flag;
  date_id?: Id;
  date_name?: string | null;
  /** UTC, "2026/12/24 18:00:00"; so is `end`. */
  start?: string | null;
  end?: string | null;
  location?: string | null;
  course_id?: Id;
  course_type?: string | null;
  /** The course's. */
  title?: string | null;
  session_id?: Id;
}

export interface RawCalendarEvents {
  items?: RawCalendarEvent[];
  has_more_data?: Flag;
  count?: Figure;
}
