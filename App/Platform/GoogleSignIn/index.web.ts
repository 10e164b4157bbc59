/*
 * Runs Google sign-in in the browser as a code flow. The issuer's discovery document names the
 * sign-in page and the token address, and `signInWithCode` does the rest; only its id token is
 * passed on.
 */
import { BuildSettings } from '../BuildSettings';
import { requestJson, signInWithCode } from '../shared/codeFlow';
import { FacilityUnavailableError } from '../shared/PlatformErrors';
import type { GoogleSignIn as Contract } from './types';

/** Where the provider shows its page and gives its tokens. */
interface Endpoints {
  authorization_endpoint: string;
  token_endpoint: string;
}

export const GoogleSignIn: Contract = {
  async signIn({ webClientId }) {
    const { GOOGLE_ISSUER_URL: issuer } = BuildSettings;
    // Either value missing means that this build or client has no Google sign-in, so no request is
    // sent.
    if (!issuer || !webClientId) throw new FacilityUnavailableError('Google sign-in');
    // `Partial`, because the type is only claimed for what the server sends; the check below makes
    // both addresses certain to be there.
    const endpoints = await requestJson<Partial<Endpoints>>(`${issuer}/.well-known/openid-configuration`);
    const { authorization_endpoint: authorizationUrl, token_endpoint: tokenUrl } = endpoints;
    if (!authorizationUrl || !tokenUrl) throw new Error('The identity provider names no sign-in page');
    const { idToken } = await signInWithCode({
      authorizationUrl,
      tokenUrl,
      clientId: webClientId,
      redirectUrl: '',
      parameters: { prompt: 'select_account' },
    });
    return idToken;
  },
  // The page asks for the account each time.
  signOut: async () => undefined,
};
