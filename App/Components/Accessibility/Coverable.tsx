import type { PropsWithChildren } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

/** What something else can lie over. Meanwhile it is out of reach of keys and screen readers too. */
export const Coverable = ({ isCovered, children }: PropsWithChildren<{ isCovered: boolean }>) => (
  <View style={styles.fill} aria-hidden={isCovered} {...(Platform.OS === 'web' && { inert: isCovered })}>
    {children}
  </View>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
