import type { PropsWithChildren } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

/**
 * For a view out of reach of pointers and keys, such as a sheet that slides out over what the learner presses next.
 * There the style `pointerEvents` leaves some of its children in the way.
 */
export const inertInBrowser = (isInert: boolean) => Platform.OS === 'web' && { inert: isInert };

/** What something else can lie over. Meanwhile it is out of reach of keys and screen readers too. */
export const Coverable = ({ isCovered, children }: PropsWithChildren<{ isCovered: boolean }>) => (
  <View style={styles.fill} aria-hidden={isCovered} {...inertInBrowser(isCovered)}>
    {children}
  </View>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
