import { StyleSheet, View } from 'react-native';

import { IconButton } from 'App/Components/Buttons/IconButton';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import { Icons } from 'App/Theme/Icons';
import { Spacing, TOUCH_TARGET } from 'App/Theme/Metrics';

interface CalendarHeaderProps {
  title: string;
  /** Moves by so many months or weeks; the agenda stays where it is. */
  onTurn?: (by: 1 | -1) => void;
  onPressToday?: () => void;
}

export const CalendarHeader = ({ title, onTurn, onPressToday }: CalendarHeaderProps) => (
  <View style={styles.header}>
    <TypographyText typography="title_04" role="heading" aria-level={3} style={styles.title}>
      {title}
    </TypographyText>
    {onTurn && (
      <>
        <IconButton
          name={Icons.get('chevron-left')}
          accessibilityLabel={t('standard._PREV')}
          onPress={() => onTurn(-1)}
        />
        <IconButton
          name={Icons.get('chevron-right')}
          accessibilityLabel={t('standard._NEXT')}
          onPress={() => onTurn(1)}
        />
        <IconButton name="calendar" accessibilityLabel={t('standard.Today')} onPress={onPressToday} />
      </>
    )}
  </View>
);

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: TOUCH_TARGET,
    paddingStart: Spacing.md,
    paddingEnd: Spacing.xs,
    marginBottom: Spacing.xs,
  },
  title: { flex: 1, minWidth: 0 },
});
