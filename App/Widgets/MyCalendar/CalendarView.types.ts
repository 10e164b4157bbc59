import type { MyCalendarEvent } from 'App/Mappers/MyCalendar/records';
import type { EventPress } from 'App/Pages/Calendar/DayEvents';

/** What each view of the calendar is given. */
export interface CalendarViewModel extends EventPress {
  /** The earliest first. */
  events: readonly MyCalendarEvent[];
  /** The calendar has its page to itself. */
  extendedMode: boolean;
  onOpenEventsList: (events: readonly MyCalendarEvent[]) => void;
  onOpenFullAgenda: () => void;
}
