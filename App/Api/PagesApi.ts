import { type CustomPage, toPage } from 'App/Mappers/Pages/mappers';

import { getHttpClient, toPathSegment } from './HttpClient';

export const getPage = async (
  baseUrl: string,
  accessToken: string,
  pageId: string,
  language: string,
): Promise<CustomPage> => {
  const { data } = await getHttpClient({ baseUrl, accessToken }).get(`/pages/v1/pages/${toPathSegment(pageId)}`);
  return toPage(data.data, language);
};
