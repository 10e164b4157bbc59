import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { RippleTouchable } from 'App/Components/Buttons/RippleTouchable';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Radius, Spacing, TOUCH_TARGET } from 'App/Theme/Metrics';

interface ChoiceRowProps {
  role: 'checkbox' | 'radio' | 'switch';
  checked: boolean;
  mark: ReactNode;
  label?: string;
  description?: string;
  disabled?: boolean;
  /** Takes no press either, but is not dimmed: it is there to be read. */
  isReadOnly?: boolean;
  disableRipple?: boolean;
  reverse?: boolean;
  indented?: boolean;
  testID?: string;
  /** For a mark whose text stands elsewhere. */
  accessibilityLabel?: string;
  onPress: () => void;
  /** Stand under the texts and take their own presses. */
  children?: ReactNode;
}

/** A mark and its texts, pressable together. */
export const ChoiceRow = ({
  role,
  checked,
  mark,
  label = '',
  description = '',
  disabled = false,
  isReadOnly = false,
  disableRipple = false,
  reverse = false,
  indented = false,
  testID,
  accessibilityLabel,
  onPress,
  children,
}: ChoiceRowProps) => {
  const light = reverse && { color: ColorsHelper.get('color_typography_negative') };
  return (
    <View style={[indented && styles.indented, disabled && !isReadOnly && styles.disabled]}>
      <RippleTouchable
        role={role}
        aria-checked={checked}
        testID={testID}
        accessibilityLabel={accessibilityLabel}
        disabled={disabled || isReadOnly}
        theme={reverse ? 'light' : 'dark'}
        rippleOpacity={disableRipple ? 0 : undefined}
        onPress={onPress}
        style={styles.row}
      >
        <View style={styles.mark}>{mark}</View>
        {(label !== '' || description !== '') && (
          <View style={styles.texts}>
            {label !== '' && <TypographyText style={light}>{label}</TypographyText>}
            {description !== '' && (
              <TypographyText
                typography="subtitle"
                style={light || { color: ColorsHelper.get('color_typography_secondary') }}
              >
                {description}
              </TypographyText>
            )}
          </View>
        )}
      </RippleTouchable>
      {children ? <View style={styles.children}>{children}</View> : null}
    </View>
  );
};

const MARK_WIDTH = 22;

const styles = StyleSheet.create({
  indented: { paddingStart: MARK_WIDTH + Spacing.sm },
  disabled: { opacity: 0.5 },
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: Spacing.sm,
    minHeight: TOUCH_TARGET,
    minWidth: TOUCH_TARGET,
    padding: 11,
    marginHorizontal: -11,
    borderRadius: Radius.radius_default,
  },
  mark: { minHeight: 22, justifyContent: 'center' },
  texts: { flex: 1, gap: 2 },
  children: { paddingStart: MARK_WIDTH + Spacing.sm, paddingBottom: Spacing.xs },
});
