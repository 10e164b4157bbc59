/// <reference lib="dom.iterable" />
import { iconFontData } from './iconFontData.web';

export const iconFontFamily = 'ZelmoIcons';

// The font comes with the program: a font file of its own would arrive after the first frame, which then lacked its icons.
if (typeof FontFace !== 'undefined') {
  const bytes = Uint8Array.from(atob(iconFontData), (character) => character.charCodeAt(0));
  document.fonts.add(new FontFace(iconFontFamily, bytes));
}
