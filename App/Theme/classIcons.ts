import { menuGlyphs } from './menuGlyphs';
import { loadMenuIconFont } from './menuIconFont';

/** A character and the font that draws it. */
export interface ClassGlyph {
  character: string;
  fontFamily: string;
}

let characters: Map<string, string> | undefined;
const readTable = (): Map<string, string> =>
  new Map(
    menuGlyphs.flatMap((names, index) =>
      names.split(' ').map((name): [string, string] => [name, String.fromCharCode(0xe000 + index)]),
    ),
  );

/**
 * The drawing for a name of the families "zmdi" and "fa", which platforms choose for their menu entries. A variant without a
 * drawing of its own ("book-photo") takes that of the shorter name ("book").
 */
export const getClassGlyph = (name: string): ClassGlyph | undefined => {
  characters ??= readTable();
  for (let rest = name; rest; rest = rest.slice(0, Math.max(rest.lastIndexOf('-'), 0))) {
    const character = characters.get(rest);
    if (character) return { character, fontFamily: loadMenuIconFont() };
  }
  return undefined;
};
