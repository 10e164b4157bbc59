import { type PropsWithChildren, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';

import { Locales } from 'App/Platform/Locales';

const onChange = (listener: () => void) => {
  const observer = new MutationObserver(listener);
  observer.observe(document.documentElement, { attributeFilter: ['dir'] });
  return () => observer.disconnect();
};

/** Tells all styles below which side `start` is. The language is known when its table has come. */
export const ReadingDirection = ({ children }: PropsWithChildren) => {
  const isRightToLeft = useSyncExternalStore(onChange, Locales.isRightToLeft);
  const direction: object = { dir: isRightToLeft ? 'rtl' : 'ltr' };
  return (
    <View {...direction} style={styles.frame}>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({ frame: { flex: 1 } });
