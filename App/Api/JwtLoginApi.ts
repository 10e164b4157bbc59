import { type OemInfo, toJwtToken, toLoginWithJwt, toOemInfo } from 'App/Mappers/JwtLogin/mappers';
import type { RawLogin } from 'App/Mappers/Session/answer';
import type { Login } from 'App/Mappers/Session/records';
import { BuildSettings } from 'App/Platform/BuildSettings';

import { getHttpClient, toPathSegment, type Host } from './HttpClient';

/** Signs in with a token that another service has signed for the learner. */
export const loginWithJwt = async (host: Host, { assertion }: { assertion: string }): Promise<Login> => {
  const body = { grant_type: 'urn:ietf:params:oauth:grant-type:jwt-bearer', assertion };
  const { data } = await getHttpClient(host).post<RawLogin>('/oauth2/token', body);
  return toLoginWithJwt(data);
};

/** `host` is the OEM service. */
export const fetchLmsInfo = async (host: Host, { company }: { company: string }): Promise<OemInfo> => {
  const path = BuildSettings.OEM_FETCH_LMS_INFO.replace('{company}', () => toPathSegment(company.trim()));
  const { data } = await getHttpClient(host).get(path);
  return toOemInfo(data);
};

/** Asks the company's own service to vouch for the learner. The credentials go to the host of `authUrl` and to no other. */
export const getJwtToken = async ({
  authUrl,
  username,
  password,
}: {
  authUrl: string;
  username: string;
  password: string;
}): Promise<{ jwt: string }> => {
  const client = getHttpClient({ baseUrl: new URL(authUrl).origin, auth: { username, password } });
  const { data } = await client.get(authUrl);
  return toJwtToken(data);
};
