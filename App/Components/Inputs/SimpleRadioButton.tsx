import { StyleSheet, View } from 'react-native';

import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { TOUCH_TARGET } from 'App/Theme/Metrics';

import { RippleTouchable } from '../Buttons/RippleTouchable';

export interface SimpleRadioButtonProps {
  id: string;
  /** What it stands for. */
  accessibilityLabel: string;
  checked: boolean;
  onPressRadio: (id: string, checked: boolean) => void;
  innerColor?: string;
  borderColor?: string;
}

/** A bare circle in colours of the caller's choice. */
export const SimpleRadioButton = ({
  id,
  accessibilityLabel,
  checked,
  onPressRadio,
  innerColor,
  borderColor,
}: SimpleRadioButtonProps) => (
  <RippleTouchable
    role="radio"
    aria-checked={checked}
    testID={id}
    accessibilityLabel={accessibilityLabel}
    onPress={() => onPressRadio(id, !checked)}
    style={styles.touch}
  >
    <View style={[styles.circle, { borderColor: borderColor ?? ColorsHelper.get('color_border_control') }]}>
      {checked && (
        <View style={[styles.dot, { backgroundColor: innerColor ?? ColorsHelper.get('color_accent_primary') }]} />
      )}
    </View>
  </RippleTouchable>
);

const styles = StyleSheet.create({
  touch: {
    width: TOUCH_TARGET,
    height: TOUCH_TARGET,
    borderRadius: TOUCH_TARGET / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  circle: { width: 22, height: 22, borderWidth: 2, borderRadius: 11, alignItems: 'center', justifyContent: 'center' },
  dot: { width: 10, height: 10, borderRadius: 5 },
});
