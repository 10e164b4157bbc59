import type { RawQuizAcknowledge, RawQuizUserStatus } from 'App/Mappers/Quiz/answer';

import { Refusal } from '../answers';
import { setObjectStatus } from '../courses/progress';
import type { ObjectKind, Visit } from '../players/data';
import { findUpload } from '../uploads/data';
import { type Attempt, getAttempts, getPages, getPaper, quizData } from './data';
import {
  getScore,
  isAnswerable,
  isGradedByHand,
  POINTS,
  type Question,
  readAnswer,
  type Sent,
  toCorrectedQuestion,
  toRawQuestion,
} from './questions';

interface Track {
  action?: string;
  questions?: Record<string, { user_status?: Sent }>;
}

const PASS_SHARE = 0.6;
/** For the last answers to make their way. */
const GRACE_MS = 10_000;

const openTest = (visit: Visit) => {
  const paper = getPaper(visit.data, visit.object);
  const pages = getPages(paper, visit.object.id);
  const questions = pages.flat().filter(isAnswerable);
  const maxScore = questions.length * POINTS;
  const attempts = getAttempts(visit, visit.object.id);
  return { visit, paper, pages, questions, maxScore, passMark: Math.ceil(maxScore * PASS_SHARE), attempts };
};
type Test = ReturnType<typeof openTest>;

const getSpentMs = ({ spentMs, runningSince }: Attempt) => spentMs + (runningSince ? Date.now() - runningSince : 0);

const stopClock = (attempt: Attempt) =>
  Object.assign(attempt, { spentMs: getSpentMs(attempt), runningSince: undefined });

const addUp = (questions: Question[], { answers }: Attempt) =>
  Math.round(10 * questions.reduce((sum, question) => sum + getScore(question, answers.get(question.id)), 0)) / 10;

const isEvaluated = ({ visit, questions }: Test, { answers, submittedAt = 0 }: Attempt) =>
  Date.now() >= submittedAt + visit.data(quizData).gradingMs ||
  !questions.some((question) => isGradedByHand(question) && answers.has(question.id));

/** Also tells the course of a result, which may have come in since the learner last asked. */
const getResult = (test: Test, attempt: Attempt, submittedAt: number): RawQuizUserStatus => {
  const { visit, paper, questions, maxScore, passMark } = test;
  if (!isEvaluated(test, attempt))
    return {
      evaluation_status: 'waiting_evaluation',
      completion_status: 'attempted',
      feedback_message: '<p>Your instructor is reading your answers. Look in again in a minute.</p>',
    };
  const score = addUp(questions, attempt);
  const hasPassed = score >= passMark;
  setObjectStatus(visit, visit.object.id, hasPassed ? 'completed' : 'in_progress');
  const suspendedMs = hasPassed ? 0 : submittedAt + (paper.suspensionMinutes ?? 0) * 60_000 - Date.now();
  return {
    evaluation_status: 'evaluated',
    completion_status: hasPassed ? 'completed' : 'failed',
    score,
    average_user_score: Math.round(maxScore * 7.2) / 10,
    suspension_time: Math.max(0, Math.ceil(suspendedMs / 60_000)),
    feedback_message: hasPassed
      ? '<p><strong>Well done.</strong> The bar is yours.</p>'
      : `<p>Not quite: you need <strong>${passMark} points</strong>. Go through the lessons once more.</p>`,
    score_per_category: [...new Set(questions.map(({ category }) => category))].map((name) => {
      const own = questions.filter(({ category }) => category === name);
      return { category_name: name, questions_count: own.length, score: addUp(own, attempt) };
    }),
  };
};

const getStanding = (test: Test): RawQuizUserStatus => {
  const attempt = test.attempts.at(-1);
  const standing = {
    status: attempt?.submittedAt ? 'submitted' : 'not_submitted',
    completion_status: attempt ? 'attempted' : null,
    score: null,
    max_score: test.maxScore,
    attempts_consumed: test.attempts.length,
    time_consumed: attempt ? String(Math.floor(getSpentMs(attempt) / 1000)) : null,
    show_results: true,
  };
  return attempt?.submittedAt ? { ...standing, ...getResult(test, attempt, attempt.submittedAt) } : standing;
};

const showPage = ({ pages }: Test, { page, answers }: Attempt): RawQuizAcknowledge => ({
  page_number: page + 1,
  questions: pages[page]?.map((question) => toRawQuestion(question, answers.get(question.id))),
});

