import { requireList, requireRecord, toFlag, toText } from 'App/Mappers/answerFields';
import {
  type MarketplaceImport,
  toAdditionalEnrollmentFields,
  toEnrollCourseResponse,
  toVirtualEnrollRequest,
} from 'App/Mappers/Course/enrolmentMappers';
import * as Mappers from 'App/Mappers/Course/mappers';
import type { CourseExtended, EnrollmentAnswers } from 'App/Mappers/Course/records';
import { GO1_ID, LIL_ID, VirtualCatalogId } from 'App/Utils/Constants/catalogs';
import type { CdnAccess } from 'App/Utils/Urls/CdnAccess';

import { getHttpClient, orGone, type Session, toPathSegment } from './HttpClient';
import { afterLostAnswer } from './lostAnswers';

/** The platform's own ids stay below those of this marketplace. */
const LAST_OWN_ID = 1_000_000;
const LEARNER_LEVEL = '3';

interface OfCourse {
  courseId: string;
}

export const toCoursePath = (courseId: string): string => `/learn/v1/courses/${toPathSegment(courseId)}`;

export const toEnrollmentPath = ({ userId }: Session, courseId: string): string =>
  `/learn/v1/enrollments/${toPathSegment(courseId)}/${toPathSegment(userId)}`;

/** A course that came from a marketplace keeps its provider after the import; its id tells where it lives. */
export const getCourse = async (
  session: Session,
  { courseId, virtualProvider, cdn }: OfCourse & { virtualProvider?: string | undefined; cdn: CdnAccess },
): Promise<CourseExtended> => {
  const client = getHttpClient(session);
  if (virtualProvider === LIL_ID && courseId.includes('lynda')) {
    const { data } = await client.get('/marketplace/v1/providers/course2', {
      params: {
        provider_id: VirtualCatalogId.LIL,
        load_size: 1,
        start_from: 0,
        get_total_count: 1,
        course_id: courseId,
      },
    });
    return Mappers.toCourseNotImported(data.data.course_data[0]);
  }
  if (virtualProvider === GO1_ID && Number.parseInt(courseId, 10) > LAST_OWN_ID) {
    const { data } = await client.get(`/marketplace/v1/go1/course/${toPathSegment(courseId)}`);
    return Mappers.toCourseNotImported(data.data);
  }
  const { data } = await client.get(toCoursePath(courseId));
  return Mappers.toCourseImported(data.data, cdn);
};

export const getWidgets = async (session: Session, { courseId }: OfCourse) => {
  const { data } = await getHttpClient(session).get(`${toCoursePath(courseId)}/widgets`);
  return Mappers.toCourseWidgets(data.data);
};

// Enrolment

export const getCourseAdditionalEnrollmentFields = async (session: Session, { courseId }: OfCourse) => {
  const { data } = await getHttpClient(session).get('/manage/v1/enrollment_fields', {
    params: { course_id: courseId },
  });
  return toAdditionalEnrollmentFields(data.data);
};

interface Enrolment extends OfCourse {
  enrollmentFields?: EnrollmentAnswers | undefined;
  sessionId?: string | undefined;
}

export const enrollCourse = async (session: Session, { courseId, enrollmentFields, sessionId }: Enrolment) => {
  const { data } = await getHttpClient(session).post(toEnrollmentPath(session, courseId), {
    level: LEARNER_LEVEL,
    enrollment_fields: enrollmentFields,
    session_id: sessionId || undefined,
  });
  return toEnrollCourseResponse(data.data);
};

export const unenrollCourse = async (session: Session, { courseId }: OfCourse): Promise<void> => {
  await getHttpClient(session).delete(toEnrollmentPath(session, courseId), orGone);
};

/** The id of the course that the platform has made of it; empty when it has made none. */
export const importCourse = async (session: Session, offer: Omit<MarketplaceImport, 'userId'>): Promise<string> => {
  const body = toVirtualEnrollRequest({ ...offer, userId: session.userId });
  const { data } = await getHttpClient(session).post('/marketplace/v1/providers/course', body);
  return toText(requireList(data.data.coursesIds, 'coursesIds')[0]);
};

// The learner's opinion. The platform refuses with `success: false`, not with an error.

const hasSucceeded = (answer: { data?: { success?: unknown } }) => toFlag(requireRecord(answer.data, 'data').success);

/** Nobody rates a course twice, so after a lost answer a refusal says that the rating has arrived. */
export const rating = afterLostAnswer<OfCourse & { stars: number }, boolean>(
  ({ courseId }) => courseId,
  async (session, { courseId, stars }, lostAt) => {
    const { data } = await getHttpClient(session).post(`${toCoursePath(courseId)}/rating`, { rating: stars });
    return hasSucceeded(data) || lostAt !== undefined;
  },
);

export const getNewRating = async (session: Session, { courseId }: OfCourse) => {
  const { data } = await getHttpClient(session).get(`${toCoursePath(courseId)}/rating`);
  return Mappers.toCourseRating(data.data);
};

// Progress that was made without a connection. The batches give the whole answer.

interface Batch extends OfCourse {
  body: object;
}

const toBatchPath = (courseId: string, kind: string) =>
  `/course/v1/courses/${toPathSegment(courseId)}/los/${kind}/batch`;

export const putTrackingBatch = async (session: Session, { courseId, body }: Batch): Promise<unknown> => {
  // The app's name in Base64, by which the platform knows that a phone reports.
  const headers = { 'X-Varnex-Mobile': 'TWl2b3Jh' };
  const { data } = await getHttpClient(session).post(toBatchPath(courseId, 'track'), body, { headers });
  return data;
};

export const putSessionsTimeBatch = async (session: Session, { courseId, body }: Batch): Promise<unknown> => {
  const { data } = await getHttpClient(session).post(toBatchPath(courseId, 'sessiontime'), body);
  return data;
};

export const getCourseStatus = async (session: Session, { courseId }: OfCourse) => {
  const { data } = await getHttpClient(session).put(`${toCoursePath(courseId)}/trackings`);
  return Mappers.toSyncronizes(data.data);
};
