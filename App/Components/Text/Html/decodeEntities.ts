import { characterEntitiesHtml4 } from 'character-entities-html4';

const fromCode = (code: number): string =>
  code > 0 && code <= 0x10ffff && (code < 0xd800 || code > 0xdfff) ? String.fromCodePoint(code) : '\ufffd';

/** Unknown names stay as they were written. */
export const decodeEntities = (text: string): string =>
  text.includes('&')
    ? text.replace(
        /&(?:#x([\da-f]{1,6})|#(\d{1,7})|([a-z][a-z\d]{1,31}));?/gi,
        (written: string, hex?: string, decimal?: string, name?: string) => {
          if (hex) return fromCode(Number.parseInt(hex, 16));
          if (decimal) return fromCode(Number(decimal));
          if (name === 'apos') return "'";
          return name && Object.hasOwn(characterEntitiesHtml4, name)
            ? (characterEntitiesHtml4[name] ?? written)
            : written;
        },
      )
    : text;
