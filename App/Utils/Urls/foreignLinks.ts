import { buildUrlWithProtocol, getProperDomain } from './UrlHelpers';

const MAIL_OR_CALL = /^(?:mailto|tel):/i;
/** What stands before the first colon, unless a port follows it: "acme.example:8080/x" has no scheme. */
const SCHEME = /^([a-z][a-z\d+.-]*):(?!\d+(?:[/?#]|$))/i;

/** Browsers drop these characters, so that a scheme can hide behind them. */
export const withoutHiddenCharacters = (text: string) =>
  text
    .replace(/[\t\n\r]/g, '')
    // oxlint-disable-next-line no-control-regex
    .replace(/^[\0- ]+/, '')
    .trimEnd();

export const isMailOrCall = (link: string) => MAIL_OR_CALL.test(link);

/**
 * A link that somebody else has written, as an address that the system may be given: a web page, a mail or a call.
 * Nothing for any other scheme, which could start another app, run a script, or be one of the client's own links.
 */
export const toHarmlessUrl = (text: string): string | undefined => {
  const link = withoutHiddenCharacters(text);
  if (isMailOrCall(link)) return link;
  const scheme = SCHEME.exec(link)?.[1]?.toLowerCase();
  if (scheme && scheme !== 'https' && scheme !== 'http') return undefined;
  const url = getProperDomain(link) && buildUrlWithProtocol(link);
  return url && /^https?:\/\//i.test(url) ? url : undefined;
};
