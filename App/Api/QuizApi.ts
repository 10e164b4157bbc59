import type { RawQuizLaunchParams } from 'App/Mappers/Quiz/answer';
import { toAcknowledge, toPlayParams } from 'App/Mappers/Quiz/mappers';
import type { QuizTrackAction } from 'App/Mappers/Quiz/records';
import { toTrackAction } from 'App/Mappers/Quiz/requests';

import { getHttpClient, type Session, toPathSegment } from './HttpClient';
import * as LoApi from './LoApi';

export const getPlayParams = async (session: Session, { loId }: { loId: string }) => {
  const { data } = await getHttpClient(session).get<{ data?: { launch_params?: RawQuizLaunchParams } }>(
    `/learn/v1/lo/${toPathSegment(loId)}/play`,
    { params: { context: LoApi.CONTEXT } },
  );
  return toPlayParams(data.data?.launch_params);
};

/** One step of an attempt. */
export const track = async (
  session: Session,
  { loId, trackAction }: { loId: string; trackAction: QuizTrackAction },
) => {
  const answer = await LoApi.track(session, { loId, payload: { track: toTrackAction(trackAction) } });
  return toAcknowledge(answer.data?.acknowledge);
};
