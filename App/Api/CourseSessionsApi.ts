import { requireRecord } from 'App/Mappers/answerFields';
import * as Mappers from 'App/Mappers/Course/sessionMappers';
import type { CourseInstructor } from 'App/Mappers/Course/sessionRecords';
import type { CdnAccess } from 'App/Utils/Urls/CdnAccess';

import { toCoursePath, toEnrollmentPath } from './CourseApi';
import { getHttpClient, orGone, type Session, toPathSegment } from './HttpClient';

interface OfSession {
  courseId: string;
  sessionId: string;
}

const toEventPath = (eventId: string) => `/course/v1/events/${toPathSegment(eventId)}`;

/** The course's `instructors` lend their pictures to those of its sessions. */
export const getClassroomSessionDetails = async (
  session: Session,
  { courseId, instructors }: { courseId: string; instructors: readonly CourseInstructor[] },
) => {
  const { data } = await getHttpClient(session).get(`${toCoursePath(courseId)}/sessions`);
  return Mappers.toClassroomSessionsDetails(data.data, instructors);
};

export const getWebinarSessionDetails = async (session: Session, { courseId }: { courseId: string }) => {
  const { data } = await getHttpClient(session).get(`${toCoursePath(courseId)}/sessions`);
  return Mappers.toWebinarSessionsDetails(data.data);
};

export const changeClassroomSession = async (
  session: Session,
  { courseId, newSessionId, oldSessionId }: { courseId: string; newSessionId: string; oldSessionId: string },
): Promise<void> => {
  await getHttpClient(session).put('/learn/v1/courses/switch_sessions', {
    new_session_id: newSessionId,
    old_session_id: oldSessionId,
    course_id: courseId,
  });
};

export const unenrollClassroomSession = async (session: Session, { courseId, sessionId }: OfSession): Promise<void> => {
  const path = `${toEnrollmentPath(session, courseId)}/session/${toPathSegment(sessionId)}`;
  await getHttpClient(session).delete(path, orGone);
};

export const joinWebinar = async (
  session: Session,
  { courseId, sessionId, sessionDateId }: OfSession & { sessionDateId: string },
) => {
  const { data } = await getHttpClient(session).get(
    `${toCoursePath(courseId)}/session/${toPathSegment(sessionId)}/date/${toPathSegment(sessionDateId)}/join`,
  );
  return Mappers.toJoinUrl(data.data);
};

export const joinWebTool = async (session: Session, { eventId }: { eventId: string }) => {
  const { data } = await getHttpClient(session).get(`${toEventPath(eventId)}/join_webtool`);
  return Mappers.toJoinUrl(data.data);
};

export const getIltEventWatchRecording = async (
  session: Session,
  { eventId, cdn }: { eventId: string; cdn: CdnAccess },
) => {
  const { data } = await getHttpClient(session).get(`${toEventPath(eventId)}/watch_recording`);
  return Mappers.toILTEventRecording(requireRecord(data.data.recording, 'recording'), cdn);
};
