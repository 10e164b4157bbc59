import { StyleSheet, View } from 'react-native';

import { TOUCH_TARGET } from 'App/Theme/Metrics';

import { RippleTouchable } from '../Buttons/RippleTouchable';
import { ToggleMark } from './Choice/marks';

export interface ToggleProps {
  on: boolean;
  onPress?: () => void;
  disabled?: boolean;
  testID?: string;
  /** What it switches. */
  accessibilityLabel: string;
}

export const Toggle = ({ on, onPress, disabled = false, testID, accessibilityLabel }: ToggleProps) => (
  <View style={styles.ownWidth}>
    <RippleTouchable
      role="switch"
      aria-checked={on}
      testID={testID}
      accessibilityLabel={accessibilityLabel}
      disabled={disabled}
      onPress={onPress}
      rippleOpacity={0}
      style={[styles.touch, disabled && styles.disabled]}
    >
      <ToggleMark on={on} />
    </RippleTouchable>
  </View>
);

const styles = StyleSheet.create({
  ownWidth: { flexDirection: 'row', pointerEvents: 'box-none' },
  touch: { minHeight: TOUCH_TARGET, justifyContent: 'center' },
  disabled: { opacity: 0.5 },
});
