import { type ComponentType, useCallback } from 'react';
import { StyleSheet, View } from 'react-native';

import { Spinner } from 'App/Components/Feedback/Spinner';
import { useTell } from 'App/Components/Overlays/Snackbar/useTell';
import { dayjs } from 'App/I18n/dates';
import { t } from 'App/I18n/i18n';
import type { MyCalendarEvent } from 'App/Mappers/MyCalendar/records';
import { MyCalendarDisplayMode } from 'App/Mappers/Pages/widgetSettings';
import { PageComposerHeaderType, PageType, pageComposer } from 'App/Navigation/PageComposer';
import { Screen } from 'App/Navigation/Screens';
import { LayoutColumn } from 'App/Pages/Layouts/LayoutColumn';
import { myCalendarActions } from 'App/Store/MyCalendar/actions';
import { MyCalendarWidgetSelectors } from 'App/Store/MyCalendar/selectors';
import { ScreenMetrics } from 'App/Theme/Metrics';
import { WidgetType } from 'App/Utils/Constants/pages';

import { useWidgetData } from '../shared/useWidgetData';
import type { WidgetProps } from '../shared/Widget.types';
import { WidgetFrame } from '../shared/WidgetFrame';
import { WidgetState } from '../shared/WidgetState';
import { AgendaCalendar } from './AgendaCalendar';
import type { CalendarViewModel } from './CalendarView.types';
import { getDayTitle } from './days';
import { MonthlyCalendar } from './MonthlyCalendar';
import { WeeklyCalendar } from './WeeklyCalendar';

const views: Record<MyCalendarDisplayMode, ComponentType<CalendarViewModel>> = {
  month: MonthlyCalendar,
  weekly: WeeklyCalendar,
  agenda: AgendaCalendar,
};

const toFullAgenda = () =>
  pageComposer(
    { type: PageComposerHeaderType.DEFAULT_HEADER, title: t('calendar.My Calendar') },
    [
      {
        type: WidgetType.MY_CALENDAR_WIDGET_IDENTIFIER,
        props: { displayMode: MyCalendarDisplayMode.agenda },
      },
    ],
    PageType.PUSH,
  );

/** The dated events of the learner's sessions as a month, a week or an agenda. */
export const MyCalendarWidget = (props: WidgetProps<'mycalendar'>) => {
  const { navigation, widgetTitle, displayMode, canShowLoadMore } = props;
  const tell = useTell();
  const source = useWidgetData(props, {
    actions: myCalendarActions,
    select: MyCalendarWidgetSelectors.getEntry,
    query: { displayMode },
  });
  const { data } = source;

  const toPress = useCallback(
    ({ courseId, sessionId }: MyCalendarEvent) =>
      sessionId ? () => navigation.push(Screen.COURSE_SCREEN, { courseId, sessionId }) : undefined,
    [navigation],
  );
  const openEventsList = (events: readonly MyCalendarEvent[]) => {
    const [first] = events;
    if (first)
      navigation.navigate(Screen.MY_CALENDAR_EVENTS_LIST, {
        title: getDayTitle(dayjs(first.start)),
        events: [...events],
      });
    else tell(t('classroom.No events found'));
  };

  const Calendar = views[displayMode];
  return (
    <WidgetFrame title={widgetTitle}>
      <LayoutColumn hasGround={source.data !== undefined}>
        <WidgetState
          source={source}
          isEmpty={!data}
          outline={
            <View style={styles.outline}>
              <Spinner relative />
            </View>
          }
        >
          {data && (
            <Calendar
              events={data.events}
              extendedMode={!canShowLoadMore}
              toPress={toPress}
              onOpenEventsList={openEventsList}
              onOpenFullAgenda={() => navigation.push(Screen.PAGE_SCREEN, toFullAgenda())}
            />
          )}
        </WidgetState>
      </LayoutColumn>
    </WidgetFrame>
  );
};

const styles = StyleSheet.create({
  outline: { minHeight: ScreenMetrics.EMPTY_SLATE_HEIGHT, justifyContent: 'center' },
});
