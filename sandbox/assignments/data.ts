import { setObjectStatus } from '../courses/progress';
import { defineData, type ReadData } from '../data';
import type { StoredFile } from '../uploads/data';

export interface Evaluation {
  status: 'passed' | 'failed';
  score: number;
  /** HTML. */
  comment: string;
  /** The title of a PDF that comes with it. */
  attachment?: string;
}

export interface Submission {
  id: number;
  personId: number;
  loId: string;
  name: string;
  description: string;
  link: string;
  files: StoredFile[];
  submittedAt: number;
  /** None while it waits for the instructor. */
  evaluation?: Evaluation & { evaluatedAt: number };
  reply: string;
}

/** Freya, the barista coach. */
export const INSTRUCTOR_ID = 117;

export const assignmentsData = defineData(() => ({
  /** Of all learners, the newest first. */
  submissions: [] as Submission[],
  /** How long the instructor takes. */
  evaluationSeconds: 20,
}));

export const getSubmissions = (data: ReadData, personId: number, loId: string): Submission[] =>
  data(assignmentsData).submissions.filter((one) => one.personId === personId && one.loId === loId);

const sentBack: Evaluation = {
  status: 'failed',
  score: 40,
  comment:
    '<p>A good start, but the crema is pale and thin: the shot ran <strong>too fast</strong>.</p><p>Grind one step finer and show me again. My card will help.</p>',
  attachment: 'Reading the crema',
};
const accepted: Evaluation = {
  status: 'passed',
  score: 92,
  comment: '<p>Hazelnut brown and even. I would serve this one myself.</p>',
};

/** The instructor looks at what waits. She sends every first try back, and takes the second. */
export const evaluate = (data: ReadData, submission: Submission): void => {
  const { personId, loId } = submission;
  const evaluation = getSubmissions(data, personId, loId).length > 1 ? accepted : sentBack;
  submission.evaluation = { ...evaluation, evaluatedAt: Date.now() };
  if (evaluation.status === 'passed') setObjectStatus({ data, person: { id: personId } }, loId, 'completed');
};
