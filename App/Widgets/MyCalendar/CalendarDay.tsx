import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { RippleTouchable } from 'App/Components/Buttons/RippleTouchable';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { dayjs } from 'App/I18n/dates';
import { t } from 'App/I18n/i18n';
import { getCountLabel } from 'App/Pages/Calendar/DayEvents';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Radius, Spacing } from 'App/Theme/Metrics';

interface DayNumberProps {
  day: string;
  isToday: boolean;
  isFilled: boolean;
}

/** A day's number; a ring marks today while another day is filled. */
export const DayNumber = ({ day, isToday, isFilled }: DayNumberProps) => {
  const accent = ColorsHelper.get('color_avatar_background_accent');
  return (
    <View
      style={[
        styles.circle,
        isToday && { borderColor: accent, borderWidth: 2 },
        isFilled && { backgroundColor: accent },
      ]}
    >
      <TypographyText typography="title_05" maxFontSizeMultiplier={1.3} color={isFilled ? 'negative' : 'primary'}>
        {Number(day.slice(8))}
      </TypographyText>
    </View>
  );
};

interface CalendarDayProps extends DayNumberProps {
  /** Of events. */
  count: number;
  /** Where a day can be chosen. */
  isSelected?: boolean;
  /** The keyboard reaches the other days from here. */
  tabIndex?: 0 | -1 | undefined;
  onPress: (day: string) => void;
}

/** One day of a month or week, with a dot when something happens on it. */
export const CalendarDay = memo(({ day, count, isSelected, tabIndex, onPress, ...mark }: CalendarDayProps) => (
  <RippleTouchable
    testID={`calendar-day-${day}`}
    accessibilityLabel={[
      dayjs(day).format('dddd, LL'),
      mark.isToday && t('standard.Today'),
      count > 0 && getCountLabel(count),
    ]
      .filter(Boolean)
      .join(', ')}
    aria-selected={isSelected}
    tabIndex={tabIndex}
    onPress={() => onPress(day)}
    style={styles.day}
  >
    <DayNumber day={day} {...mark} />
    <View style={[styles.dot, count > 0 && { backgroundColor: ColorsHelper.get('color_avatar_background_accent') }]} />
  </RippleTouchable>
));
CalendarDay.displayName = 'CalendarDay';

export const DAY_WIDTH = `${100 / 7}%` as const;

const styles = StyleSheet.create({
  day: { width: DAY_WIDTH, alignItems: 'center', paddingVertical: Spacing.xxs, borderRadius: Radius.radius_default },
  circle: { width: 36, height: 36, borderRadius: 18, alignItems: 'center', justifyContent: 'center' },
  dot: { width: 5, height: 5, borderRadius: 3, marginTop: 3 },
});
