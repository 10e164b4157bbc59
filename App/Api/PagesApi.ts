import { toPage } from 'App/Mappers/Pages/mappers';
import type { CustomPage } from 'App/Mappers/Pages/records';

import { getHttpClient, toPathSegment, type Session } from './HttpClient';

export const getPage = async (
  session: Session,
  { pageId, language }: { pageId: string; language: string },
): Promise<CustomPage> => {
  const { data } = await getHttpClient(session).get(`/pages/v1/pages/${toPathSegment(pageId)}`);
  return toPage(data.data, language);
};
