import { toRefreshToken, type RawRefreshedToken, type RefreshedToken } from 'App/Mappers/Token/mappers';
import { BuildSettings } from 'App/Platform/BuildSettings';

import { getHttpClient } from './HttpClient';

const CLIENT_ID = 'hydra_frontend';

export const postRefreshToken = async (baseUrl: string, refreshToken: string): Promise<RefreshedToken> => {
  const client = getHttpClient({ baseUrl, auth: { username: CLIENT_ID, password: BuildSettings.OAUTH_CLIENT_SECRET } });
  const { data } = await client.post<RawRefreshedToken>('/oauth2/token', {
    grant_type: 'refresh_token',
    refresh_token: refreshToken,
  });
  return toRefreshToken(data);
};
