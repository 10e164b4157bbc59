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

/** Without this a missing token would fail only later, as an expired session. */
export const requireText = (value: string | null | undefined, field: string): string => {
  if (typeof value !== 'string' || !value) throw new MalformedAnswerError(field, 'a text');
  return value;
};

/** The text form of an id that the platform sends as a number, a text, or 0 for none. */
export const toOptionalId = (value: string | number | null | undefined): string | undefined => (value ? String(value) : undefined);
