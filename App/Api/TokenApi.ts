import { toRefreshToken, type RawRefreshedToken, type RefreshedToken } from 'App/Mappers/Token/mappers';
import { BuildSettings } from 'App/Platform/BuildSettings';

import { getHttpClient, type Host } from './HttpClient';

const CLIENT_ID = 'hydra_frontend';

export const postRefreshToken = async (
  host: Host,
  { refreshToken }: { refreshToken: string },
): Promise<RefreshedToken> => {
  const client = getHttpClient({ ...host, auth: { username: CLIENT_ID, password: BuildSettings.OAUTH_CLIENT_SECRET } });
  const { data } = await client.post<RawRefreshedToken>('/oauth2/token', {
    grant_type: 'refresh_token',
    refresh_token: refreshToken,
  });
  return toRefreshToken(data);
};
