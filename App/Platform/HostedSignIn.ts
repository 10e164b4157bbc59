/*
 * Derives the sign-in, token and return addresses from the tenant's address and leaves the flow
 * itself to `signInWithCode`.
 */
import { signInWithCode } from './codeFlow';
import { DeviceInfo } from './DeviceInfo';
import type { HostedSignIn as Contract } from './HostedSignIn.types';

/** The form that companies have entered at their provider for apps. */
const getAppUrl = (host: string) => {
  const { appId, system } = DeviceInfo;
  return `${appId}.auth0://${host}/${system}/${appId}/callback`;
};

export const HostedSignIn: Contract = {
  // `audience` is sent only when it is set.
  signIn: ({ address, clientId, audience }) =>
    signInWithCode({
      authorizationUrl: `${address}/authorize`,
      tokenUrl: `${address}/oauth/token`,
      clientId,
      redirectUrl: getAppUrl(address.replace(/^https?:\/\//, '')),
      parameters: { prompt: 'login', ...(audience && { audience }) },
    }),
};
