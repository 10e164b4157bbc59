import { Asset } from 'expo-asset';

const fontFamily = 'ZelmoMenuIcons';
let asked = false;

/** Fetched when the first menu with such icons is drawn; the browser fills them in by itself. */
export const loadMenuIconFont = (): string => {
  if (!asked && typeof FontFace !== 'undefined') {
    asked = true;
    document.fonts.add(
      new FontFace(fontFamily, `url(${Asset.fromModule(require('../Assets/fonts/ZelmoMenuIcons.ttf')).uri})`),
    );
  }
  return fontFamily;
};
