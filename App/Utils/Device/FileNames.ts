import { decodeText, removeTrailingSlashes, removeUrlScheme } from '../Urls/UrlHelpers';

const FALLBACK_NAME = 'attachment';
/** Phones allow 255 bytes; the rest is room for an ending that a caller adds. */
const MAX_NAME_BYTES = 240;

/** Keeps the extension, by which other apps know the file. */
const shorten = (name: string): string => {
  const encoder = new TextEncoder();
  const extension = /\.\w{1,10}$/.exec(name)?.[0] ?? '';
  const letters = Array.from(name.slice(0, name.length - extension.length)).slice(0, MAX_NAME_BYTES);
  while (encoder.encode(letters.join('') + extension).length > MAX_NAME_BYTES) letters.pop();
  return letters.join('') + extension;
};

/** A text from outside, such as an id or a file's name, as one name that cannot lead out of its folder. */
export const toSafeName = (text: string): string => {
  const lastPart = decodeText(text).split(/[/\\]/).at(-1) ?? '';
  const name = shorten(lastPart.replace(/[\p{Cc}\p{Cs}]/gu, ''));
  return /^\.*$/.test(name) ? FALLBACK_NAME : name;
};

/** A platform's host, port and path as one name: "learn.acme.example_2f_partners". */
export const toDomainName = (domain: string): string =>
  removeTrailingSlashes(removeUrlScheme(domain)).replace(
    /[^a-z\d.-]/gi,
    (sign) => `_${sign.charCodeAt(0).toString(16)}_`,
  );

/** The address of a file or folder below `folderUri`. Each of `names` is one safe step down, whatever it says. */
export const toFileUri = (folderUri: string, ...names: string[]): string =>
  [folderUri, ...names.map((name) => encodeURIComponent(toSafeName(name)))].join('/');
