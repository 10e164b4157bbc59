import { loadAsync } from 'expo-font';

const fontFamily = 'ZelmoMenuIcons';
let asked = false;

/** Fetched when the first menu with such icons is drawn; the browser fills them in by itself. */
export const loadMenuIconFont = (): string => {
  if (!asked) {
    asked = true;
    loadAsync({ [fontFamily]: require('../Assets/fonts/ZelmoMenuIcons.ttf') }).catch(() => {
      asked = false;
    });
  }
  return fontFamily;
};
