import type { Dayjs } from 'dayjs';

import type { CourseExtended } from 'App/Mappers/Course/records';
import type { ClassroomSession } from 'App/Mappers/Course/sessionRecords';
import { Screen } from 'App/Navigation/Screens';
import { toPlainText } from 'App/Utils/Basics/Html/toPlainText';

import type { CourseDesign } from '../../Courses/shared/courseRules';
import { getClassroomSessions, isSeatAvailable, isSessionOpen, type OpenUntil } from '../shared/sessionRules';

interface SessionList {
  design: CourseDesign;
  openUntil: OpenUntil;
  /** Which of the open sessions it shows. */
  offers: (session: ClassroomSession) => boolean;
}

const isAnother = ({ isEnrolled }: ClassroomSession) => !isEnrolled;

/** All in which the lists for choosing and for changing a session differ. */
export const sessionLists = {
  [Screen.CHOOSE_SESSION]: {
    design: 'classic',
    openUntil: 'begin',
    offers: ({ sources }) => sources.includes('course'),
  },
  [Screen.ILT_CHOOSE_SESSION]: { design: 'current', openUntil: 'end', offers: () => true },
  [Screen.SWITCH_SESSION]: { design: 'classic', openUntil: 'begin', offers: isAnother },
  [Screen.ILT_SWITCH_SESSION]: { design: 'current', openUntil: 'begin', offers: isAnother },
} satisfies Record<string, SessionList>;

const sessionToString = ({ name, description = '', locations }: ClassroomSession) =>
  [
    name,
    toPlainText(description),
    ...locations.flatMap((location) => [location.name, location.country, location.address]),
  ].join(' ');

interface ListQuery {
  list: SessionList;
  filter: string;
  now: Dayjs;
  oldSessionId?: string | undefined;
}

export const listSessions = (course: CourseExtended | undefined, { list, filter, now, oldSessionId }: ListQuery) => {
  const open = getClassroomSessions(course).filter((session) => isSessionOpen(session, now, list.openUntil));
  const isCurrent = list.design === 'current';
  const locksFull = isCurrent && course !== undefined && !course.allowOverbooking;
  return {
    /** The one that the learner is changing. */
    enrolledSession: isCurrent ? open.find(({ id }) => id === oldSessionId) : undefined,
    rows: open
      .filter(
        (session) => list.offers(session) && sessionToString(session).toLowerCase().includes(filter.toLowerCase()),
      )
      .map((session) => ({ session, isLocked: locksFull && !isSeatAvailable(course, session) })),
  };
};
