import type { RawChecklistAnswer, RawChecklistAnswers, RawMyChecklists } from 'App/Mappers/Checklist/answer';

import { Refusal } from '../answers';
import { setObjectStatus } from '../courses/progress';
import type { ObjectKind } from '../players/data';
import { getPage } from '../queries';
import { type SignedInCall, signedIn } from '../routing';
import { complete, decide, getCourseObservation, getObservations, getQuestions } from './data';
import { isToApprove, isToFillIn, needsActionOf, type Observation } from './data';
import { toRawAssignment, toRawDetail } from './wire';

type Question = ReturnType<typeof getQuestions>[number];

const findObservation = ({ data, person, params }: SignedInCall): Observation => {
  const found = getObservations(data, person.id).find(({ id }) => String(id) === params.id);
  if (!found) throw new Refusal(404, 'This checklist does not exist, or is not meant for you');
  return found;
};

const toOutcome = (success: boolean) => ({ data: { success } });

const fits = ({ type, options }: Question, answer: RawChecklistAnswer): boolean => {
  const isOption = (id: unknown) => options.some((option) => option.id === id);
  if (answer === null) return true;
  if (type === 'multiple') return Array.isArray(answer) && answer.every(isOption);
  if (type === 'single' || type === 'dropdown') return isOption(answer);
  return typeof answer === 'string' && (!type.startsWith('date') || /^\d{4}-\d\d-\d\d \d\d:\d\d:\d\d$/.test(answer));
};

const readAnswers = ({ definition }: Observation, { questions }: RawChecklistAnswers): Observation['answers'] =>
  new Map(
    questions.map(({ id, answer, answer_note: note }) => {
      const question = getQuestions(definition).find((one) => String(one.id) === id);
      if (!question || !fits(question, answer)) throw new Refusal(400, `The answer to question ${id} is not valid`);
      return [question.id, { answer, note }];
    }),
  );

const isFilledIn = ({ definition, answers, score }: Observation) =>
  getQuestions(definition).every(({ id }) => String(answers.get(id)?.answer ?? '').trim()) &&
  (!definition.isPassFail || score !== undefined);

export const checklistRoutes = [
  signedIn.get('/otj/v1/users/:id/assignments', (call): { data: RawMyChecklists } => {
    const { data, person, params, query } = call;
    if (params.id !== String(person.id)) throw new Refusal(403, 'These are not your checklists');
    const allows = (name: string, value: string) => !query.has(`${name}[]`) || query.has(`${name}[]`, value);
    const found = getObservations(data, person.id).filter(
      (one) =>
        allows('evaluation_type', one.type) &&
        allows('status', one.status) &&
        (query.get('show_only_action_required') !== 'true' || needsActionOf(one, person.id)) &&
        (query.get('based_on_course') !== 'true' || one.loId),
    );
    const page = getPage(found, query);
    return { data: { ...page, items: page.items.map((one) => toRawAssignment(call, one)) } };
  }),

  signedIn.get('/otj/v1/assignments/:id', (call) => ({ data: { item: toRawDetail(call, findObservation(call)) } })),

  signedIn.post<RawChecklistAnswers>('/otj/v1/assignments/:id/answers', (call) => {
    const { data, person, body } = call;
    const observation = findObservation(call);
    if (!isToFillIn(observation, person.id)) return toOutcome(false);
    Object.assign(observation, { answers: readAnswers(observation, body), score: body.score, status: 'in_progress' });
    if (!body.sent) return toOutcome(true);
    if (!isFilledIn(observation)) return toOutcome(false);
    if (observation.approverId) {
      observation.status = 'to_approve';
      observation.attempts.unshift({ status: 'new', sentAt: Date.now() });
    } else complete(data, observation);
    return toOutcome(true);
  }),

  signedIn.post<{ status?: string; comment?: string }>('/otj/v1/assignments/:id/approval', (call) => {
    const { status, comment } = call.body;
    const observation = findObservation(call);
    if ((status !== 'approved' && status !== 'rejected') || comment === undefined)
      throw new Refusal(400, 'A status and a comment are required');
    if (!isToApprove(observation, call.person.id)) return toOutcome(false);
    decide(call.data, observation, status, comment);
    return toOutcome(true);
  }),
];

export const checklistObject: ObjectKind = {
  launch: (visit) => ({
    assignment: toRawAssignment(visit, getCourseObservation(visit.data, visit.person.id, visit.object.id)),
  }),
  track: (visit) => setObjectStatus(visit, visit.object.id, 'in_progress'),
};
