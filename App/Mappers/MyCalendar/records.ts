/** A dated meeting of a course, as a rule of one of its sessions. */
export interface MyCalendarEvent {
  sessionName: string;
  courseId: string;
  sessionId?: string | undefined;
  courseTitle: string;
  courseType: string;
  eventId?: string | undefined;
  /**
   * What the device's clocks show, "2026/12/24 18:00:00", so that a text tells the day, and two tell which is the
   * earlier. Empty when the platform's date can't be read; so is `end`.
   */
  start: string;
  end: string;
  location: string;
}

export interface MyCalendarResponse {
  events: MyCalendarEvent[];
  hasMoreData: boolean;
  count: number;
}
