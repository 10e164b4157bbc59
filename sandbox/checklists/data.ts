import type { RawChecklistAnswer } from 'App/Mappers/Checklist/answer';

import { setObjectStatus } from '../courses/progress';
import { defineData, type ReadData } from '../data';
import { type Definition, serviceVisit, shiftAtTheBar, supportCall, vanHandover, workplaceSafety } from './definitions';

export interface Attempt {
  status: 'new' | 'approved' | 'rejected';
  sentAt: number;
  decidedAt?: number;
  message?: string;
}

/** A checklist that one person fills in about another, or about themselves. */
export interface Observation {
  id: number;
  definition: Definition;
  type: 'self' | 'peer' | 'manager';
  evaluatedId: number;
  evaluatorId: number;
  /** None where it is complete as soon as it is sent. */
  approverId?: number;
  /** Of a checklist that is part of a course. */
  loId?: string;
  status: 'todo' | 'in_progress' | 'to_approve' | 'completed';
  startsAt: number;
  endsAt?: number;
  completedAt?: number;
  /** By question. */
  answers: Map<number, { answer: RawChecklistAnswer; note?: string | null }>;
  score?: string | number;
  /** The newest first. */
  attempts: Attempt[];
}

const [MARA, JONAS, PRIYA, OMAR, FREYA, SOFIA] = [101, 102, 103, 110, 117, 119];
const DAY_MS = 86_400_000;
const inDays = (days: number) => Date.now() + days * DAY_MS;

/** The groups with the ids of their questions and options. */
export const getGroups = ({ id, groups }: Definition) =>
  groups.map(({ title, questions }, groupPlace) => {
    const groupId = id * 10 + groupPlace;
    const withIds = questions.map(({ options = [], ...question }, place) => {
      const questionId = groupId * 10 + place;
      const toOption = (text: string, index: number) => ({ id: questionId * 100 + index, title: text });
      return { ...question, id: questionId, options: options.map(toOption) };
    });
    return { id: groupId, title, questions: withIds };
  });

export const getQuestions = (definition: Definition) => getGroups(definition).flatMap(({ questions }) => questions);

const getSampleAnswers = (definition: Definition): Observation['answers'] =>
  new Map<number, { answer: RawChecklistAnswer }>(
    getQuestions(definition).map(({ id, options, sample }) => {
      const toOptionId = (place: number) => options[place]?.id ?? 0;
      if (typeof sample === 'string') return [id, { answer: sample }];
      return [id, { answer: Array.isArray(sample) ? sample.map(toOptionId) : toOptionId(sample) }];
    }),
  );

type Seed = Pick<Observation, 'definition' | 'type' | 'evaluatedId' | 'evaluatorId'> & Partial<Observation>;

const toObservation = (seed: Seed, id: number): Observation => {
  const isFilledIn = (seed.status ?? 'todo') !== 'todo';
  return {
    id,
    status: 'todo',
    startsAt: inDays(-14),
    attempts: [],
    answers: isFilledIn ? getSampleAnswers(seed.definition) : new Map(),
    score: isFilledIn && seed.definition.isPassFail ? 'pass' : undefined,
    ...seed,
  };
};

const own = (definition: Definition, personId: number) =>
  ({ definition, type: 'self', evaluatedId: personId, evaluatorId: personId }) as const;
const byMara = (definition: Definition, evaluatedId: number) =>
  ({ definition, type: 'manager', evaluatedId, evaluatorId: MARA }) as const;
const byPeer = (definition: Definition, evaluatedId: number, evaluatorId: number) =>
  ({ definition, type: 'peer', evaluatedId, evaluatorId }) as const;

const decided = (status: Attempt['status'], daysAgo: number, message: string): Attempt => ({
  status,
  sentAt: inDays(-daysAgo - 1),
  decidedAt: inDays(-daysAgo),
  message,
});

