import { Digests } from 'App/Platform/Digests';

/** Tells things apart; anybody can guess it, so it is no secret. */
export const generateUUID = (): string =>
  'xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx'.replace(/[xy]/g, (place) => {
    const digit = Math.floor(Math.random() * 16);
    return (place === 'x' ? digit : (digit % 4) + 8).toString(16);
  });

export const generateScreenKey = (name: string): string => `${name}-${generateUUID()}`;

/** SHA-256 as 64 lower-case hexadecimal digits. */
export const hash = (text: string): Promise<string> => Digests.digest('SHA-256', text);

/** Base64 of the text's UTF-8 bytes. */
export const asciiToBase64 = (text: string): string =>
  btoa(
    encodeURIComponent(text).replace(/%([\dA-F]{2})/g, (_, hex: string) =>
      String.fromCharCode(Number.parseInt(hex, 16)),
    ),
  );

/** Empty for what is no base64. Bytes that are no UTF-8 are read as single characters. */
export const base64ToAscii = (base64: string): string => {
  let bytes: string;
  try {
    bytes = atob(base64);
  } catch {
    return '';
  }
  try {
    return decodeURIComponent(bytes.replace(/[^]/g, (byte) => `%${byte.charCodeAt(0).toString(16).padStart(2, '0')}`));
  } catch {
    return bytes;
  }
};

export const capitalize = (text: string): string => text.charAt(0).toUpperCase() + text.slice(1);

/** First and last name, or the one that there is. */
export const toFullName = ({ firstname, lastname }: { firstname: string; lastname: string }): string =>
  [firstname, lastname].filter(Boolean).join(' ');

const entities: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;', "'": '&#39;' };

/** Writes a text so that HTML shows it as it stands. */
export const toHtmlText = (text: string): string =>
  text.replace(/[&<>"']/g, (character) => entities[character] ?? character);
