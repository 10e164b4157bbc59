import { StyleSheet, View } from 'react-native';

import { RippleTouchable } from 'App/Components/Buttons/RippleTouchable';
import { FontIcon } from 'App/Components/Media/FontIcon';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Icons } from 'App/Theme/Icons';
import { Radius, Spacing, TOUCH_TARGET } from 'App/Theme/Metrics';

/** Dark enough for white words over a white page, and lighter than the ground around it. */
export const CONTROL_GROUND = '#2B303BE6';

interface CounterProps {
  /** From 1. */
  current: number;
  total: number;
  onPrevPress: () => void;
  onNextPress: () => void;
}

const Step = ({ way, disabled, onPress }: { way: 'previous' | 'next'; disabled: boolean; onPress: () => void }) => (
  <RippleTouchable
    theme="light"
    testID={`slides-button-${way}${disabled ? '-disabled' : ''}`}
    accessibilityLabel={t(way === 'next' ? 'standard.Next page' : 'standard.Prev page')}
    disabled={disabled}
    staysReachable
    style={[styles.pill, styles.step, disabled && styles.disabled]}
    onPress={onPress}
  >
    <FontIcon
      name={Icons.get(way === 'next' ? 'chevron-right' : 'chevron-left')}
      size={24}
      color={ColorsHelper.get('color_icon_negative')}
    />
  </RippleTouchable>
);

export const Counter = ({ current, total, onPrevPress, onNextPress }: CounterProps) => {
  const text = `${current} ${t('standard.of')} ${total}`;
  return (
    <View style={styles.row}>
      <View style={[styles.pill, styles.count]}>
        <TypographyText typography="subtitle" color="negative" testID={`slides-${text}`} aria-live="polite">
          {text}
        </TypographyText>
      </View>
      <Step way="previous" disabled={current === 1} onPress={onPrevPress} />
      <Step way="next" disabled={current === total} onPress={onNextPress} />
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.xs,
    paddingHorizontal: Spacing.md,
    pointerEvents: 'box-none',
  },

  pill: { borderRadius: Radius.radius_pill, backgroundColor: CONTROL_GROUND },
  count: { marginEnd: 'auto', paddingHorizontal: Spacing.sm, paddingVertical: Spacing.xs },
  step: { width: TOUCH_TARGET, height: TOUCH_TARGET, alignItems: 'center', justifyContent: 'center' },
  disabled: { opacity: 0.5 },
});
