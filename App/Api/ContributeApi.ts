import { toOpenGraphTag } from 'App/Mappers/Contribute/mappers';
import type { OpenGraphTag } from 'App/Mappers/Contribute/records';

import { getHttpClient, type Session } from './HttpClient';

/** What the page behind a link says about itself; the platform fetches it. */
export const getOpenGraphTags = async (session: Session, { url }: { url: string }): Promise<OpenGraphTag> => {
  const { data } = await getHttpClient(session).get('/share/v1/link/meta', { params: { url } });
  return toOpenGraphTag(data?.data);
};
