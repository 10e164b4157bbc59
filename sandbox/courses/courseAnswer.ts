import type { RawAdditionalField, RawCourse, RawEnterStatus, RawTreeNode } from 'App/Mappers/Course/answer';
import type { RawInstructor } from 'App/Mappers/Course/sessionAnswer';

import { accountData, getAvatar } from '../account/data';
import { inDays, toPlatformTime } from '../answers';
import { toSessionFields } from '../courseSessions/answers';
import type { ReadData } from '../data';
import type { SignedInCall } from '../routing';
import { languageNames, type Offer, pick, scatter, toTimeNeeded } from './catalogue';
import { coursesData, findEnrolment } from './data';
import { type Enrolment, getCompletionTime } from './enrolments';
import { getProgress } from './list';
import { getTree, type LearningObject } from './objects';
import { getStatus, hasDoneAllObjects, isLocked, isWaiting } from './progress';

const POLICIES = { admin: 0, moderated: 1, free: 2 };
const INSTRUCTOR_IDS = [117, 106, 102, 109, 113, 119, 115];
/** The sample rating of a course counts as so many votes. */
const EARLIER_VOTES = 3;

export const getInstructors = ({ data, platform }: SignedInCall, { id }: Offer): RawInstructor[] => {
  const wanted = new Set([id, id + 3].slice(0, 1 + (id % 2)).map((number) => pick(INSTRUCTOR_IDS, number + 2)));
  return data(accountData)
    .people.filter((person) => wanted.has(person.id))
    .map((person) => ({
      instructor_id: person.id,
      userid: `/${person.username}`,
      firstname: person.firstName,
      lastname: person.lastName,
      avatar_url: getAvatar(person, platform),
    }));
};

export const getAverageRating = (data: ReadData, { id, rating }: Offer): number => {
  const votes = [...(data(coursesData).ratings.get(id)?.values() ?? [])];
  const count = votes.length + (rating ? EARLIER_VOTES : 0);
  return count ? votes.reduce((sum, stars) => sum + stars, rating * EARLIER_VOTES) / count : 0;
};

export const getPlansOf = (data: ReadData, course: Offer): Offer[] =>
  data(coursesData).catalogue.filter(({ courseIds }) => courseIds.includes(course.id));

export const getEnterStatus = ({ kind, terms }: Offer, enrolment: Enrolment | undefined): RawEnterStatus => {
  const price = terms.price ?? 0;
  if (!enrolment) {
    if (terms.policy === 'admin') return { status: 'locked', price };
    if (price) return { status: 'buy', price };
    return { status: terms.policy && kind === 'classroom' ? 'in_waiting_list_enroll' : 'enroll', price };
  }
  if (isWaiting(enrolment)) return { status: kind === 'classroom' ? 'in_waiting_list_play' : 'in_waiting_list', price };
  const { can_enter: canEnter = true, can_enter_reason: reason } = enrolment.item;
  return { status: canEnter || reason ? 'play' : 'locked', price };
};

const describe = (course: Offer, address: string) =>
  `<p><strong>${course.name}</strong> belongs to our series “${course.subject?.name}”. It was made by colleagues who do this every day, and takes about ${toTimeNeeded(course)}.</p>` +
  `<ul>${course.subject?.points.map((point) => `<li>${point}</li>`).join('') ?? ''}</ul>` +
  `<p>You can stop whenever you like and go on later. If you want more afterwards, <a href="${address}/learn/course/20/tea-for-a-change">try something different</a>.</p>`;

const toNode = (object: LearningObject, course: Offer, enrolment: Enrolment | undefined): RawTreeNode => {
  const isFolder = object.type === 'folder';
  return {
    id: object.id.includes(':') ? object.id : Number(object.id),
    resource_id: isFolder ? null : object.resourceId,
    name: object.name,
    description: object.description ?? '',
    short_description: object.summary ?? '',
    type: object.type,
    status: isFolder ? '' : getStatus(enrolment, object),
    is_folder: isFolder,
    locked: isLocked(enrolment, course, object) ? 'locked' : 'unlocked',
    params: object.isForDesktopOnly ? JSON.stringify({ smartphone_openmode: 'disabled' }) : null,
    children: object.children.map((child) => toNode(child, course, enrolment)),
  };
};

const getAdditionalFields = ({ id }: Offer): RawAdditionalField[] => [
  {
    id: 1,
    type: 'dropdown',
    title: 'Level',
    value: pick(['Beginners', 'Some practice', 'Old hands'], id),
    visible_to_user: '1',
  },
  {
    id: 2,
    type: 'textarea',
    title: 'Good to know',
    value: 'Coffee is on us. <b>Bring your own cup.</b>',
    visible_to_user: '1',
  },
  {
    id: 3,
    type: 'date',
    title: 'Last revised',
    value: inDays(-60 - (scatter(id) % 90)).slice(0, 10),
    visible_to_user: '1',
  },
  { id: 4, type: 'textfield', title: 'Internal cost centre', value: '4711-LD', visible_to_user: '0' },
];

const getSignatureStatus = (enrolment: Enrolment) => {
  if (enrolment.isSigned) return 'signed';
  return hasDoneAllObjects(enrolment) ? 'pending' : 'locked';
};

/** A course as one learner sees it. */
export const toCourseAnswer = (call: SignedInCall, course: Offer): RawCourse => {
  const { data, person, platform } = call;
  const { terms } = course;
  const enrolment = findEnrolment(call, course.id);
  const item = enrolment?.item;
  const instructors = getInstructors(call, course);
  const enterStatus = getEnterStatus(course, enrolment);
  const canEnter = enterStatus.status === 'play' && item?.can_enter !== false;
  const end = item?.course_end_date ?? null;
  const isCompleted = enrolment?.item.status === 'completed';
  return {
    id: course.id,
    uidCourse: course.code,
    name: course.name,
    description: describe(course, platform.address),
    type: course.kind,
    lang_label: languageNames[course.language],
    thumbnail: course.picture ?? '',
    background_image: { url: '', aspect_ratio: 'fill' },
    instructors,
    additional_fields: getAdditionalFields(course),
    tree: getTree(course).map((object) => toNode(object, course, enrolment)),
    learningplans: getPlansOf(data, course).map(({ id }) => id),

    status: enrolment ? getProgress(enrolment) : 'not_started',
    completion_date: isCompleted ? toPlatformTime(getCompletionTime(enrolment)) : 0,
    certificate_url: isCompleted
      ? `${platform.foreignAddress}/certificates/courses/${course.id}/${person.id}.pdf`
      : null,
    rating_option: 'only_enrolled',
    current_rating: Number(getAverageRating(data, course).toFixed(1)),
    is_rated: data(coursesData).ratings.get(course.id)?.has(person.id) ?? false,

    enter_status: enterStatus,
    can_enter: canEnter,
    can_enter_reason: item?.can_enter_reason ?? null,
    enrolled: { is_enrolled: enrolment && !isWaiting(enrolment) ? 1 : 0 },
    enrollment_policy: POLICIES[terms.policy ?? 'free'],
    can_self_unenroll: !terms.isCompulsory,
    in_soft_deadline: canEnter && end !== null && end < inDays(0),
    course_date_start: item?.course_begin_date ?? 0,
    course_date_end: end,
    deadline: isCompleted ? '0000-00-00 00:00:00' : end,
    price: terms.price ?? 0,
    on_sale: Boolean(terms.price),

    has_esignature_enabled: Boolean(terms.needsSignature),
    esignature_status: terms.needsSignature && enrolment ? getSignatureStatus(enrolment) : null,

    ...toSessionFields({ call, course, instructors }),
  };
};
