import type { Dayjs } from 'dayjs';
import { useCallback, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from 'App/Components/Buttons/Button';
import { BlankSlate } from 'App/Components/Feedback/BlankSlate';
import { useNow } from 'App/Components/hooks/useNow';
import { FlowList } from 'App/Components/Lists/FlowList';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { dayjs } from 'App/I18n/dates';
import { t, toCapitals } from 'App/I18n/i18n';
import type { MyCalendarEvent } from 'App/Mappers/MyCalendar/records';
import { DayEvents, type EventPress } from 'App/Pages/Calendar/DayEvents';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Borders, Spacing } from 'App/Theme/Metrics';

import { type AgendaMonth, getFullAgenda, getShortAgenda } from './agenda';
import { DayNumber } from './CalendarDay';
import { CalendarHeader } from './CalendarHeader';
import type { CalendarViewModel } from './CalendarView.types';
import { getDayMark, getMonthTitle, toDayKey } from './days';

type Row = { month: Dayjs; isEmpty: boolean } | { day: string; events: MyCalendarEvent[] };

const ROW_HEIGHT = 160;

const toRows = (agenda: readonly AgendaMonth[]): Row[] =>
  agenda.flatMap(({ month, days }): Row[] => [
    { month, isEmpty: days.length === 0 },
    ...days.map((events) => ({ day: events[0]?.start.slice(0, 10) ?? '', events })),
  ]);

const getKey = (row: Row) => ('day' in row ? row.day : getMonthTitle(row.month));

const FreeMonth = () => (
  <View style={styles.free}>
    <BlankSlate
      type="svg"
      svg="TakeABreak"
      title={t('calendar.Your agenda is empty this month!')}
      subtitle={t('mobile.No scheduled events this month, Take a well-deserved break')}
    />
  </View>
);

interface AgendaDayProps extends EventPress {
  day: string;
  isToday: boolean;
  events: readonly MyCalendarEvent[];
}

const AgendaDay = ({ day, isToday, events, toPress }: AgendaDayProps) => {
  const line = { borderColor: ColorsHelper.get('color_border_neutral') };
  return (
    <View style={[styles.day, line]}>
      <View style={[styles.date, line]}>
        <TypographyText typography="subtitle" maxFontSizeMultiplier={1.3} numberOfLines={1}>
          {getDayMark(dayjs(day))}
        </TypographyText>
        <DayNumber day={day} isToday={isToday} isFilled={isToday} />
      </View>
      <View style={styles.events}>
        <DayEvents events={events} hasSmallPictures toPress={toPress} />
      </View>
    </View>
  );
};

/** Events by day and month: the next three, or all of the coming year when the calendar has its page to itself. */
export const AgendaCalendar = ({ events, extendedMode, toPress, onOpenFullAgenda }: CalendarViewModel) => {
  const now = useNow();
  const today = toDayKey(now);
  const fullAgenda = useMemo(
    () => (extendedMode ? toRows(getFullAgenda(events, dayjs(today))) : undefined),
    [extendedMode, events, today],
  );
  const rows = fullAgenda ?? toRows(getShortAgenda(events, now));

  const renderRow = useCallback(
    (row: Row) =>
      'day' in row ? (
        <AgendaDay {...row} isToday={row.day === today} toPress={toPress} />
      ) : (
        <>
          <CalendarHeader title={getMonthTitle(row.month)} />
          {row.isEmpty && <FreeMonth />}
        </>
      ),
    [today, toPress],
  );
  const label = t('mobile.Show all events');
  return (
    <FlowList
      data={rows}
      keyExtractor={getKey}
      renderItem={renderRow}
      estimatedRowHeight={ROW_HEIGHT}
      footer={
        extendedMode ? undefined : (
          <View style={styles.button}>
            <Button.Outlined
              label={toCapitals(label)}
              textStyle="uppercase"
              fullWidth
              testID={label}
              onPress={onOpenFullAgenda}
            />
          </View>
        )
      }
    />
  );
};

const styles = StyleSheet.create({
  free: { paddingVertical: Spacing.lg },
  day: { flexDirection: 'row', borderTopWidth: Borders.size_border_sm },
  date: {
    width: 56,
    alignItems: 'center',
    paddingVertical: Spacing.md,
    gap: 2,
    borderEndWidth: Borders.size_border_sm,
  },
  events: { flex: 1, minWidth: 0 },
  button: { padding: Spacing.md },
});
