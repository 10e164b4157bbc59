/// <reference lib="dom.iterable" />
import { iconFontData } from './iconFontData.web';

export const iconFontFamily = 'ZelmoIcons';

// The font comes with the program: a font file of its own would arrive after the first frame, which then lacked its icons.
if (typeof FontFace !== 'undefined') {
  const text = atob(iconFontData);
  const bytes = new Uint8Array(text.length);
  // `Uint8Array.from` takes 15 times as long, and every start waits for it.
  for (let index = 0; index < text.length; index += 1) bytes[index] = text.charCodeAt(index);
  document.fonts.add(new FontFace(iconFontFamily, bytes));
}
