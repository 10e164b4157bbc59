import type { MyCalendarDisplayMode } from 'App/Mappers/Pages/widgetSettings';
import { Screen } from 'App/Navigation/Screens';
import type { WidgetDescriptor } from 'App/Navigation/WidgetInputs';

import { visit } from '../visits/visit';

const showAs = (displayMode: MyCalendarDisplayMode): WidgetDescriptor => ({
  type: 'mycalendar',
  props: { displayMode },
});

const cupping = {
  sessionName: 'Midnight cupping',
  courseId: '30',
  sessionId: '301',
  courseTitle: 'Cupping for beginners',
  courseType: 'classroom',
  start: '2026/12/24 18:00:00',
  end: '2026/12/24 19:00:00',
  location: 'Sala Arabica',
};

visit([
  { menu: 'Calendar', steps: ['Next', 'Previous', 'Today', 'The last roast of the day'], see: 'This week’s night' },
  {
    route: { name: Screen.MY_CALENDAR_EVENTS_LIST, params: { title: 'Today', events: [cupping] } },
    see: /Sala Arabica/,
  },
  { widget: showAs('weekly'), steps: ['Next', 'Today'], see: 'The last roast of the day' },
  { widget: showAs('agenda'), see: /events? on this date/ },
  { menu: 'Your first weeks', steps: ['Show all events'], see: 'My calendar' },
]);
