import { Platform } from 'react-native';
import type { View } from 'react-native';

/** Puts the keyboard on a view once what opens or closes now is in place. Phones have no such focus. */
export const focusInBrowser = (view: View | null) => {
  if (Platform.OS === 'web' && view) requestAnimationFrame(() => view.focus());
};
