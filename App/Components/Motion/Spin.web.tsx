import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ViewStyle } from 'react-native';

// The browser's own animation goes on turning while scripts are busy.
const turning = {
  animationKeyframes: { '0%': { transform: 'rotate(0deg)' }, '100%': { transform: 'rotate(360deg)' } },
  animationDuration: '0.9s',
  animationTimingFunction: 'linear',
  animationIterationCount: 'infinite',
};

const styles = StyleSheet.create({ spin: turning as ViewStyle });

export const Spin = ({ children }: PropsWithChildren) => <View style={styles.spin}>{children}</View>;
