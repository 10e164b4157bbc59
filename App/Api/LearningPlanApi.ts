import { toLearningPlan } from 'App/Mappers/LearningPlan/mappers';
import type { LearningPlan } from 'App/Mappers/LearningPlan/records';
import type { CdnAccess } from 'App/Utils/Urls/CdnAccess';

import { getHttpClient, type Session, toPathSegment } from './HttpClient';

export const getLearningPlan = async (
  session: Session,
  { learningPlanId, cdn }: { learningPlanId: string; cdn: CdnAccess },
): Promise<LearningPlan> => {
  const { data } = await getHttpClient(session).get(`/learn/v1/lp/${toPathSegment(learningPlanId)}`);
  return toLearningPlan(data.data, cdn);
};
