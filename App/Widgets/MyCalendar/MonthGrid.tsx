import { memo } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { arrowKeys } from 'App/Components/Buttons/pressKeys';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { dayjs } from 'App/I18n/dates';
import type { MyCalendarEvent } from 'App/Mappers/MyCalendar/records';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Borders, Spacing } from 'App/Theme/Metrics';

import { CalendarDay, DAY_WIDTH } from './CalendarDay';
import { toDayKey } from './days';

interface MonthGridProps {
  /** A day of the month that shows. */
  shownDay: string;
  today: string;
  /** The shown day is the chosen one; otherwise today stands out. */
  hasChoice: boolean;
  days: ReadonlyMap<string, MyCalendarEvent[]>;
  onPressDay: (day: string) => void;
}

const DAYS_OF_WEEK = 7;

/** The days of one month, in weeks that begin on Sunday. */
export const MonthGrid = memo(({ shownDay, today, hasChoice, days, onPressDay }: MonthGridProps) => {
  const first = dayjs(shownDay).startOf('month');
  const filled = hasChoice ? shownDay : today;
  const keys = Array.from({ length: first.daysInMonth() }, (_, place) => toDayKey(first.add(place, 'day')));
  const entry = keys.includes(filled) ? filled : keys[0];
  return (
    <View>
      <View aria-hidden style={[styles.weekdays, { borderColor: ColorsHelper.get('color_border_neutral') }]}>
        {Array.from({ length: DAYS_OF_WEEK }, (_, weekday) => (
          <TypographyText
            key={weekday}
            typography="subtitle"
            color="secondary"
            numberOfLines={1}
            style={styles.weekday}
          >
            {first.day(weekday).format('dd')}
          </TypographyText>
        ))}
      </View>
      <View {...arrowKeys('button', DAYS_OF_WEEK)} style={styles.days}>
        <View style={{ width: `${(first.day() * 100) / DAYS_OF_WEEK}%` }} />
        {keys.map((day) => (
          <CalendarDay
            // Another month changes the days, and makes no new ones.
            key={day.slice(8)}
            day={day}
            count={days.get(day)?.length ?? 0}
            isToday={day === today}
            isFilled={day === filled}
            isSelected={hasChoice ? day === shownDay : undefined}
            tabIndex={Platform.OS === 'web' && day !== entry ? -1 : undefined}
            onPress={onPressDay}
          />
        ))}
      </View>
    </View>
  );
});
MonthGrid.displayName = 'MonthGrid';

const styles = StyleSheet.create({
  weekdays: {
    flexDirection: 'row',
    paddingHorizontal: Spacing.xxs,
    paddingBottom: Spacing.xs,
    marginBottom: Spacing.xs,
    borderBottomWidth: Borders.size_border_sm,
  },
  weekday: { width: DAY_WIDTH, textAlign: 'center' },
  days: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: Spacing.xxs, rowGap: Spacing.xxs },
});
