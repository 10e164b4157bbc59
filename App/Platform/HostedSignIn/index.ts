/*
 * Signs in at a tenant by building its addresses and handing them to `signInWithCode`, whose
 * tokens are returned as they come.
 */
import { DeviceInfo } from '../DeviceInfo';
import { signInWithCode } from '../shared/codeFlow';
import type { HostedSignIn as Contract } from './types';

/** The form that companies have entered at their provider for apps. */
const getAppUrl = (host: string) => {
  const { appId, system } = DeviceInfo;
  return `${appId}.auth0://${host}/${system}/${appId}/callback`;
};

export const HostedSignIn: Contract = {
  signIn: ({ address, clientId, audience }) =>
    signInWithCode({
      authorizationUrl: `${address}/authorize`,
      tokenUrl: `${address}/oauth/token`,
      clientId,
      redirectUrl: getAppUrl(address.replace(/^https?:\/\//, '')),
      parameters: { prompt: 'login', ...(audience && { audience }) },
    }),
};
