import type { MyCalendarDisplayMode } from 'App/Mappers/Pages/widgetSettings';
import type { WidgetDescriptor } from 'App/Navigation/WidgetInputs';

import { visit } from '../visit';

const showAs = (displayMode: MyCalendarDisplayMode): WidgetDescriptor => ({
  type: 'mycalendar',
  props: { displayMode, showSearch: false, showFilters: false },
});

visit([
  { menu: 'Calendar', steps: ['Next', 'Previous', 'Today', 'The last roast of the day'], see: 'This week’s night' },
  { widget: showAs('weekly'), steps: ['Next', 'Today'], see: 'The last roast of the day' },
  { widget: showAs('agenda'), see: /events? on this date/ },
  { menu: 'Your first weeks', steps: ['Show all events'], see: 'My calendar' },
]);
