import { useMemo, useRef, useState } from 'react';
import { type LayoutChangeEvent, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { announce } from 'App/Components/Accessibility/announce';
import { useNow } from 'App/Components/hooks/useNow';
import { useSteady } from 'App/Components/hooks/useSteady';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { dayjs } from 'App/I18n/dates';
import { scrollToDistance } from 'App/Pages/Layouts/stripScroll';
import { useLayoutParams } from 'App/Pages/Layouts/useLayoutParams';
import { none } from 'App/Store/core/none';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Borders, Radius, Spacing } from 'App/Theme/Metrics';

import { CalendarDay, DAY_WIDTH } from './CalendarDay';
import { CalendarHeader } from './CalendarHeader';
import type { CalendarViewModel } from './CalendarView.types';
import { placeChips } from './chips';
import { getDayLabel, getDayNumber, getMonthTitle, getWeek, groupByDay, toDayKey } from './days';
import { getTimelineLayout, getTimelineLength, Timeline } from './Timeline';

const INITIALS = [...'MTWTFSS'];
/** What stands above and below the hours on a page of their own. */
const AROUND_HOURS = 300;
const LEAST_HOURS = 240;
/** Where the timeline of a free day begins. */
const START_OF_WORK = 9;

const getWeekTitle = (day: string): string => {
  const week = getWeek(dayjs(day)).map(getDayNumber);
  return `${week[0]} - ${week[6]} ${getMonthTitle(dayjs(day))}`;
};

/** A week, and the hours of its chosen day. */
export const WeeklyCalendar = ({ events, extendedMode, toPress }: CalendarViewModel) => {
  const now = useNow();
  const today = toDayKey(now);
  const [chosenDay, setChosenDay] = useState(today);
  const days = useMemo(() => groupByDay(events), [events]);
  const chips = useMemo(() => placeChips(days.get(chosenDay) ?? none), [days, chosenDay]);
  const { widgetWidth } = useLayoutParams();
  const { height: windowHeight } = useWindowDimensions();
  const layout = useMemo(() => getTimelineLayout(!extendedMode, widgetWidth), [extendedMode, widgetWidth]);

  const scroller = useRef<ScrollView>(null);
  const width = useRef(0);
  const scrollToEvents = (day: string, animated: boolean) => {
    const first = days.get(day)?.find(({ eventId }) => eventId);
    const hour = first ? Number(first.start.slice(11, 13)) : START_OF_WORK;
    if (!layout.isHorizontal) {
      scroller.current?.scrollTo({ y: hour * layout.hour, animated });
      return;
    }
    const sizes = {
      contentSize: { width: getTimelineLength(layout, chips), height: 0 },
      layoutMeasurement: { width: width.current, height: 0 },
    };
    if (scroller.current) scrollToDistance(scroller.current, hour * layout.hour, sizes, animated);
  };
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const isFirst = width.current === 0;
    width.current = nativeEvent.layout.width;
    if (isFirst) scrollToEvents(chosenDay, false);
  };

  const turn = (weeks: number) => {
    const next = toDayKey(dayjs(chosenDay).add(weeks, 'week'));
    setChosenDay(next);
    announce(getWeekTitle(next));
  };
  const press = useSteady((day: string) => {
    setChosenDay(day);
    scrollToEvents(day, true);
  });

  const line = { borderColor: ColorsHelper.get('color_border_neutral') };
  const label = getDayLabel(dayjs(chosenDay));
  return (
    <View style={styles.calendar}>
      <CalendarHeader title={getWeekTitle(chosenDay)} onTurn={turn} onPressToday={() => setChosenDay(today)} />
      <View aria-hidden style={styles.week}>
        {INITIALS.map((initial, place) => (
          // oxlint-disable-next-line react/no-array-index-key -- two days begin with the same letter
          <TypographyText key={place} typography="subtitle" color="secondary" style={styles.initial}>
            {initial}
          </TypographyText>
        ))}
      </View>
      <View style={[styles.week, styles.days, line]}>
        {getWeek(dayjs(chosenDay))
          .map(toDayKey)
          .map((day) => (
            <CalendarDay
              key={day}
              day={day}
              count={days.get(day)?.length ?? 0}
              isToday={day === today}
              isFilled={day === chosenDay}
              isSelected={day === chosenDay}
              onPress={press}
            />
          ))}
      </View>
      <ScrollView
        ref={scroller}
        horizontal={layout.isHorizontal}
        nestedScrollEnabled
        role="group"
        aria-label={label}
        tabIndex={0}
        onLayout={onLayout}
        style={
          layout.isHorizontal
            ? [styles.timeline, slimBar, { backgroundColor: ColorsHelper.get('color_layout_background') }]
            : { height: Math.max(LEAST_HOURS, windowHeight - AROUND_HOURS) }
        }
      >
        <Timeline
          layout={layout}
          chips={chips}
          now={chosenDay === today ? now.hour() + now.minute() / 60 : undefined}
          toPress={toPress}
        />
      </ScrollView>
    </View>
  );
};

// For a mouse it is the only way to the later hours.
const slimBar: object = { scrollbarWidth: 'thin' };

const styles = StyleSheet.create({
  calendar: { paddingTop: Spacing.xs },
  week: { flexDirection: 'row', paddingHorizontal: Spacing.xxs },
  initial: { width: DAY_WIDTH, textAlign: 'center' },
  days: { paddingBottom: Spacing.xs, borderBottomWidth: Borders.size_border_sm },
  // Its ground is that of the page, which must not seem to show through the widget's panel.
  timeline: { margin: Spacing.md, borderRadius: Radius.radius_default },
});
