import { dayjs } from 'App/I18n/dates';
import { getDeadlineText } from 'App/I18n/DeadlineHelpers';
import { t, toCapitals } from 'App/I18n/i18n';
import type { CourseExtended } from 'App/Mappers/Course/records';
import { getInternalStatus, InternalStatus, isOnWaitingList, LOStatus } from 'App/Mappers/Course/statuses';
import { flattenCourseTree } from 'App/Mappers/Course/tree';
import * as Words from 'App/Utils/Constants/courses';

export const canPlay = (course: CourseExtended): boolean => getInternalStatus(course) === InternalStatus.PLAY;

export const isCompleted = (course: CourseExtended): boolean => course.status === LOStatus.COMPLETED;

/** Enrolled, and within the time for which the enrolment holds. */
export const isEnrolled = ({ enrolled, enrollmentDateStart: start, enrollmentDateEnd: end }: CourseExtended): boolean =>
  enrolled === true && (!start || dayjs().isAfter(start)) && (!end || dayjs().isBefore(end));

/** Who is in a course through a learning plan can't leave it alone. */
export const getUnenrollable = (course: CourseExtended): boolean =>
  course.canSelfUnenroll && course.learningPlans.length === 0;

export const getRateable = (course: CourseExtended): boolean => {
  if (course.ratingOption === Words.COURSE_RATING_ONLY_ENROLLED) return canPlay(course);
  if (course.ratingOption === Words.COURSE_RATING_ONLY_COMPLETED) return isCompleted(course);
  return course.ratingOption === Words.COURSE_RATING_ALWAYS;
};

/** The learner would have to buy it first: neither an enrolment nor a subscription covers it. */
export const isForSale = (course: CourseExtended): boolean =>
  course.onSale && !isEnrolled(course) && !course.enterStatus.subscription?.actived;

/** What this learner would pay: nothing with a subscription, or for a course that isn't on sale. */
export const getPrice = ({ enterStatus, onSale, price, affiliatePrice }: CourseExtended): number =>
  enterStatus.subscription?.actived || !onSale || !price ? 0 : affiliatePrice || price;

export const getProgressData = (course: CourseExtended) => {
  const objects = flattenCourseTree(course);
  const numberOfCompletedItems = objects.filter(({ status }) => status === LOStatus.COMPLETED).length;
  const share = objects.length ? Math.round((numberOfCompletedItems * 100) / objects.length) : 0;
  return {
    numberOfItems: objects.length,
    numberOfCompletedItems,
    percentageOfCompletion: isCompleted(course) ? 100 : share,
  };
};

const toHeaderBadge = (text: string, theme: 'dark' | 'error') => [{ label: toCapitals(text), theme }];

export const getAdditionalBadges = (course: CourseExtended) => {
  const deadline = getDeadlineText(course.deadline);
  return [
    ...(course.hasESignatureEnabled ? toHeaderBadge(t('esignature.E-Signature'), 'dark') : []),
    ...(isOnWaitingList(course) ? toHeaderBadge(t('standard.in waiting list'), 'dark') : []),
    ...(deadline ? toHeaderBadge(deadline, 'error') : []),
  ];
};

/** Why the learner can neither start nor enrol; nothing when they can. */
export const getClosedReason = (course: CourseExtended): { title: string; subtitle?: string } | undefined => {
  const status = getInternalStatus(course);
  if (status === InternalStatus.PLAY || status === InternalStatus.ENROLL) return undefined;
  if (status === InternalStatus.BUY) {
    const isToBuy = isForSale(course);
    return {
      title: t(
        isToBuy ? 'mobile.Purchasing not available on mobile app' : 'mobile.Enrollment not available on mobile app',
      ),
    };
  }
  const { canEnterReason: reason } = course;
  if (!reason && isOnWaitingList(course)) return { title: t('standard.Waiting for admin approval') };
  // A reason may be a sentence for the learner, or a word for programs such as "lp_subscription_expired".
  const isSentence = reason !== undefined && !/^[a-z_]+$/.test(reason);
  return { title: t('mobile.The Course Is Now Locked'), ...(isSentence && { subtitle: reason }) };
};
