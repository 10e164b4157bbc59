import { isExpired } from 'App/I18n/DeadlineHelpers';
import type { TranslationKey } from 'App/I18n/i18n';
import type { ESignatureSettings } from 'App/Mappers/Bootstrap/records';
import type { CourseExtended } from 'App/Mappers/Course/records';
import {
  checkEnterStatus,
  EnterStatus,
  getInternalStatus,
  InternalStatus,
  isOnWaitingList,
} from 'App/Mappers/Course/statuses';
import type { User } from 'App/Mappers/Session/records';
import { TYPE_CLASSROOM, TYPE_WEBINAR } from 'App/Utils/Constants/content';
import { ADMIN_ENROLLED } from 'App/Utils/Constants/courses';

import { isCompleted, isForSale } from '../shared/courseFacts';
import type { CourseRules } from '../shared/courseRules';
import { isSigned } from '../shared/objectRules';

/** A dialog with one button. */
export interface Notice {
  title: TranslationKey;
  text: TranslationKey;
  /** "Got it" without one. */
  button?: TranslationKey;
  /** The button leaves the course. */
  leaves?: boolean;
  /** Not again after a later read, while the course stays open. */
  isToldOnce?: boolean;
}

const PURCHASE_TEXT =
  'mobile.You cannot purchase on your mobile app yet, Please purchase courses from the desktop version of your platform, Thank you!';
const leaving = { button: 'course.Leave course', leaves: true } as const;

export const notices = {
  onlyAdmin: { title: 'mobile.Alert', text: 'dashboard.Only administrator can enroll users to this course' },
  noSelfEnrolment: { title: 'mobile.Alert', text: 'mobile.SELF_ENROLLMENT_NOT_AVAILABLE' },
  expired: { title: 'mobile.Alert', text: 'notification.Course has expired', leaves: true },
  unknownKind: {
    title: 'mobile.Alert',
    text: 'mobile.This content cannot be played on mobile, but you can view it on your desktop platform',
    leaves: true,
  },
  signOnline: {
    title: 'mobile.You need to switch to online mode to authenticate yourself',
    text: 'mobile.You cannot authenticate yourself and complete courses that require an E-Signature while you are in offline mode, Please switch your app to online mode to perform the E-Signature authentication',
  },
  needsEmail: {
    title: 'mobile.Associate an email address with your profile',
    text: 'mobile.You cannot access Electronic Signature courses because your profile is not associated with an email address, Go to your “My Profile” page to configure the association',
    ...leaving,
  },
  needsAuthenticator: {
    title: 'mobile.Configure your Authenticator App',
    text: 'mobile.You cannot access Electronic Signature courses because your profile is not associated with the Authenticator App, Go to your “My Profile” page to configure the association',
    ...leaving,
  },
  buyOnDesktop: { title: 'mobile.Purchasing not available on mobile app', text: PURCHASE_TEXT, isToldOnce: true },
  buyForPlan: { title: 'mobile.Alert', text: PURCHASE_TEXT, ...leaving },
  noSessions: {
    title: 'conference._NO_ROOM_AVAILABLE',
    text: 'mobile.This course has no sessions available at this time, please check back later, As soon as a session is available, you can enroll into the course and select the session',
    isToldOnce: true,
  },
  enrolOnDesktop: {
    title: 'mobile.Enrollment not available on mobile app',
    text: 'mobile.You cannot enroll into a webinar course from your mobile app yet, Please enroll from the desktop version of your platform, Thank you!',
    isToldOnce: true,
  },
} as const satisfies Record<string, Notice>;

export interface NoticeContext {
  rules: CourseRules;
  user: Pick<User, 'email' | 'authenticatorAppPairDate'> | undefined;
  eSignature: ESignatureSettings | undefined;
  isEcommerceActive: boolean;
}

const getEntryNotices = (course: CourseExtended, { warnsOfWaitingList }: CourseRules): Notice[] => {
  const isAdminsAffair = course.enrollmentPolicy === ADMIN_ENROLLED;
  if (checkEnterStatus(course, [EnterStatus.IN_WAITING_LIST_ENROLL]))
    return warnsOfWaitingList && !isAdminsAffair ? [notices.noSelfEnrolment] : [];
  if (!checkEnterStatus(course, [EnterStatus.LOCKED])) return [];
  const hasEnded = !course.inSoftDeadline && [course.courseDateEnd, course.enrollmentDateEnd].some(isExpired);
  return [isAdminsAffair ? notices.onlyAdmin : notices.noSelfEnrolment, ...(hasEnded ? [notices.expired] : [])];
};

/** A course that ends with a signature keeps out those who have no means to sign. */
export const getSignatureNotice = (course: CourseExtended, { user, eSignature }: NoticeContext): Notice | undefined => {
  const isDue =
    (checkEnterStatus(course, [EnterStatus.PLAY]) || course.inSoftDeadline) &&
    course.hasESignatureEnabled &&
    course.esignatureStatus !== undefined &&
    !isSigned(course) &&
    !isCompleted(course);
  const accepts = (wanted: string) => eSignature?.authTypes.some(({ type, enabled }) => enabled && type === wanted);
  const canSign = (accepts('authenticatorapp') && user?.authenticatorAppPairDate) || (accepts('email') && user?.email);
  if (!isDue || canSign) return undefined;
  return accepts('email') && !accepts('authenticatorapp') ? notices.needsEmail : notices.needsAuthenticator;
};

const getOfferNotice = (course: CourseExtended, { isEcommerceActive }: NoticeContext): Notice | undefined => {
  const status = getInternalStatus(course);
  const isInOpenPlan = course.learningPlans.length > 0 && course.lpEnterStatus?.status === EnterStatus.PLAY;
  const costs = status === InternalStatus.BUY || (course.affiliatePrice || course.price) > 0;
  if (isForSale(course) && costs && !isInOpenPlan) return isEcommerceActive ? notices.buyOnDesktop : undefined;
  if (course.type === TYPE_CLASSROOM && course.sessions.length === 0 && checkEnterStatus(course, [EnterStatus.ENROLL]))
    return notices.noSessions;
  if (isForSale(course) && status === InternalStatus.BUY) return notices.buyForPlan;
  return course.type === TYPE_WEBINAR && status === InternalStatus.ENROLL ? notices.enrolOnDesktop : undefined;
};

/** What the learner is told, one after the other, when the course has been read. */
export const getNotices = (course: CourseExtended, context: NoticeContext): Notice[] => {
  const last = getSignatureNotice(course, context) ?? getOfferNotice(course, context);
  return [...getEntryNotices(course, context.rules), ...(last ? [last] : [])];
};

/** How an enrolment has turned out. Who waits for the course itself is reminded after every read. */
export const getEnrolmentNews = (
  course: CourseExtended,
  { waiting }: { waiting: boolean },
  { tellsOfSessionEnrolment }: CourseRules,
): TranslationKey | undefined => {
  if (waiting && isOnWaitingList(course)) {
    return tellsOfSessionEnrolment
      ? 'mobile.You have been placed on the course waiting list, You will be notified of any updates to your enrollment'
      : 'standard.Waiting for admin approval';
  }
  if (!checkEnterStatus(course, [EnterStatus.PLAY])) return undefined;
  if (!waiting) return 'course.You have been successfully enrolled to the course';
  return tellsOfSessionEnrolment
    ? 'mobile.You have been placed on the session waiting list, You will be notified of any updates to your enrollment'
    : undefined;
};
