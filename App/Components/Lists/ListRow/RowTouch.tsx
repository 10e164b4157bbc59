import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { RippleTouchable } from 'App/Components/Buttons/RippleTouchable';

interface RowTouchProps {
  onPress?: () => void;
  onLongPress?: () => void;
  onPressOut?: () => void;
  disabled?: boolean;
  /** What the row is: a button, or a choice that is on or off. */
  role?: 'button' | 'checkbox' | 'radio' | 'switch';
  checked?: boolean;
  isExpanded?: boolean;
  testID?: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The part of a row that is pressed as one, and called by all that it shows; without a handler it is only looked at. */
export const RowTouch = ({
  onPress,
  onLongPress,
  onPressOut,
  disabled,
  role = 'button',
  checked,
  isExpanded,
  testID,
  style,
  children,
}: RowTouchProps) => {
  if (!onPress && role === 'button') {
    return (
      <View testID={testID} aria-disabled={disabled || undefined} style={style}>
        {children}
      </View>
    );
  }
  return (
    <RippleTouchable
      role={role}
      aria-checked={role === 'button' ? undefined : !!checked}
      aria-expanded={isExpanded}
      testID={testID}
      staysReachable
      disabled={disabled || !onPress}
      onPress={onPress}
      onLongPress={onLongPress}
      onPressOut={onPressOut}
      style={style}
    >
      {children}
    </RippleTouchable>
  );
};
