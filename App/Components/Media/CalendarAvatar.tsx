import { StyleSheet, View } from 'react-native';

import { dayjs } from 'App/I18n/dates';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Radius } from 'App/Theme/Metrics';

import { RippleTouchable } from '../Buttons/RippleTouchable';
import { TypographyText } from '../Text/TypographyText';

type CalendarDate = string | number | Date;

export interface CalendarAvatarProps {
  date: CalendarDate;
  size?: 'small' | 'medium';
  selected?: boolean;
  onPress?: () => void;
}

/** The day as screen readers say it; nothing for a text that names no day. */
const getSpokenDay = (date: CalendarDate): string | undefined => {
  const day = dayjs(date);
  return day.isValid() ? day.format('LL') : undefined;
};

const monthsByLanguage = new Map<string, string[]>();

/** Three letters each, but the whole abbreviations where those would not tell all months apart. */
export const getTileMonths = (): string[] => {
  const known = monthsByLanguage.get(dayjs.locale());
  if (known) return known;
  const whole = Array.from({ length: 12 }, (_, month) => dayjs(new Date(2000, month)).format('MMM'));
  const short = whole.map((name) => name.slice(0, 3));
  const months = new Set(short).size === whole.length ? short : whole;
  monthsByLanguage.set(dayjs.locale(), months);
  return months;
};

/** The leaf of a calendar: a day above its month. */
export const CalendarAvatar = ({ date, size = 'small', selected = false, onPress }: CalendarAvatarProps) => {
  const isMedium = size === 'medium';
  const value = dayjs(date);
  const day = value.isValid() ? value.format('D') : '–';
  const month = getTileMonths()[value.month()] ?? '';
  const ink = { color: ColorsHelper.get(selected ? 'color_typography_negative' : 'color_typography_primary') };
  const ground = {
    backgroundColor: ColorsHelper.get(
      selected ? 'color_avatar_background_accent' : 'color_avatar_background_superlight',
    ),
  };
  const id = `session_calendar_press_${day}`;
  const style = [styles.tile, isMedium ? styles.medium : styles.small, ground];
  // The tile keeps its size, so its texts keep theirs.
  const texts = (
    <View role="img" aria-label={getSpokenDay(date) ?? day} style={styles.texts}>
      <TypographyText
        typography={isMedium ? 'title_02' : 'title_03'}
        maxFontSizeMultiplier={1}
        style={[isMedium ? styles.mediumDay : styles.smallDay, ink]}
      >
        {day}
      </TypographyText>
      <TypographyText
        typography="title_05"
        maxFontSizeMultiplier={1}
        numberOfLines={1}
        style={[styles.month, month.length > 5 && styles.longMonth, ink]}
      >
        {month}
      </TypographyText>
    </View>
  );
  if (!onPress) {
    return (
      <View testID={id} style={style}>
        {texts}
      </View>
    );
  }
  return (
    <RippleTouchable testID={id} aria-selected={selected} onPress={onPress} style={style}>
      {texts}
    </RippleTouchable>
  );
};

const styles = StyleSheet.create({
  tile: { alignItems: 'center', justifyContent: 'center', borderRadius: Radius.radius_large },
  texts: { alignItems: 'center', maxWidth: '100%' },
  medium: { width: 60, height: 64 },
  small: { width: 54, height: 50 },
  // Closer together than lines of a text: day and month are read as one.
  mediumDay: { lineHeight: 28 },
  smallDay: { lineHeight: 23 },
  month: { lineHeight: 18 },
  longMonth: { fontSize: 11 },
});
