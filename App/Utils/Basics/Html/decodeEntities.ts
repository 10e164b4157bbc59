import { characterEntitiesHtml4 } from 'character-entities-html4';

/** What the numbers from 128 to 159 mean in texts that come from Windows. */
const WINDOWS = '€\u0081‚ƒ„…†‡ˆ‰Š‹Œ\u008dŽ\u008f\u0090‘’“”•–—˜™š›œ\u009džŸ';

const fromCode = (code: number): string => {
  if (code >= 128 && code < 160) return WINDOWS.charAt(code - 128);
  return code > 0 && code <= 0x10ffff && (code < 0xd800 || code > 0xdfff) ? String.fromCodePoint(code) : '\ufffd';
};

/**
 * Turns the entities of HTML, which the platform also writes into names and titles, into their characters. Unknown
 * names stay, and so do those without a semicolon: in an address, "&lang=en" is a parameter.
 */
export const decodeEntities = (text: string): string =>
  text.includes('&')
    ? text.replace(
        /&(?:#x([\da-f]{1,6});?|#(\d{1,7});?|([a-z][a-z\d]{1,31});)/gi,
        (written: string, hex?: string, decimal?: string, name = '') => {
          if (hex) return fromCode(Number.parseInt(hex, 16));
          if (decimal) return fromCode(Number(decimal));
          if (name === 'apos') return "'";
          return Object.hasOwn(characterEntitiesHtml4, name) ? (characterEntitiesHtml4[name] ?? written) : written;
        },
      )
    : text;

/** What stands on the letter or the emoji before it: accents, skin colours, and what ties such signs together. */
const PILES = /[\u{1F3FB}-\u{1F3FF}\p{M}\u200D\uFF9E\uFF9F\u{E0020}-\u{E007F}]{4,}/gu;

/**
 * What people read of a text that anybody may have written, between its tags. No language piles up more than 20 signs on a
 * letter, and a browser takes a minute for thousands. Tags may stand between them.
 */
export const toReadable = (written: string): string =>
  decodeEntities(written).replace(PILES, (signs, place) => [...signs].slice(0, place === 0 ? 3 : 20).join(''));
