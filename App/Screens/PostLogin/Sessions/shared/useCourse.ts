import type { CourseExtended } from 'App/Mappers/Course/records';
import { CourseReducerSelectors } from 'App/Store/Course/selectors';
import { useAppSelector } from 'App/Store/hooks';
import { SessionReducerSelectors } from 'App/Store/Session/selectors';

import { getClassroomSessions } from './sessionRules';

// The screens of sessions ask the platform for nothing: they show what the course screen below them has read.

export const useCourse = (courseId: string) =>
  useAppSelector((state) => CourseReducerSelectors.getCourse(state, { courseId }));

export const useClassroomSession = ({ courseId, sessionId }: { courseId: string; sessionId: string }) => {
  const course = useCourse(courseId);
  return { course, session: getClassroomSessions(course).find(({ id }) => id === sessionId) };
};

export const useEvent = (inputs: { courseId: string; sessionId: string; eventId: string }) => {
  const { course, session } = useClassroomSession(inputs);
  return { course, session, event: session?.dates.find(({ id }) => id === inputs.eventId) };
};

export const useIsInstructor = (course: CourseExtended | undefined): boolean => {
  const userId = useAppSelector(SessionReducerSelectors.getLoggedUserId);
  return course?.instructors.some(({ instructorId }) => instructorId === userId) ?? false;
};
