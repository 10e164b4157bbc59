import { URL_REGEX } from 'App/Utils/Urls/Regexes';

/** Neither a port ("acme.example:8080") nor a sentence ("Read: acme.example") makes a scheme. */
const SCHEME = /^([a-z][a-z\d+.-]*):(?!\s|\d+(?:[/?#\s]|$))/i;

/** The address that a typed or pasted text stands for, if any. */
export const toWebAddress = (text: string): string | undefined => {
  const trimmed = text.trim();
  const scheme = SCHEME.exec(trimmed)?.[1];
  if (scheme && !/^(?:https?|ftp)$/i.test(scheme)) return undefined;
  const found = URL_REGEX.exec(trimmed)?.[0];
  return found && !/\s/.test(trimmed) ? trimmed : found;
};
