import type { RawTaskAssignment, RawTaskCourse, RawTasks } from 'App/Mappers/TaskList/answer';

import { inDays, Refusal } from '../answers';
import { assignmentsData, getSubmissions } from '../assignments/data';
import { getObservations, needsActionOf } from '../checklists/data';
import type { Offer } from '../courses/catalogue';
import { getInstructors } from '../courses/courseAnswer';
import { coursesData, getEnrolments } from '../courses/data';
import type { Enrolment } from '../courses/enrolments';
import { getProgress } from '../courses/list';
import { getObjects } from '../courses/objects';
import { getStatus, getTakenCourses, isWaiting } from '../courses/progress';
import { getBookedEvents, getSessions } from '../courseSessions/data';
import { getEnd, isOver } from '../courseSessions/schedule';
import { getVisibleThreads } from '../discussions/data';
import { withoutScheme } from '../media/library';
import { getChoices } from '../queries';
import type { SignedInCall } from '../routing';

type Lister = (call: SignedInCall, query: URLSearchParams) => NonNullable<RawTasks['items']>;

const toTask = ({ id, name, picture, rating, language, kind }: Offer, own?: Enrolment): RawTaskCourse => ({
  id,
  name,
  image_url: picture ? withoutScheme(picture) : '',
  rating: rating || null,
  lang_code: language,
  type: kind,
  status: own && (own.item.can_enter === false ? 'locked' : getProgress(own)),
  course_end_date: own?.item.course_end_date ?? null,
});

/** An empty choice stands for all. */
const isChosen = (query: URLSearchParams, name: string, word: string) => {
  const choices = getChoices(query, name).filter(Boolean);
  return !choices.length || choices.includes(word);
};

const requireLevel = (query: URLSearchParams, name: string, ...levels: string[]): string => {
  const level = query.get(name) ?? '';
  if (!levels.includes(level)) throw new Refusal(400, `"${name}" takes ${levels.join(' or ')}`);
  return level;
};

const listCourses =
  (progress: string): Lister =>
  (call, query) => {
    requireLevel(query, 'level[0]', 'student');
    const found = getTakenCourses(call)
      .filter((one) => getProgress(one) === progress && isChosen(query, 'type', one.offer.kind))
      .toSorted((one, other) => one.enrolledAt - other.enrolledAt);
    if (query.get('sort_by') !== 'enrolled_date_asc') found.reverse();
    return found.map((one) => toTask(one.offer, one));
  };

const getDeadline = ({ item }: Enrolment) => item.course_end_date ?? '';

/** Learning plans have deadlines too. */
const listDeadlines: Lister = ({ data, person }, query) => {
  requireLevel(query, 'level[0]', 'student');
  const now = inDays(0);
  const last = query.get('deadline') || '9999';
  return getEnrolments(data, person.id)
    .filter((one) => !isWaiting(one) && getDeadline(one) > now && getDeadline(one) <= last)
    .filter((one) => isChosen(query, 'status', getProgress(one)) && isChosen(query, 'type', one.offer.kind))
    .toSorted((one, other) => getDeadline(one).localeCompare(getDeadline(other)))
    .map((one) => toTask(one.offer, one));
};

/** The learner's courses with a seat in a session to come, or those that somebody teaches. */
const listUpcoming: Lister = (call, query) => {
  const { data, person } = call;
  const isTeaching = requireLevel(query, 'level', 'student', 'instructor') === 'instructor';
  const courses = isTeaching
    ? data(coursesData).catalogue.filter(
        (offer) =>
          getSessions(data, offer).some((session) => !isOver(session)) &&
          getInstructors(call, offer).some(({ instructor_id: id }) => id === person.id),
      )
    : getBookedEvents(call).flatMap(({ course, event }) => (getEnd(event) > Date.now() ? course : []));
  const own = new Map(getEnrolments(data, person.id).map((enrolment) => [enrolment.offer, enrolment]));
  return [...new Set(courses)]
    .filter(({ kind }) => isChosen(query, 'type', kind))
    .map((offer) => toTask(offer, own.get(offer)));
};

/** What the learner has to hand in, for the first time or again. */
const listAssignments: Lister = (call, query) => {
  requireLevel(query, 'level', 'learner');
  const { data, person } = call;
  return getTakenCourses(call)
    .filter(({ item }) => item.can_enter !== false)
    .flatMap((enrolment) =>
      getObjects(enrolment.offer)
        .filter((object) => object.type === 'deliverable' && getStatus(enrolment, object) !== 'completed')
        .filter(({ id }) => {
          const [newest] = getSubmissions(data, person.id, id);
          return !newest || newest.evaluation?.status === 'failed';
        })
        .map(({ id, name }): RawTaskAssignment => ({
          id,
          id_course: enrolment.offer.id,
          course_name: enrolment.offer.name,
          id_lo: id,
          name,
        })),
    );
};

const listChecklists: Lister = ({ data, person }) =>
  getObservations(data, person.id)
    .filter((one) => needsActionOf(one, person.id))
    .map(({ id, definition }) => ({ id, name: definition.title }));

/** The kinds that come as lists. */
export const listers: Record<string, Lister | undefined> = {
  upcoming_ilt_webinars: listUpcoming,
  upcoming_deadline: listDeadlines,
  assignments_to_check: listAssignments,
  not_started: listCourses('not_started'),
  in_progress: listCourses('in_progress'),
  checklist_requiring_action: listChecklists,
};

const getAllEnrolments = ({ data }: SignedInCall) => [...data(coursesData).enrolments.values()].flat();

const countNone = () => 0;

/** Work for the desk, of which the platform tells only how much there is. */
export const counters: Record<string, ((call: SignedInCall) => number) | undefined> = {
  pending_users: countNone,
  reward_shop_requests: countNone,
  pending_enrollment_approvals: (call) =>
    getAllEnrolments(call).filter(({ item }) => item.status === 'subscription_to_confirm').length,
  assignments_to_evaluate: ({ data }) =>
    data(assignmentsData).submissions.filter(({ evaluation }) => !evaluation).length,
  overdue_courses: (call) =>
    getAllEnrolments(call).filter(
      ({ item }) => item.status !== 'completed' && Date.parse(`${item.course_end_date}Z`) < Date.now(),
    ).length,
  review_assets: countNone,
  questions_to_answer: (call) =>
    getVisibleThreads(call).filter(({ kind, answers }) => kind === 'question' && !answers.length).length,
  test_to_evaluate: countNone,
  ecommerce_transactions: countNone,
};
