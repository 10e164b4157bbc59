import * as Mappers from 'App/Mappers/ActivityStream/mappers';
import type { ActivityPage, ActivityPaging } from 'App/Mappers/ActivityStream/records';

import { getHttpClient, type Session } from './HttpClient';

/** The first page, or the one after the page that brought `extraData`. */
export const getActivityStreamFromWidget = async (
  session: Session,
  { extraData }: { extraData: ActivityPaging | undefined },
): Promise<ActivityPage> => {
  const { data } = await getHttpClient(session).get('/zeph/widget/v1/activity_stream', {
    params: extraData
      ? Mappers.toCreateActivityStreamOtherRequest(session.userId, extraData)
      : Mappers.toCreateActivityStreamFirstRequest(session.userId),
  });
  return Mappers.toActivityStreamResponse(data);
};
