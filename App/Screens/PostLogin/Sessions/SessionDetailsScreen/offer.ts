import { t } from 'App/I18n/i18n';
import type { CourseExtended } from 'App/Mappers/Course/records';
import type { ClassroomSession } from 'App/Mappers/Course/sessionRecords';
import { checkEnterStatus, EnterStatus, getInternalStatus, InternalStatus } from 'App/Mappers/Course/statuses';

import type { CourseDesign } from '../../Courses/shared/courseRules';
import { holdsSeat, isSeatAvailable } from '../shared/sessionRules';

export interface Offer {
  course: CourseExtended;
  session: ClassroomSession;
  design: CourseDesign;
  isSessionSwitching: boolean;
}

export const isForSale = (course: CourseExtended | undefined): boolean =>
  getInternalStatus(course) === InternalStatus.BUY;

/** Nothing where there is no place to ask for. Whatever it says, the platform decides between a seat and waiting. */
export const getFooterLabel = ({ course, session, design, isSessionSwitching }: Offer): string | undefined => {
  if (isForSale(course) || session.isEnrolled) return undefined;
  if (isSessionSwitching) return t('mobile.Switch to this session');
  const hasToWait = checkEnterStatus(course, [EnterStatus.IN_WAITING_LIST_ENROLL]) || !isSeatAvailable(course, session);
  return t(
    design === 'current' && hasToWait ? 'mobile.Add me to the Waiting List' : 'standard.Enroll into this session',
  );
};

const isFull = ({ maxEnroll, enrollment }: ClassroomSession) =>
  Boolean(
    maxEnroll &&
    enrollment &&
    enrollment.countLearners + enrollment.countInstructors + enrollment.countTutors >= maxEnroll,
  );

/** For a snackbar. The current design tells of a full session in its panel. */
export const getWarning = ({ course, session, design }: Offer): string | undefined => {
  if (isForSale(course)) {
    return t(
      'mobile.You cannot purchase on your mobile app yet, Please purchase courses from the desktop version of your platform, Thank you!',
    );
  }
  if (design === 'current' || holdsSeat(session) || !isFull(session)) return undefined;
  return t('mobile.Maximum number of seats reached ({{count}}), You will be placed in waiting list', {
    count: session.maxEnroll,
  });
};
