import { requireRecords } from 'App/Mappers/answerFields';
import { type ChipData, type RawChip, toChip } from 'App/Mappers/Channels/chips';
import { toOpenGraphTag } from 'App/Mappers/Contribute/mappers';
import type { OpenGraphTag } from 'App/Mappers/Contribute/records';

import { getHttpClient, type Session } from './HttpClient';

/** The channels that the learner may publish in. */
export const getChannels = async (session: Session): Promise<ChipData[]> => {
  const { data } = await getHttpClient(session).get('/manage/v1/channels', { params: { page_size: -1 } });
  return requireRecords<RawChip>(data.data?.items, 'items')
    .filter(({ can_upload }) => can_upload)
    .map(toChip);
};

/** What the page behind a link says about itself; the platform fetches it. */
export const getOpenGraphTags = async (session: Session, { url }: { url: string }): Promise<OpenGraphTag> => {
  const { data } = await getHttpClient(session).get('/share/v1/link/meta', { params: { url } });
  return toOpenGraphTag(data?.data);
};
