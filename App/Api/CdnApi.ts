import { toCdnData, type CdnData, type RawCdnData } from 'App/Mappers/Cdn/mappers';

import { getHttpClient, type Session } from './HttpClient';

export const getCdnData = async (session: Session): Promise<CdnData> => {
  const { data: body } = await getHttpClient(session).get<{ data: RawCdnData }>('/manage/v1/cdn-cookies/urls');
  return toCdnData(body.data);
};
