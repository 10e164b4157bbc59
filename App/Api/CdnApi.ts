import { toCdnData, type CdnData, type RawCdnData } from 'App/Mappers/Cdn/mappers';

import { getHttpClient } from './HttpClient';

export const getCdnData = async (baseUrl: string, accessToken: string): Promise<CdnData> => {
  const { data: body } = await getHttpClient({ baseUrl, accessToken }).get<{ data: RawCdnData }>(
    '/manage/v1/cdn-cookies/urls',
  );
  return toCdnData(body.data);
};
