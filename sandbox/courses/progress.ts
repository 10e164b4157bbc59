import { Refusal } from '../answers';
import type { Offer } from './catalogue';
import { findCourse, findEnrolment, getEnrolments, type Learner } from './data';
import type { Enrolment } from './enrolments';
import { getCourseIdOf, getObjects, type LearningObject } from './objects';

/** How much of a course a learner has done who is in the middle of it. */
const HEAD_START = 0.4;

const isDone = (status: string | undefined) => status === 'completed' || status === 'passed';

export const isWaiting = ({ item }: Enrolment): boolean =>
  item.status === 'waiting' || item.status === 'subscription_to_confirm';

/** The courses that the learner has a place in, and has not put out of sight. */
export const getTakenCourses = ({ data, person }: Learner): Enrolment[] =>
  getEnrolments(data, person.id).filter(
    (enrolment) => enrolment.offer.kind !== 'learning_plan' && !isWaiting(enrolment) && !enrolment.item.hidden,
  );

/** A package is as far as its chapters are. */
const summarize = (statuses: readonly (string | undefined)[]): string => {
  if (statuses.every(isDone)) return 'completed';
  return statuses.some((status) => status && status !== 'not_started') ? 'in_progress' : 'not_started';
};

const createProgress = ({ offer, item }: Enrolment): Map<string, string> => {
  const objects = getObjects(offer).filter(({ children }) => !children.length);
  if (item.status === 'completed') return new Map(objects.map(({ id }) => [id, 'completed']));
  if (item.status !== 'in_progress') return new Map();
  const done = Math.floor(objects.length * HEAD_START);
  return new Map(objects.slice(0, done + 1).map(({ id }, index) => [id, index < done ? 'completed' : 'in_progress']));
};

const getProgress = (enrolment: Enrolment) => (enrolment.progress ??= createProgress(enrolment));

export const getStatus = (enrolment: Enrolment | undefined, { id, children }: LearningObject): string => {
  if (children.length) return summarize(children.map((child) => getStatus(enrolment, child)));
  return (enrolment && getProgress(enrolment).get(id)) ?? 'not_started';
};

export const isLocked = (enrolment: Enrolment | undefined, course: Offer, { prerequisites }: LearningObject): boolean =>
  prerequisites.length > 0 &&
  getObjects(course).some((other) => prerequisites.includes(other.id) && !isDone(getStatus(enrolment, other)));

export const hasDoneAllObjects = (enrolment: Enrolment): boolean =>
  getObjects(enrolment.offer).every((object) => isDone(getStatus(enrolment, object)));

const setProgress = (enrolment: Enrolment, isComplete: boolean) => {
  Object.assign(enrolment.item, { status: isComplete ? 'completed' : 'in_progress', is_new: false });
  if (isComplete) enrolment.completedAt = Date.now();
};

/** Classroom courses and webinars are completed by attending, and learning plans by their courses. */
export const settleCourseStatus = ({ data, person }: Learner, enrolment: Enrolment): void => {
  const { offer, item, isSigned } = enrolment;
  if (item.status === 'completed') return;
  const isComplete =
    offer.kind === 'elearning' && hasDoneAllObjects(enrolment) && (isSigned || !offer.terms.needsSignature);
  setProgress(enrolment, isComplete);

  const all = getEnrolments(data, person.id);
  const isCompleted = (id: number) => all.some((one) => one.offer.id === id && one.item.status === 'completed');
  for (const plan of all)
    if (plan.offer.courseIds.includes(offer.id) && !isWaiting(plan) && plan.item.status !== 'completed')
      setProgress(plan, plan.offer.courseIds.every(isCompleted));
};

interface OpenObject {
  course: Offer;
  object: LearningObject;
  enrolment: Enrolment;
  status: string;
}

/** An object that the learner may have, locked or not: a download takes the locked ones along. */
export const findObject = (learner: Learner, loId: string | number | undefined = ''): OpenObject => {
  const course = findCourse(learner.data, getCourseIdOf(loId));
  const object = getObjects(course).find(({ id }) => id === String(loId));
  if (!object) throw new Refusal(404, 'This training material does not exist');
  const enrolment = findEnrolment(learner, course.id);
  if (!enrolment || isWaiting(enrolment) || enrolment.item.can_enter === false)
    throw new Refusal(403, 'You cannot enter this course');
  return { course, object, enrolment, status: getStatus(enrolment, object) };
};

/** An object that the learner may play now. */
export const openObject = (learner: Learner, loId: string | number | undefined): OpenObject => {
  const found = findObject(learner, loId);
  if (isLocked(found.enrolment, found.course, found.object))
    throw new Refusal(403, 'Complete the training material before this one first');
  return found;
};

/**
 * Notes "in_progress", "completed", "passed" or "failed". What is done stays done; what waited for it opens, and the
 * last object completes the course. The status of a package goes to all its chapters.
 */
export const setObjectStatus = (learner: Learner, loId: string | number | undefined, status: string): void => {
  const { object, enrolment } = findObject(learner, loId);
  const progress = getProgress(enrolment);
  for (const { id } of object.children.length ? object.children : [object])
    if (!isDone(progress.get(id))) progress.set(id, status);
  settleCourseStatus(learner, enrolment);
};