const start = (test: Test) => {
  const { visit, paper, attempts } = test;
  const maxAttempts = Number(paper.settings.max_attempts);
  if (paper.isProctored) throw new Refusal(403, 'This test is taken under supervision', 1010);
  if (maxAttempts > 0 && attempts.length >= maxAttempts) throw new Refusal(403, 'No attempt is left', 1011);
  if (getStanding(test).suspension_time) throw new Refusal(403, 'The test is suspended', 1012);
  const attempt: Attempt = { page: 0, answers: new Map(), spentMs: 0, runningSince: Date.now() };
  attempts.push(attempt);
  setObjectStatus(visit, visit.object.id, 'in_progress');
  return showPage(test, attempt);
};

const review = (test: Test): RawQuizAcknowledge => {
  const attempt = test.attempts.at(-1);
  if (!attempt?.submittedAt) throw new Refusal(400, 'There is nothing to review', 1013);
  const toReviewed = test.paper.keepsSolutions ? toRawQuestion : toCorrectedQuestion;
  const isGraded = isEvaluated(test, attempt);
  return {
    questions: test.pages.flat().map((question) => toReviewed(question, attempt.answers.get(question.id), isGraded)),
    user_status: getStanding(test),
  };
};

/** Takes all of a page's answers, or none. */
const storeAnswers = ({ visit, paper, pages }: Test, attempt: Attempt, { action, questions: sent }: Track) => {
  const { settings } = paper;
  const page = pages[attempt.page]?.filter(isAnswerable) ?? [];
  if (!sent) throw new Refusal(400, 'The questions are missing');
  if (Object.keys(sent).some((key) => !page.some(({ id }) => String(id) === key)))
    throw new Refusal(400, 'This question is not on the page of the attempt', 1016);

  const answers = new Map(attempt.answers);
  for (const question of page) {
    if (!settings.allow_answer_edit && answers.has(question.id)) continue;
    const given = readAnswer(question, sent[question.id]?.user_status ?? {});
    if (question.type === 'upload' && given.answer && !findUpload(visit.data, 'test', given.answer))
      throw new Refusal(400, 'No such file has been uploaded', 1017);
    if (Object.keys(given).length > 0) answers.set(question.id, given);
    else answers.delete(question.id);
  }
  const mustBeComplete = settings.request_all_answers && (action === 'next' || action === 'submit');
  if (mustBeComplete && page.some(({ id }) => !answers.has(id)))
    throw new Refusal(400, 'You are required to answer all questions', 1015);
  attempt.answers = answers;
};

const takeStep = (test: Test, attempt: Attempt, track: Track): RawQuizAcknowledge => {
  const { settings } = test.paper;
  const { action = '' } = track;
  const isOver =
    settings.time_option === 'per_test' && getSpentMs(attempt) > Number(settings.time_limit) * 1000 + GRACE_MS;
  const isAllowed: Partial<Record<string, unknown>> = {
    next: !isOver && attempt.page < test.pages.length - 1,
    prev: !isOver && attempt.page > 0 && settings.allow_backtracking,
    submit: !isOver,
    submit_partial: !isOver && settings.allow_partial_submission,
    time_elapsed_submit: settings.time_option !== 'none',
    time_enabled_force_exit: settings.time_option !== 'none',
  };
  if (!attempt.runningSince || !isAllowed[action]) throw new Refusal(400, `"${action}" is not possible now`, 1018);

  if (action !== 'time_enabled_force_exit') storeAnswers(test, attempt, track);
  if (action === 'next' || action === 'prev') {
    attempt.page += action === 'next' ? 1 : -1;
    return showPage(test, attempt);
  }
  stopClock(attempt);
  if (action === 'submit' || action === 'time_elapsed_submit') attempt.submittedAt = Date.now();
  return { user_status: getStanding(test) };
};

/** A test, as strict as an examiner: it keeps the page, the answers and the clock of every attempt. */
export const quiz: ObjectKind<Track> = {
  launch(visit) {
    const test = openTest(visit);
    const { paper, pages, questions, maxScore, passMark } = test;
    return {
      pages_count: pages.length,
      questions_count: questions.length,
      proctoring: paper.isProctored ?? false,
      settings: { max_score: maxScore, pass_mark: passMark, ...paper.settings },
      user_status: getStanding(test),
    };
  },
  track(visit) {
    const test = openTest(visit);
    const { track = {} } = visit.body;
    if (track.action === 'start') return start(test);
    if (track.action === 'review') return review(test);
    const attempt = test.attempts.at(-1);
    if (!attempt || attempt.submittedAt) throw new Refusal(400, 'No attempt is under way', 1019);
    if (track.action !== 'continue') return takeStep(test, attempt, track);
    attempt.runningSince ??= Date.now();
    return { ...showPage(test, attempt), user_status: getStanding(test) };
  },
};
