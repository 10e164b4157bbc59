import type { RawEnrollment } from 'App/Mappers/Course/answer';

import { Refusal } from '../answers';
import type { Offer } from '../courses/catalogue';
import { coursesData, findCourse, findEnrolment, getEnrolments } from '../courses/data';
import { checkAnswers } from '../courses/enrolmentRoutes';
import { createEnrolment, getCompletionTime } from '../courses/enrolments';
import { setHidden } from '../courses/oneCourseRoutes';
import { makeCertificate, pdfReply } from '../media/pdf';
import { type SignedInCall, signedIn } from '../routing';
import { hasCompletedPlan, toPlanAnswer } from './planAnswer';

interface EnrolmentRequest {
  level?: unknown;
  id_lp?: unknown;
  id_user?: unknown;
  enrollment_fields?: Record<string, unknown>;
}

const findPlan = ({ data, params }: SignedInCall, id: unknown = params.id): Offer => {
  const plan = data(coursesData).catalogue.find((offer) => offer.id === Number(id) && offer.kind === 'learning_plan');
  if (!plan) throw new Refusal(404, 'This learning plan does not exist');
  if (plan.terms.isConfidential) throw new Refusal(403, 'You cannot see this learning plan');
  return plan;
};

const getRefusal = (call: SignedInCall, { id, terms }: Offer): string | undefined => {
  if (findEnrolment(call, id)) return 'You are enrolled in this learning plan already';
  if (terms.policy === 'admin') return 'Only an administrator can enrol you in this learning plan';
  return terms.price ? 'This learning plan has to be bought' : terms.refusal;
};

const enrol = (call: SignedInCall<EnrolmentRequest>): RawEnrollment => {
  const { body, data, person } = call;
  if (Number(body.id_user) !== person.id) throw new Refusal(403, 'You cannot decide for somebody else');
  if (body.level !== '3') throw new Refusal(400, 'You can only enrol as a learner');
  const plan = findPlan(call, body.id_lp ?? '');
  const refusal = getRefusal(call, plan);
  if (refusal) return { enrolled: [], errors: [refusal] };
  checkAnswers(plan, body.enrollment_fields);

  const waiting = plan.terms.policy === 'moderated';
  const situation = waiting ? { status: 'waiting' } : { status: 'subscribed', is_new: true };
  const newCourseIds = waiting ? [] : plan.courseIds.filter((id) => !findEnrolment(call, id));
  getEnrolments(data, person.id).unshift(
    { ...createEnrolment(plan, situation), answers: body.enrollment_fields ?? {} },
    ...newCourseIds.map((id) => createEnrolment(findCourse(data, id), situation)),
  );
  return { enrolled: [{ id_user: person.id, id_course: plan.id, waiting }], errors: [] };
};

export const learningPlanRoutes = [
  signedIn.get('/learn/v1/lp/:id', (call) => ({ data: toPlanAnswer(call, findPlan(call)) })),
  signedIn.post<EnrolmentRequest>('/learn/v1/lp/enroll', (call) => ({ data: enrol(call) })),
  signedIn.put('/learn/v1/lp/:id/dismission', (call) => setHidden(findEnrolment(call, findPlan(call).id), true)),
  signedIn.delete('/learn/v1/lp/:id/dismission', (call) => setHidden(findEnrolment(call, findPlan(call).id), false)),
  signedIn.get('/learn/v1/lp/:id/certificate', async (call) => {
    const plan = findPlan(call);
    const enrolment = findEnrolment(call, plan.id);
    if (!enrolment || !hasCompletedPlan(call, plan)) throw new Refusal(404, 'There is no such certificate');
    const name = `${call.person.firstName} ${call.person.lastName}`;
    const date = new Date(getCompletionTime(enrolment));
    return pdfReply(await makeCertificate({ name, title: plan.name, date }));
  }),
];