/** The checklist of a course is the learner's own, and Priya approves it. */
const inCourse = (personId: number, loId: string): Seed => ({
  ...own(shiftAtTheBar, personId),
  approverId: personId === PRIYA ? JONAS : PRIYA,
  loId,
});

const createSeeds = (): Seed[] => [
  inCourse(MARA, '12022'),
  {
    ...byPeer(serviceVisit, OMAR, FREYA),
    approverId: MARA,
    status: 'to_approve',
    attempts: [
      { status: 'new', sentAt: inDays(-1) },
      decided('rejected', 4, 'Please say what stood out. Omar learns most from that part.'),
    ],
  },
  { ...own(workplaceSafety, MARA), endsAt: inDays(5) },
  {
    ...byMara(supportCall, FREYA),
    approverId: PRIYA,
    status: 'in_progress',
    attempts: [decided('rejected', 2, 'That call lasted two minutes. Could you pick a harder one?')],
  },
  { ...byMara(vanHandover, OMAR), endsAt: inDays(-3) },
  { ...byPeer(supportCall, MARA, SOFIA), endsAt: inDays(20) },
  {
    ...byMara(serviceVisit, OMAR),
    approverId: PRIYA,
    status: 'to_approve',
    attempts: [{ status: 'new', sentAt: inDays(-2) }],
  },
  ...[FREYA, OMAR, SOFIA, FREYA, OMAR, SOFIA, FREYA, OMAR].map((personId, index): Seed => {
    const daysAgo = 20 + index * 17;
    return Object.assign(byMara(index % 2 ? serviceVisit : supportCall, personId), {
      approverId: PRIYA,
      status: 'completed' as const,
      startsAt: inDays(-daysAgo - 10),
      completedAt: inDays(-daysAgo),
      attempts: [decided('approved', daysAgo, index % 3 ? '' : 'Thank you, that is a fair picture.')],
    });
  }),
];

/** Their ids count from 1. */
export const checklistsData = defineData(() => ({
  observations: createSeeds().map((seed, index) => toObservation(seed, index + 1)),
}));

/** Those in which somebody has any part. */
export const getObservations = (data: ReadData, personId: number): Observation[] =>
  data(checklistsData).observations.filter(({ evaluatedId, evaluatorId, approverId }) =>
    [evaluatedId, evaluatorId, approverId].includes(personId),
  );

export const isToFillIn = ({ status, evaluatorId }: Observation, personId: number): boolean =>
  evaluatorId === personId && (status === 'todo' || status === 'in_progress');

export const isToApprove = ({ status, approverId }: Observation, personId: number): boolean =>
  approverId === personId && status === 'to_approve';

export const needsActionOf = (observation: Observation, personId: number): boolean =>
  isToFillIn(observation, personId) || isToApprove(observation, personId);

/** It is assigned when the learner first opens the object. */
export const getCourseObservation = (data: ReadData, personId: number, loId: string): Observation => {
  const { observations } = data(checklistsData);
  const found = observations.find((one) => one.evaluatedId === personId && one.loId === loId);
  if (found) return found;
  const created = toObservation({ ...inCourse(personId, loId), startsAt: Date.now() }, observations.length + 1);
  observations.push(created);
  return created;
};

export const complete = (data: ReadData, observation: Observation): void => {
  const { loId, evaluatedId } = observation;
  Object.assign(observation, { status: 'completed', completedAt: Date.now() });
  if (loId) setObjectStatus({ data, person: { id: evaluatedId } }, loId, 'completed');
};

/** The approver's word on the attempt that waits. A rejected checklist goes back to its evaluator. */
export const decide = (data: ReadData, observation: Observation, status: 'approved' | 'rejected', message: string) => {
  const [attempt] = observation.attempts;
  if (attempt) Object.assign(attempt, { status, message, decidedAt: Date.now() });
  if (status === 'approved') complete(data, observation);
  else observation.status = 'in_progress';
};
