import type { PropsWithChildren } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

/** A frame that holds the place of a screen until it has loaded: the title that stays is said, not this one as well. */
export const Outline = ({ children }: PropsWithChildren) => (
  // Android would say "busy" for the whole screen.
  <View aria-busy={Platform.OS === 'web' || undefined} style={styles.fill}>
    {children}
  </View>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
