import { useDeferredValue, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { announce } from 'App/Components/Accessibility/announce';
import { BlankSlate } from 'App/Components/Feedback/BlankSlate';
import { useNow } from 'App/Components/hooks/useNow';
import { useSteady } from 'App/Components/hooks/useSteady';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { dayjs } from 'App/I18n/dates';
import { t } from 'App/I18n/i18n';
import { DayEvents } from 'App/Pages/Calendar/DayEvents';
import { none } from 'App/Store/core/none';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Borders, Spacing } from 'App/Theme/Metrics';

import { CalendarHeader } from './CalendarHeader';
import type { CalendarViewModel } from './CalendarView.types';
import { getDayLabel, getMonthTitle, groupByDay, toDayKey } from './days';
import { MonthGrid } from './MonthGrid';

const FreeDay = () => (
  <BlankSlate
    type="svg"
    svg="TakeABreak"
    title={t('mobile.Your agenda is empty today!')}
    subtitle={t('mobile.No scheduled events today, Take a well-deserved break')}
  />
);

/** A month in which days with events are marked. The extended one lists those of the chosen day below it. */
export const MonthlyCalendar = ({ events, extendedMode, toPress, onOpenEventsList }: CalendarViewModel) => {
  const today = toDayKey(useNow());
  const [shownDay, setShownDay] = useState(today);
  const days = useMemo(() => groupByDay(events), [events]);
  const shown = dayjs(shownDay);
  // A month and a day's rows are much to draw at once, and the next press doesn't wait for them.
  const drawnDay = useDeferredValue(shownDay);
  const eventsOfDay = days.get(drawnDay) ?? none;

  const turn = (months: number) => {
    const next = shown.add(months, 'month');
    setShownDay(toDayKey(next));
    announce(getMonthTitle(next));
  };
  const press = useSteady((day: string) => {
    setShownDay(day);
    if (!extendedMode) onOpenEventsList(days.get(day) ?? none);
  });

  return (
    <View style={styles.calendar}>
      <CalendarHeader title={getMonthTitle(shown)} onTurn={turn} onPressToday={() => press(today)} />
      <MonthGrid shownDay={drawnDay} today={today} hasChoice={extendedMode} days={days} onPressDay={press} />
      {extendedMode && (
        <View style={[styles.day, { borderColor: ColorsHelper.get('color_border_neutral') }]}>
          <TypographyText typography="title_04" role="heading" aria-level={3} style={styles.title}>
            {getDayLabel(dayjs(drawnDay))}
          </TypographyText>
          {eventsOfDay.length > 0 ? <DayEvents events={eventsOfDay} toPress={toPress} /> : <FreeDay />}
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  calendar: { paddingVertical: Spacing.xs },
  day: { marginTop: Spacing.xs, paddingVertical: Spacing.md, borderTopWidth: Borders.size_border_sm },
  title: { paddingHorizontal: Spacing.md },
});
