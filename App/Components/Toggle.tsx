import { StyleSheet } from 'react-native';

import { TOUCH_TARGET } from 'App/Theme/Metrics';

import { ToggleMark } from './Choice/marks';
import { RippleTouchable } from './RippleTouchable';

export interface ToggleProps {
  on: boolean;
  onPress?: () => void;
  disabled?: boolean;
  accessibilityLabel?: string;
}

export const Toggle = ({ on, onPress, disabled = false, accessibilityLabel }: ToggleProps) => (
  <RippleTouchable
    role="switch"
    aria-checked={on}
    accessibilityLabel={accessibilityLabel}
    disabled={disabled}
    onPress={onPress && (() => onPress())}
    rippleOpacity={0}
    style={[styles.touch, disabled && styles.disabled]}
  >
    <ToggleMark on={on} />
  </RippleTouchable>
);

const styles = StyleSheet.create({
  touch: { minHeight: TOUCH_TARGET, alignSelf: 'flex-start', justifyContent: 'center' },
  disabled: { opacity: 0.5 },
});
