import type { RawEnrollment, RawEnrollmentFields } from 'App/Mappers/Course/answer';

import { Refusal } from '../answers';
import { book, findSession, getPlace, getSessionRefusal } from '../courseSessions/data';
import type { CourseSession } from '../courseSessions/schedule';
import { type SignedInCall, signedIn } from '../routing';
import type { Offer } from './catalogue';
import { getPlansOf } from './courseAnswer';
import { coursesData, findCourse, findEnrolment, getEnrolments } from './data';
import { createEnrolment, type Enrolment } from './enrolments';
import { isWaiting } from './progress';

interface EnrolmentRequest {
  level?: unknown;
  session_id?: unknown;
  enrollment_fields?: Record<string, unknown>;
}

const findOwnCourse = ({ data, params, person }: SignedInCall): Offer => {
  if (params.userId !== String(person.id)) throw new Refusal(403, 'You cannot decide for somebody else');
  return findCourse(data, params.courseId);
};

export const checkAnswers = ({ terms }: Offer, answers: Record<string, unknown> = {}): void => {
  for (const { id, title, mandatory, options } of terms.fields ?? []) {
    const answer = answers[id];
    if (!answer && Number(mandatory)) throw new Refusal(400, `“${title}” is required`);
    if (answer && options && !Object.keys(options).some((key) => key === answer))
      throw new Refusal(400, `“${title}” has no such choice`);
  }
};

const getRefusal = (call: SignedInCall, course: Offer, session: CourseSession | undefined): string | undefined => {
  const { id, terms } = course;
  if (session && getPlace(call, course, session)) return 'You are enrolled in this session already';
  const ofSession = session && getSessionRefusal(call.data, course, session);
  if (findEnrolment(call, id)) return session ? ofSession : 'You are enrolled in this course already';
  if (terms.policy === 'admin') return 'Only an administrator can enrol you in this course';
  return terms.price ? 'This course has to be bought' : (terms.refusal ?? ofSession);
};

const enrol = ({ body, data, person }: SignedInCall<EnrolmentRequest>, course: Offer): Enrolment => {
  checkAnswers(course, body.enrollment_fields);
  const situation =
    course.terms.policy === 'moderated' ? { status: 'waiting' } : { status: 'subscribed', is_new: true };
  const enrolment = { ...createEnrolment(course, situation), answers: body.enrollment_fields ?? {} };
  getEnrolments(data, person.id).unshift(enrolment);
  return enrolment;
};

export const enrolmentRoutes = [
  signedIn.get('/manage/v1/enrollment_fields', ({ data, query }): { data: RawEnrollmentFields } => {
    const id = Number(query.get('course_id') ?? query.get('lp_id'));
    const offer = data(coursesData).catalogue.find((candidate) => candidate.id === id);
    return { data: { items: offer?.terms.fields ?? [] } };
  }),

  signedIn.post<EnrolmentRequest>('/learn/v1/enrollments/:courseId/:userId', (call): { data: RawEnrollment } => {
    const { body, data, person } = call;
    const course = findOwnCourse(call);
    if (body.level !== '3') throw new Refusal(400, 'You can only enrol as a learner');
    const session = body.session_id === undefined ? undefined : findSession(data, course, body.session_id);
    const refusal = getRefusal(call, course, session);
    if (refusal) return { data: { enrolled: [], errors: [refusal] } };
    const enrolment = findEnrolment(call, course.id) ?? enrol(call, course);
    const waiting = session ? book(data, enrolment, session) === 'waiting' : isWaiting(enrolment);
    return { data: { enrolled: [{ id_user: person.id, id_course: course.id, waiting }], errors: [] } };
  }),

  signedIn.delete('/learn/v1/enrollments/:courseId/:userId', (call) => {
    const course = findOwnCourse(call);
    const own = getEnrolments(call.data, call.person.id);
    const index = own.findIndex(({ offer }) => offer === course);
    if (index < 0) throw new Refusal(404, 'You are not enrolled in this course');
    if (course.terms.isCompulsory || getPlansOf(call.data, course).length)
      throw new Refusal(403, 'You cannot leave this course');
    own.splice(index, 1);
    return { data: { success: true } };
  }),
];
