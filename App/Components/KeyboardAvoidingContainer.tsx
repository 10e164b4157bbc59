import { KeyboardAvoidingView, StyleSheet } from 'react-native';
import type { PropsWithChildren } from 'react';
import type { KeyboardAvoidingViewProps, StyleProp, ViewStyle } from 'react-native';

interface KeyboardAvoidingContainerProps {
  behavior?: KeyboardAvoidingViewProps['behavior'];
  keyboardVerticalOffset?: number;
  style?: StyleProp<ViewStyle>;
}

/** Keeps its content above the keyboard. */
export const KeyboardAvoidingContainer = ({ behavior = 'padding', keyboardVerticalOffset, style, children }: PropsWithChildren<KeyboardAvoidingContainerProps>) => (
  <KeyboardAvoidingView behavior={behavior} keyboardVerticalOffset={keyboardVerticalOffset} style={[styles.fill, style]}>
    {children}
  </KeyboardAvoidingView>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
