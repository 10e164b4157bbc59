/** Why a call fails. Each standard has its own numbers for these. */
export type Fault =
  | 'argument'
  | 'startedTwice'
  | 'startAfterEnd'
  | `${'get' | 'set' | 'commit' | 'finish'}${'BeforeStart' | 'AfterEnd' | 'Failed'}`
  | 'unknownElement'
  | 'notImplemented'
  | 'noValue'
  | 'noChildren'
  | 'noCount'
  | 'keyword'
  | 'readOnly'
  | 'writeOnly'
  | 'type'
  | 'range'
  | 'dependency';

export type Read = (name: string) => string | undefined;

/** `name` is the element's own, with its indexes. */
export type Check = (value: string, name: string, read: Read) => Fault | undefined;

export interface Element {
  access: 'read' | 'write' | 'both';
  check?: Check;
  /** What it reads as before it is set. */
  initial?: string;
  /** What it reads as when other elements decide that. */
  evaluate?: (read: Read) => string | undefined;
  /** A new value is added to the old one. */
  isAppended?: boolean;
}

export interface Standard {
  /** "n" stands for the index in a list: "cmi.objectives.n.id". */
  elements: Record<string, Element>;
  codes: Record<Fault, number>;
  errorTexts: Record<number, string>;
  /** Parts of the standard, or other data models, that are known and left out. */
  notImplemented: RegExp;
  /** What an element without a value reads as; without it, reading one is an error. */
  blank?: string;
}

export const readOnly = (initial?: string): Element => ({ access: 'read', initial });
export const writeOnly = (check: Check): Element => ({ access: 'write', check });
export const readWrite = (check?: Check, initial?: string): Element => ({ access: 'both', check, initial });

export const matches =
  (pattern: RegExp): Check =>
  (value) =>
    pattern.test(value) ? undefined : 'type';

export const oneOf =
  (...words: string[]): Check =>
  (value) =>
    words.includes(value) ? undefined : 'type';

export const REAL = /^[-+]?(?:\d+\.?\d*|\.\d+)$/;

export const number =
  (min = -Infinity, max = Infinity, pattern = REAL): Check =>
  (value) => {
    if (!pattern.test(value)) return 'type';
    return Number(value) < min || Number(value) > max ? 'range' : undefined;
  };

export const either =
  (first: Check, second: Check): Check =>
  (...inputs) =>
    first(...inputs) && second(...inputs);

/** The first fault counts. */
export const all =
  (...checks: Check[]): Check =>
  (...inputs) =>
    checks.map((check) => check(...inputs)).find(Boolean);
