import { AuthBrowser } from './AuthBrowser';
import { DeviceInfo } from './DeviceInfo';
import { Digests } from './Digests';
import type { HostedSignIn as Contract } from './HostedSignIn.types';
import { CancelledByUserError } from './PlatformErrors';

const toHex = (bytes: Uint8Array) => Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');

/** From hexadecimal digits to the alphabet that fits into addresses. */
const toBase64Url = (hex: string) =>
  btoa(hex.replace(/../g, (digits) => String.fromCharCode(Number.parseInt(digits, 16))))
    .replaceAll('+', '-')
    .replaceAll('/', '_')
    .replaceAll('=', '');

/** The form that companies have entered at their provider for apps. */
const getAppUrl = (domain: string) => {
  const { appId, system } = DeviceInfo;
  return `${appId}.auth0://${domain}/${system}/${appId}/callback`;
};

const requestTokens = async (domain: string, body: Record<string, string>) => {
  const answer = await fetch(`https://${domain}/oauth/token`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
  });
  const { access_token: accessToken, id_token: idToken } = await answer.json();
  if (!answer.ok || !idToken) throw new Error(`The identity provider answered ${answer.status}`);
  return { accessToken, idToken };
};

/**
 * The code flow for clients that can keep no secret: only whoever made `verifier` can turn the code into tokens.
 */
export const HostedSignIn: Contract = {
  async signIn({ domain, clientId, audience }) {
    const redirectUrl = AuthBrowser.getReturnUrl(getAppUrl(domain));
    const verifier = toHex(Digests.getRandomBytes(32));
    const state = toHex(Digests.getRandomBytes(16));
    const query = new URLSearchParams({
      response_type: 'code',
      client_id: clientId,
      redirect_uri: redirectUrl,
      scope: 'openid email profile',
      prompt: 'login',
      state,
      code_challenge: toBase64Url(await Digests.digest('SHA-256', verifier)),
      code_challenge_method: 'S256',
      ...(audience && { audience }),
    });
    const returnedTo = await AuthBrowser.authenticate(`https://${domain}/authorize?${query}`, redirectUrl);
    if (!returnedTo) throw new CancelledByUserError('Sign-in');

    const answer = new URLSearchParams(returnedTo.slice(returnedTo.indexOf('?') + 1));
    const code = answer.get('code');
    if (!code || answer.get('state') !== state) throw new Error(answer.get('error_description') ?? 'The sign-in page gave no valid answer');
    return requestTokens(domain, { grant_type: 'authorization_code', client_id: clientId, code, code_verifier: verifier, redirect_uri: redirectUrl });
  },
};
