export interface IconClassInfo {
  /** "zmdi" or "fa"; anything else has no glyphs. */
  family: string;
  glyph: string;
}

/** "zmdi zmdi-book" names the glyph "book" of the family "zmdi". */
export const useIconClassInfo = (icon: string): IconClassInfo => {
  const [family = '', name = ''] = icon.trim().split(/\s+/);
  return { family, glyph: name.startsWith(`${family}-`) ? name.slice(family.length + 1) : name };
};
