import { Platform } from 'react-native';

const keyRoles = new Set(['checkbox', 'radio', 'switch', 'tab', 'menuitem', 'option']);

/** In browsers the blank presses buttons by itself; choices, tabs and menu entries need to be told. */
export const pressKeys = (role: string | undefined, onPress: (() => void) | undefined) => {
  if (Platform.OS !== 'web' || !onPress || !role || !keyRoles.has(role)) return undefined;
  return {
    onKeyDown: (event: { key: string; preventDefault: () => void }) => {
      if (event.key !== ' ') return;
      event.preventDefault();
      onPress();
    },
  };
};
