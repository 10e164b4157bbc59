import { useRef, useState } from 'react';
import type { PropsWithChildren } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import type { KeyboardAvoidingViewProps, StyleProp, ViewStyle } from 'react-native';

interface KeyboardAvoidingContainerProps {
  behavior?: KeyboardAvoidingViewProps['behavior'];
  keyboardVerticalOffset?: number;
  style?: StyleProp<ViewStyle>;
}

/** Keeps its content above the keyboard. */
export const KeyboardAvoidingContainer = ({
  behavior = 'padding',
  keyboardVerticalOffset = 0,
  style,
  children,
}: PropsWithChildren<KeyboardAvoidingContainerProps>) => {
  const place = useRef<View>(null);
  // The view inside knows its place within its parent only and takes that for its place in the window.
  const [top, setTop] = useState(0);
  return (
    <View
      ref={place}
      onLayout={() => place.current?.measureInWindow((_x, y) => setTop(y))}
      style={[styles.fill, styles.passing]}
    >
      <KeyboardAvoidingView
        behavior={behavior}
        keyboardVerticalOffset={top + keyboardVerticalOffset}
        style={[styles.fill, style]}
      >
        {children}
      </KeyboardAvoidingView>
    </View>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  passing: { pointerEvents: 'box-none' },
});
