import { StyleSheet } from 'react-native';
import type { ImageStyle, TextStyle, ViewStyle } from 'react-native';

import { look } from 'App/Utils/Basics/look';

type Styles<T> = { [K in keyof T]: ViewStyle | TextStyle | ImageStyle };

/** A style sheet that is made at its first use and again after the brand colours have changed. */
export const themedStyles = <T extends Styles<T>>(make: () => T & Styles<T>): (() => T) => {
  let revision = -1;
  let styles: T;
  return () => {
    if (revision !== look.revision) {
      revision = look.revision;
      styles = StyleSheet.create<T>(make());
    }
    return styles;
  };
};
