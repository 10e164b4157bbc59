import { castDateToDeviceUtc } from 'App/I18n/DateHelper';
import { EnterStatus } from 'App/Mappers/Course/statuses';
import type { LearningPlan, LearningPlanCourse } from 'App/Mappers/LearningPlan/records';

export const hasStatus = (plan: LearningPlan | undefined, status: string): boolean =>
  plan?.enterStatus.status === status;

const isEnterable = ({ status, canEnter }: LearningPlanCourse) => status !== 'locked' && Boolean(canEnter);

/** Any other course is only presented. */
export const canOpenCourse = (plan: LearningPlan, course: LearningPlanCourse): boolean =>
  hasStatus(plan, EnterStatus.PLAY) && isEnterable(course);

/** Why a course is locked, with the time of its opening by the device's clock. */
export const getLockMessage = (course: LearningPlanCourse): string | undefined => {
  const { statusMessage, unlockingDatetime } = course;
  if (isEnterable(course) || !statusMessage) return undefined;
  return unlockingDatetime
    ? statusMessage.replace('{datetime}', castDateToDeviceUtc(unlockingDatetime, 'L LT'))
    : statusMessage;
};

export const getProgress = ({ courses, completionPercentage }: LearningPlan) => ({
  numberOfItems: courses.length,
  numberOfCompletedItems: courses.filter(({ status }) => status === 'completed').length,
  percentageOfCompletion: completionPercentage,
});
