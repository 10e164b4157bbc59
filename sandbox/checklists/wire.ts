import type {
  RawChecklistAssignment,
  RawChecklistAttempt,
  RawChecklistDetail,
  RawChecklistUser,
} from 'App/Mappers/Checklist/answer';

import { accountData, getAvatar } from '../account/data';
import { toPlatformTime } from '../answers';
import { findCourse } from '../courses/data';
import { getCourseIdOf } from '../courses/objects';
import { withoutScheme } from '../media/library';
import type { SignedInCall } from '../routing';
import { type Attempt, getGroups, isToFillIn, type Observation } from './data';

const toTime = (time: number | undefined) => (time === undefined ? null : toPlatformTime(time));

const toUser = ({ data, platform }: SignedInCall, id: number): RawChecklistUser => {
  const person = data(accountData).people.find((one) => one.id === id);
  if (!person) return { id };
  const { username, firstName, lastName, email } = person;
  const avatar = withoutScheme(getAvatar(person, platform));
  return { id, username, firstname: firstName, lastname: lastName, email, avatar };
};

const toAttempt = ({ status, sentAt, decidedAt, message }: Attempt): RawChecklistAttempt => ({
  status,
  submission_date: toTime(sentAt),
  approval_date: toTime(decidedAt),
  message: message ?? null,
});

const toApproval = (call: SignedInCall, { approverId, type }: Observation) =>
  approverId ? { type: type === 'self' ? 'manager' : 'user', approver: toUser(call, approverId) } : null;

const toSchedule = ({ data }: SignedInCall, loId: string) => {
  const { id, name } = findCourse(data, getCourseIdOf(loId));
  return { course_id: id, course_name: name, lo_id: Number(loId) };
};

export const toRawAssignment = (call: SignedInCall, observation: Observation): RawChecklistAssignment => {
  const { id, title, description, hasNotes, isPassFail } = observation.definition;
  const approval = toApproval(call, observation);
  const [last] = observation.attempts;
  return {
    id: observation.id,
    status: observation.status,
    evaluation_type: observation.type,
    start_date: toTime(observation.startsAt),
    end_date: toTime(observation.endsAt),
    completion_date: toTime(observation.completedAt),
    score: observation.score ?? null,
    checklist: { id, title, code: `OBS-${id}`, description, enable_notes: hasNotes, pass_fail: isPassFail },
    evaluated: toUser(call, observation.evaluatedId),
    evaluator: toUser(call, observation.evaluatorId),
    based_on_course: observation.loId !== undefined,
    course_schedule: observation.loId ? toSchedule(call, observation.loId) : null,
    approval: approval && { ...approval, last_attempt: last ? toAttempt(last) : [] },
  };
};

export const toRawDetail = (call: SignedInCall, observation: Observation): RawChecklistDetail => {
  const approval = toApproval(call, observation);
  return {
    ...toRawAssignment(call, observation),
    approval: approval && { ...approval, attempts: observation.attempts.map(toAttempt) },
    readonly: !isToFillIn(observation, call.person.id),
    questionGroups: getGroups(observation.definition).map(({ id, title, questions }) => ({
      id,
      title,
      show_title: true,
      questions: questions.map((question) => ({
        id: question.id,
        title: question.title,
        answer_type: question.type,
        options: question.options.length ? question.options : undefined,
        answer: observation.answers.get(question.id)?.answer ?? null,
        answer_note: observation.answers.get(question.id)?.note ?? null,
      })),
    })),
  };
};
