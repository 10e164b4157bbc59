import type { RawLogin } from 'App/Mappers/Session/answer';
import { toLogin } from 'App/Mappers/Session/mappers';
import type { Login } from 'App/Mappers/Session/records';
import { decodeText, getHost, getUrlParamValue, isSecureUrl, removeUrlProtocol } from 'App/Utils/Urls/UrlHelpers';

/** Longer ones in a query are tokens of other services. */
const MAX_TOKEN_LENGTH = 255;

interface SignInPage {
  /** Why the platform refused; an empty text when it gave no reason. */
  error?: string;
  login?: Login;
}

/** "…/signed-in;access_token=abc;id_user=12". An address that carries another one speaks for that one, not for itself. */
const readPieces = (url: string): Partial<Record<string, string>> | undefined => {
  const [page = '', ...pieces] = url.split(';');
  if (pieces.length === 0 || removeUrlProtocol(decodeText(page)).includes('://')) return undefined;
  return Object.fromEntries(
    pieces.map((piece) => {
      const [key = '', value = ''] = piece.split('=');
      return [key, decodeText(value)];
    }),
  );
};

const readToken = (answer: string): Partial<RawLogin> => {
  try {
    const parsed = JSON.parse(answer) as { token?: Partial<RawLogin> } | null;
    return parsed?.token ?? {};
  } catch {
    return {};
  }
};

const readQuery = (url: string): Partial<RawLogin> => {
  const answer = getUrlParamValue(url, 'oauth2_response');
  if (answer) return readToken(answer);
  const token = getUrlParamValue(url, 'access_token');
  return token.length > MAX_TOKEN_LENGTH ? {} : { access_token: token };
};

/** What a page's address says about the sign-in. Only the platform's own pages are asked: any other could name any account. */
export const parseUrl = (url: string, platformAddresses: readonly (string | undefined)[]): SignInPage => {
  const host = getHost(url);
  if (!host || !isSecureUrl(url) || !platformAddresses.some((address = '') => getHost(address) === host)) return {};
  const pieces = readPieces(url);
  if (pieces?.error !== undefined) return { error: pieces.error };
  const login = toLogin((pieces as Partial<RawLogin> | undefined) ?? readQuery(url));
  return login.accessToken ? { login } : {};
};
