import type { Dayjs } from 'dayjs';

import { t, type TranslationKey } from 'App/I18n/i18n';
import type { CourseExtended } from 'App/Mappers/Course/records';
import { checkEnterStatus, EnterStatus, getEnterStatus } from 'App/Mappers/Course/statuses';
import { MODERATOR_ENROLLED } from 'App/Utils/Constants/courses';

import { getClassroomSessions, isSessionOpen } from '../../Sessions/shared/sessionRules';
import { isEnrolled } from '../shared/courseFacts';
import type { CourseDesign } from '../shared/courseRules';

interface ClassroomSituation {
  course: CourseExtended;
  design: CourseDesign;
  now: Dayjs;
  /** An enrolled power user, or in the current design an instructor: they may enter whatever the status says. */
  isStaff: boolean;
  canJoinEvent: boolean;
}

interface ClassroomButton {
  label: TranslationKey;
  action: 'enroll' | 'chooseSession' | 'join';
}

export const hasOpenSession = ({ course, design, now }: Pick<ClassroomSituation, 'course' | 'design' | 'now'>) =>
  getClassroomSessions(course).some((session) => isSessionOpen(session, now, design === 'current' ? 'end' : 'day'));

export const getClassroomButton = (situation: ClassroomSituation): ClassroomButton | undefined => {
  const { course, design, isStaff, canJoinEvent } = situation;
  const isCurrent = design === 'current';
  const sessions = getClassroomSessions(course);
  const hasOwnSession = sessions.some((session) => session.isEnrolled);

  // A course with sessions is entered through one of them.
  const action = sessions.length > 0 ? 'chooseSession' : 'enroll';
  const enroll = { label: 'catalog.Enroll', action } as const;
  const browse = { label: 'mobile.browse sessions', action } as const;
  const choose =
    hasOpenSession(situation) && !hasOwnSession ? ({ label: 'mobile.choose session', action } as const) : undefined;

  switch (isStaff ? EnterStatus.PLAY : getEnterStatus(course)) {
    case EnterStatus.PLAY:
      if (canJoinEvent) return { label: 'standard.join the webinar', action: 'join' };
      return isCurrent && !isEnrolled(course) && !hasOwnSession ? enroll : choose;
    case EnterStatus.ENROLL:
      if (isCurrent) return isEnrolled(course) ? choose : enroll;
      return choose ?? enroll;
    case EnterStatus.BUY:
      return hasOpenSession(situation) ? browse : undefined;
    case EnterStatus.IN_WAITING_LIST_ENROLL:
      return isCurrent ? browse : undefined;
    default:
      return undefined;
  }
};

/** For a course in which an administrator approves every enrolment. */
export const getApprovalNotice = (course: CourseExtended) => {
  const isOnList = checkEnterStatus(course, [EnterStatus.IN_WAITING_LIST_PLAY]);
  const isBeforeList = checkEnterStatus(course, [EnterStatus.IN_WAITING_LIST_ENROLL]);
  if (course.enrollmentPolicy !== MODERATOR_ENROLLED || !(isOnList || isBeforeList)) return undefined;
  return {
    title: t('mobile.Enrollment upon Admin Approval'),
    subtitle: t(
      isOnList
        ? 'mobile.You have been placed on the course waiting list, In order to attend session events and view training material, your enrollment needs to be approved by the Administrator'
        : 'mobile.You can browse course sessions and book on the waiting list, but you need to wait for Administrator approval to attend the course',
    ),
  };
};
