import { toAdditionalEnrollmentFields, toEnrollCourseResponse } from 'App/Mappers/Course/enrolmentMappers';
import type { EnrollmentAnswers } from 'App/Mappers/Course/records';
import { toLearningPlan } from 'App/Mappers/LearningPlan/mappers';
import type { LearningPlan } from 'App/Mappers/LearningPlan/records';
import { isEmpty } from 'App/Utils/Basics/records';
import type { CdnAccess } from 'App/Utils/Urls/CdnAccess';

import { getHttpClient, type Session, toPathSegment } from './HttpClient';

const LEARNER_LEVEL = '3';

interface OfPlan {
  learningPlanId: string;
}

const toPlanPath = (learningPlanId: string) => `/learn/v1/lp/${toPathSegment(learningPlanId)}`;

export const getLearningPlan = async (
  session: Session,
  { learningPlanId, cdn }: OfPlan & { cdn: CdnAccess },
): Promise<LearningPlan> => {
  const { data } = await getHttpClient(session).get(toPlanPath(learningPlanId));
  return toLearningPlan(data.data, cdn);
};

export const getCourseAdditionalEnrollmentFields = async (session: Session, { learningPlanId }: OfPlan) => {
  const { data } = await getHttpClient(session).get('/manage/v1/enrollment_fields', {
    params: { lp_id: learningPlanId },
  });
  return toAdditionalEnrollmentFields(data.data);
};

export const enrollLp = async (
  session: Session,
  { learningPlanId, enrollmentFields = {} }: OfPlan & { enrollmentFields?: EnrollmentAnswers | undefined },
) => {
  const { data } = await getHttpClient(session).post('/learn/v1/lp/enroll', {
    level: LEARNER_LEVEL,
    enrollment_fields: isEmpty(enrollmentFields) ? undefined : enrollmentFields,
    id_lp: learningPlanId,
    id_user: session.userId,
  });
  return toEnrollCourseResponse(data.data);
};
