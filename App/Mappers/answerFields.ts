import { decodeEntities } from 'App/Utils/Basics/Html/decodeEntities';
import { toPlainText } from 'App/Utils/Basics/Html/toPlainText';
import { toShownHtml } from 'App/Utils/Basics/Html/toShownHtml';
import { isEmpty } from 'App/Utils/Basics/records';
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
export const requireText = (value: unknown, field: string): string => {
  const text = toText(value);
  if (!text) throw new MalformedAnswerError(field, 'a text');
  return text;
};

// One platform sends 5, "1" and null where another sends "5", true and 0, so every field is read by one of these.

export type Id = number | string;
export type Figure = number | string | null;
export type Flag = boolean | number | string | null;
/** A date, or 0. */
export type Day = string | number | null;

/** Also of an id, or of a name like "2025", that comes as a number. A missing text may come as null or false. */
export const toOptionalText = (value: unknown): string | undefined => {
  if (typeof value === 'number') return String(value);
  return typeof value === 'string' ? value : undefined;
};

export const toText = (value: unknown): string => toOptionalText(value) ?? '';

/** A day, perhaps with a time. Where there is none, the platform may send 0, an empty text or "0000-00-00". */
export const toOptionalDate = (value: unknown): string | undefined =>
  typeof value === 'string' && /[1-9]/.test(value) ? value : undefined;

export const toDate = (value: unknown): string => toOptionalDate(value) ?? '';

const OFF = new Set<unknown>([false, 0, '', '0', 'false']);

/** Nothing where the platform doesn't tell, for a switch that is on by default. */
export const toOptionalFlag = (value: unknown): boolean | undefined =>
  value === undefined || value === null ? undefined : !OFF.has(value);

export const toFlag = (value: unknown): boolean => toOptionalFlag(value) ?? false;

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

/** What `read` makes of a record that may be missing, as which an empty list may come. */
export const toOptionalRecord = <Fields extends object, Value>(
  value: Fields | null | undefined,
  read: (fields: Fields) => Value,
): Value | undefined => (value && !isEmpty(value) ? read(value) : undefined);

/** The text form of an id, where 0 stands for none. */
export const toOptionalId = (value: Id | null | undefined): string | undefined =>
  Number(value) === 0 ? undefined : toOptionalText(value);

export const toOptionalNumber = (value: unknown): number | undefined => {
  const number = typeof value === 'string' ? Number.parseFloat(value) : value;
  return typeof number === 'number' && Number.isFinite(number) ? number : undefined;
};

export const toNumber = (value: unknown): number => toOptionalNumber(value) ?? 0;

/** The platform escapes names and titles. */
export const toUnescapedText = (value: unknown): string => decodeEntities(toText(value));

/** A text that may be HTML, where only words can be shown. */
export const toWords = (value: unknown): string => toPlainText(toText(value));

/** HTML to draw. Some of the platform's editors escape it once more, as a whole or its entities. */
export const toHtml = (value: unknown): string => {
  const text = toText(value);
  return /<[a-z]/i.test(text) ? text.replaceAll('&amp;', '&') : toShownHtml(decodeEntities(text));
};
