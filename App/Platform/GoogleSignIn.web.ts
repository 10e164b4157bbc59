/*
 * Signs in with Google in the browser by the code flow. It reads the issuer's discovery document
 * for the two endpoints, hands them to `signInWithCode` and returns only the id token.
 */
import { BuildSettings } from './BuildSettings';
import { signInWithCode } from './codeFlow';
import type { GoogleSignIn as Contract } from './GoogleSignIn.types';
import { FacilityUnavailableError } from './PlatformErrors';

/** Where the provider shows its page and gives its tokens. */
const readEndpoints = async (issuer: string): Promise<{ authorization_endpoint: string; token_endpoint: string }> => {
  const answer = await fetch(`${issuer}/.well-known/openid-configuration`);
  // `fetch` resolves for error statuses too, so without this an error answer would be read as the
  // endpoints.
  if (!answer.ok) throw new Error(`The identity provider answered ${answer.status}`);
  return answer.json();
};

export const GoogleSignIn: Contract = {
  async signIn({ webClientId }) {
    const { GOOGLE_ISSUER_URL: issuer } = BuildSettings;
    // Checked before any request, as neither the discovery nor the flow can start without both.
    if (!issuer || !webClientId) throw new FacilityUnavailableError('Google sign-in');
    const endpoints = await readEndpoints(issuer);
    const { idToken } = await signInWithCode({
      authorizationUrl: endpoints.authorization_endpoint,
      tokenUrl: endpoints.token_endpoint,
      clientId: webClientId,
      redirectUrl: '',
      parameters: { prompt: 'select_account' },
    });
    return idToken;
  },
  // The page asks for the account each time.
  signOut: async () => undefined,
};
