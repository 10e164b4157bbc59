/*
 * Combines a course's sessions with separately fetched details, matched by session id. Sessions
 * that only the details know are appended and run through the same merge, which gives them their
 * places and classrooms too. Inputs are never changed.
 */
import type { CourseSession, CourseSessionsDetails } from './sessionRecords';

const mergeDetails = (session: CourseSession, details: CourseSessionsDetails): CourseSession => {
  const detail = details.sessions.find(({ id }) => id === session.id);
  // Without details the session stays as the course gave it.
  if (!detail) return session;
  const common = {
    scoreBase: detail.scoreBase,
    sources: [...new Set([...session.sources, ...detail.sources])],
    locations: session.locations.map((own) => ({ ...own, ...details.locations.find(({ id }) => id === own.id) })),
    instructors: [...session.instructors, ...detail.instructors].filter(
      (instructor, index, all) => all.findIndex(({ username }) => username === instructor.username) === index,
    ),
    classroomLocations: details.classroomLocations,
  };
  // Webinar details win even over a session of another type.
  if (detail.type === 'webinar') return { ...session, ...common, type: detail.type, dates: detail.dates };
  // Classroom details can't fill a session of another type, which is kept unchanged.
  if (session.type !== detail.type) return session;
  const { dates, beginDay, endDay, evaluation } = detail;
  return { ...session, ...common, dates, beginDay, endDay, evaluation };
};

/** The course's sessions with their details, followed by those that only the details know. */
export const mergeSessions = (sessions: readonly CourseSession[], details: CourseSessionsDetails): CourseSession[] => {
  const others = details.sessions.filter(({ id }) => !sessions.some((session) => session.id === id));
  return [...sessions, ...others].map((session) => mergeDetails(session, details));
};
