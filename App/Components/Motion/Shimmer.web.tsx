import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { loadingProperties } from 'App/Components/Accessibility/properties';

// The browser's own animation costs no script time while the content is made ready.
const breathing = {
  animationKeyframes: { '0%': { opacity: 1 }, '50%': { opacity: 0.45 }, '100%': { opacity: 1 } },
  animationDuration: '1.6s',
  animationTimingFunction: 'ease-in-out',
  animationIterationCount: 'infinite',
};

const styles = StyleSheet.create({ shimmer: breathing as ViewStyle });

export const Shimmer = ({ style, children }: PropsWithChildren<{ style?: StyleProp<ViewStyle> }>) => (
  <View {...loadingProperties()} style={[style, styles.shimmer]}>
    {children}
  </View>
);
