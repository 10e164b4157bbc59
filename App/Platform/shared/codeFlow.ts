import { AuthBrowser } from '../AuthBrowser';
import { Digests } from '../Digests';
import { createSecret } from './createSecret';
import { CancelledByUserError } from './PlatformErrors';

export interface CodeFlowRequest {
  authorizationUrl: string;
  tokenUrl: string;
  clientId: string;
  /** An address of the app, as the provider knows it. */
  redirectUrl: string;
  /** More of what the provider's page wants to know. */
  parameters?: Record<string, string>;
}

export interface CodeFlowTokens {
  accessToken: string;
  idToken: string;
}

/** From hexadecimal digits to the alphabet that fits into addresses. */
const toBase64Url = (hex: string) =>
  btoa(hex.replace(/../g, (digits) => String.fromCharCode(Number.parseInt(digits, 16))))
    .replaceAll('+', '-')
    .replaceAll('/', '_')
    .replaceAll('=', '');

const readClaims = (idToken: string): { nonce?: unknown; aud?: unknown } => {
  const payload = idToken.split('.')[1] ?? '';
  return JSON.parse(atob(payload.replaceAll('-', '+').replaceAll('_', '/')));
};

const TIMEOUT_MS = 60_000;

/** Asks the provider itself. A lost connection and an answer that does not come carry the code by which callers tell them. */
export const requestJson = async <Answer>(url: string, options: RequestInit = {}): Promise<Answer> => {
  const abort = new AbortController();
  const timer = setTimeout(() => abort.abort(), TIMEOUT_MS);
  try {
    const answer = await fetch(url, { ...options, signal: abort.signal }).catch((cause: unknown) => {
      throw Object.assign(new Error('The identity provider is out of reach', { cause }), { code: 'ERR_NETWORK' });
    });
    if (!answer.ok) throw new Error(`The identity provider answered ${answer.status}`);
    return await answer.json();
  } finally {
    clearTimeout(timer);
  }
};

const requestTokens = async (url: string, body: Record<string, string>): Promise<CodeFlowTokens> => {
  const { access_token: accessToken = '', id_token: idToken } = await requestJson<{
    access_token?: string;
    id_token?: string;
  }>(url, {
    method: 'POST',
    headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
    body: new URLSearchParams(body).toString(),
  });
  if (!idToken) throw new Error('The identity provider sent no id token');
  return { accessToken, idToken };
};

/**
 * Sign-in on a provider's own page, for clients that can keep no secret: only whoever made `verifier` can turn the
 * code into tokens, `state` ties the answer to this page, and `nonce` ties the token to this sign-in.
 */
export const signInWithCode = async ({
  authorizationUrl,
  tokenUrl,
  clientId,
  redirectUrl,
  parameters,
}: CodeFlowRequest): Promise<CodeFlowTokens> => {
  const returnUrl = AuthBrowser.getReturnUrl(redirectUrl);
  const verifier = createSecret(32);
  const state = createSecret(16);
  const nonce = createSecret(16);
  const query = new URLSearchParams({
    response_type: 'code',
    client_id: clientId,
    redirect_uri: returnUrl,
    scope: 'openid email profile',
    state,
    nonce,
    code_challenge: toBase64Url(await Digests.digest('SHA-256', verifier)),
    code_challenge_method: 'S256',
    ...parameters,
  });
  const returnedTo = await AuthBrowser.authenticate(`${authorizationUrl}?${query}`, returnUrl);
  if (!returnedTo) throw new CancelledByUserError('Sign-in');

  const answer = new URLSearchParams(returnedTo.slice(returnedTo.indexOf('?') + 1).split('#', 1)[0]);
  if (answer.get('error') === 'access_denied') throw new CancelledByUserError('Sign-in');
  const code = answer.get('code');
  if (!code || answer.get('state') !== state)
    throw new Error(answer.get('error_description') ?? 'The sign-in page gave no valid answer');

  const grant = {
    grant_type: 'authorization_code',
    client_id: clientId,
    code,
    code_verifier: verifier,
    redirect_uri: returnUrl,
  };
  const tokens = await requestTokens(tokenUrl, grant);
  const claims = readClaims(tokens.idToken);
  if (claims.nonce !== nonce || ![claims.aud].flat().includes(clientId))
    throw new Error('The id token belongs to another sign-in');
  return tokens;
};
