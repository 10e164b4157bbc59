import type { ScreenProps } from 'App/Navigation/RouteInputs';
import { Screen } from 'App/Navigation/Screens';
import { DayEvents } from 'App/Pages/Calendar/DayEvents';

import { SessionPage } from '../shared/SessionPage';

/** The events of one day of the calendar, each of which leads to its session. */
export const MyCalendarEventsListScreen = ({
  route,
  navigation,
}: ScreenProps<typeof Screen.MY_CALENDAR_EVENTS_LIST>) => (
  <SessionPage title={route.params.title} offlineBannerType="None">
    <DayEvents
      events={route.params.events}
      toPress={({ courseId, sessionId, eventId }) =>
        sessionId && eventId ? () => navigation.navigate(Screen.COURSE_SCREEN, { courseId, sessionId }) : undefined
      }
    />
  </SessionPage>
);
