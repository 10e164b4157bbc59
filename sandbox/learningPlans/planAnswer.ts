import type { RawLearningPlan, RawLearningPlanCourse } from 'App/Mappers/LearningPlan/answer';

import { type Offer, toTimeNeeded } from '../courses/catalogue';
import { getEnterStatus } from '../courses/courseAnswer';
import { findCourse, findEnrolment } from '../courses/data';
import type { Enrolment } from '../courses/enrolments';
import type { SignedInCall } from '../routing';

const getLock = ({ item }: Enrolment): Partial<RawLearningPlanCourse> =>
  item.course_begin_date
    ? { status_message: 'This course opens on {datetime}.', unlocking_datetime: item.course_begin_date }
    : { status_message: item.can_enter_reason ?? 'The time for this course is over.' };

const toPlanCourse = (call: SignedInCall, courseId: number): RawLearningPlanCourse => {
  const course = findCourse(call.data, courseId);
  const { name, picture, language, kind, subject } = course;
  const enrolment = findEnrolment(call, courseId);
  const isLocked = enrolment?.item.can_enter === false;
  return {
    idCourse: courseId,
    name,
    description:
      `<p><strong>${name}</strong> takes about ${toTimeNeeded(course)} and belongs to our series “${subject?.name}”.</p>` +
      `<p>There is more like it in <a href="${call.platform.address}/learn/catalog/view/4">this season’s catalogue</a>.</p>`,
    image: picture ?? '',
    lang_code: language,
    course_type: kind,
    status: enrolment?.item.status ?? '',
    locked: isLocked,
    can_enter: !isLocked,
    can_enter_reason: enrolment?.item.can_enter_reason ?? null,
    ...(isLocked && getLock(enrolment)),
  };
};

export const hasCompletedPlan = (call: SignedInCall, { id, courseIds }: Offer): boolean =>
  findEnrolment(call, id) !== undefined &&
  courseIds.length > 0 &&
  courseIds.every((courseId) => findEnrolment(call, courseId)?.item.status === 'completed');

/** A plan as one learner sees it. */
export const toPlanAnswer = (call: SignedInCall, plan: Offer): RawLearningPlan => {
  const { id, name, picture, terms } = plan;
  const { address } = call.platform;
  const courses = plan.courseIds.map((courseId) => toPlanCourse(call, courseId));
  const completed = courses.filter(({ status }) => status === 'completed');
  return {
    id,
    name,
    description:
      `<p><strong>${name}</strong> puts our courses in the order that colleagues found most helpful. Go at your own pace; a certificate waits at the end.</p>` +
      `<p>Not quite what you need? <a href="${address}/learn/catalog/view/4">See what else is new</a>.</p>`,
    image: picture ?? '',
    certificate_url: hasCompletedPlan(call, plan) ? `${address}/learn/v1/lp/${id}/certificate` : null,
    // A plan with a limited number of seats has the waiting lists of a classroom course.
    enter_status: getEnterStatus(
      terms.allowsOverbooking ? { ...plan, kind: 'classroom' } : plan,
      findEnrolment(call, id),
    ),
    complete_percent: Math.round((100 * completed.length) / (courses.length || 1)),
    courses,
  };
};
