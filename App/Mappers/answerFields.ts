import { decodeEntities } from 'App/Utils/Basics/Html/decodeEntities';
import { toPlainText } from 'App/Utils/Basics/Html/toPlainText';
import { toShownHtml } from 'App/Utils/Basics/Html/toShownHtml';
import { buildUrlWithProtocol } from 'App/Utils/Urls/UrlHelpers';

/** An answer that lacks what the client cannot do without. Its message names the field, not its content. */
export class MalformedAnswerError extends Error {
  override name = 'MalformedAnswerError';

  constructor(field: string, expected: string) {
    super(`The answer's field "${field}" should be ${expected}`);
  }
}

export const requireRecord = <Fields extends object>(value: Fields | null | undefined, field: string): Fields => {
  if (typeof value !== 'object' || value === null) throw new MalformedAnswerError(field, 'a record');
  return value;
};

export const requireList = <Item>(value: readonly Item[] | null | undefined, field: string): readonly Item[] => {
  if (!Array.isArray(value)) throw new MalformedAnswerError(field, 'a list');
  return value;
};

/**
 * For a list that is what was asked for: without it a failure would read as "nothing there". `toList` is for the others.
 * Names the position of an item that is no record.
 */
export const requireRecords = <Item extends object>(value: readonly Item[] | null | undefined, field: string): Item[] =>
  requireList(value, field).map((item, index) => requireRecord(item, `${field}.${index}`));

/** Without this a missing token would fail only later, as an expired session. */
export const requireText = (value: string | null | undefined, field: string): string => {
  if (typeof value !== 'string' || !value) throw new MalformedAnswerError(field, 'a text');
  return value;
};

/** "0000-00-00 00:00:00", which dates would read as a day of 1899. */
const isZeroDate = (text: string) => text.startsWith('0000-00-00');

/** A name like "2025" may come as a number, a missing text as null or false, and a missing date as zeros. */
export const toOptionalText = (value: unknown): string | undefined => {
  if (typeof value === 'number') return String(value);
  return typeof value === 'string' && !isZeroDate(value) ? value : undefined;
};

export const toText = (value: unknown): string => toOptionalText(value) ?? '';

/** The address of a picture or page, which may come without its scheme. */
export const toAddress = (value: unknown): string | undefined =>
  typeof value === 'string' && value ? buildUrlWithProtocol(value) : undefined;

/** A list that may be absent. One with gaps may come as a record, whose names are the positions. */
export const toList = <Item>(
  value: readonly Item[] | Readonly<Record<string, Item>> | null | undefined,
): NonNullable<Item>[] =>
  Object.values<Item>(typeof value === 'object' ? (value ?? {}) : {}).filter(
    (item) => item !== null && item !== undefined,
  );

/** The text form of an id that the platform sends as a number, a text, or 0 for none. */
export const toOptionalId = (value: string | number | null | undefined): string | undefined =>
  value ? String(value) : undefined;

/** Also of a number that comes as a text. */
export const toOptionalNumber = (value: unknown): number | undefined => {
  const number = typeof value === 'string' ? Number.parseFloat(value) : value;
  return typeof number === 'number' && Number.isFinite(number) ? number : undefined;
};

/** The platform escapes names and titles. */
export const toUnescapedText = (value: unknown): string => decodeEntities(toText(value));

/** A text that may be HTML, where only words can be shown. */
export const toWords = (value: unknown): string => toPlainText(toText(value));

/** HTML to draw. Some of the platform's editors escape it once more, as a whole or its entities. */
export const toHtml = (value: unknown): string => {
  const text = toText(value);
  return /<[a-z]/i.test(text) ? text.replaceAll('&amp;', '&') : toShownHtml(decodeEntities(text));
};
