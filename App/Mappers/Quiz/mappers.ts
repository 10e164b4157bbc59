/*
 * Turns the platform's raw quiz data into the records that the client works with. toPlayParams
 * reads the launch parameters into options and the learner's standing; toAcknowledge reads a later
 * acknowledgement, whose page, questions and standing may each be absent. Both send the standing
 * through toUserStatusAcknowledge, so a change there shows in both. Words from a fixed set are
 * looked up in the tables at the top, and no state is kept between calls.
 */
import { getOwn } from 'App/Utils/Basics/getOwn';

import {
  requireRecord,
  toFlag,
  toList,
  toNumber,
  toOptionalFlag,
  toOptionalNumber,
  toOptionalRecord,
  toText,
  toUnescapedText,
} from '../answerFields';
import type { RawQuizAcknowledge, RawQuizLaunchParams, RawQuizUserStatus } from './answer';
import { toQuestion } from './questions';
import type { OrderType, QuizAcknowledge, QuizOptions, QuizPlayParams, QuizUserStatus } from './records';

/**
 * Object keys are strings, so the text "2" finds 'RESTRICTED_SEQUENCE'. 'SEQUENCE' has no entry
 * because toPlayParams falls back to it.
 */
const orderTypes: Record<string, OrderType> = { 1: 'RANDOM', 2: 'RESTRICTED_SEQUENCE', 3: 'RANDOM_CATEGORY' };
const timeOptions: Record<string, QuizOptions['timeOption']> = { per_test: 'PER_TEST', per_question: 'PER_QUESTION' };
const evaluations: Record<string, QuizUserStatus['evaluationStatus']> = {
  waiting_evaluation: 'WAITING_EVALUATION',
  evaluated: 'EVALUATED',
};
const completions: Record<string, QuizUserStatus['completionStatus']> = {
  failed: 'FAILED',
  attempted: 'ATTEMPTED',
  completed: 'COMPLETED',
};

/**
 * Cuts a fraction off instead of rounding: 2.9 becomes 2, and 0.5 becomes 0, which counts as
 * missing wherever `||` follows.
 */
const toCount = (value: unknown) => Math.trunc(toNumber(value));

/**
 * Any status but the exact word 'submitted' reads as not submitted, a missing one included. The
 * suspension time keeps its fraction, unlike the two consumed counts.
 */
const toUserStatusAcknowledge = (raw: RawQuizUserStatus): QuizUserStatus => ({
  status: raw.status === 'submitted' ? 'SUBMITTED' : 'NOT_SUBMITTED',
  score: toOptionalNumber(raw.score),
  maxScore: toOptionalNumber(raw.max_score),
  averageUserScore: toOptionalNumber(raw.average_user_score),
  evaluationStatus: getOwn(evaluations, toText(raw.evaluation_status)),
  completionStatus: getOwn(completions, toText(raw.completion_status)),
  suspensionTime: toNumber(raw.suspension_time),
  timeConsumed: toCount(raw.time_consumed),
  attemptsConsumed: toCount(raw.attempts_consumed),
  feedbackMessage: toText(raw.feedback_message),
  showResult: toFlag(raw.show_results),
  scorePerCategory: toList(raw.score_per_category).map(({ category_name, questions_count, score }) => ({
    categoryName: toUnescapedText(category_name),
    questionsCount: toText(questions_count),
    score: toText(score),
  })),
});

/**
 * The settings and the standing are both required here, and requireRecord gets the path of each. A
 * page count of 0 becomes 1. Answers may be edited unless the setting says otherwise: `??` keeps
 * an explicit false, where `||` would turn it into true. The order type must be text, so the
 * number 2 gives 'SEQUENCE'.
 */
export const toPlayParams = (launchParams: RawQuizLaunchParams | undefined): QuizPlayParams => {
  const raw = requireRecord(launchParams, 'launch_params');
  const settings = requireRecord(raw.settings, 'launch_params.settings');
  return {
    options: {
      pagesCount: toCount(raw.pages_count) || 1,
      questionsCount: toOptionalNumber(raw.questions_count),
      allowAnswerEdit: toOptionalFlag(settings.allow_answer_edit) ?? true,
      allowBacktracking: toFlag(settings.allow_backtracking),
      allowPartialSubmission: toFlag(settings.allow_partial_submission),
      allAnswersMandatory: toFlag(settings.request_all_answers),
      hideUserInfo: toFlag(settings.hide_user_info),
      maxAttempts: toCount(settings.max_attempts),
      maxScore: toOptionalNumber(settings.max_score),
      minScore: toOptionalNumber(settings.pass_mark),
      orderType: (typeof settings.order_type === 'string' && getOwn(orderTypes, settings.order_type)) || 'SEQUENCE',
      showAverageScore: toFlag(settings.show_average_score),
      showFinalScore: toFlag(settings.show_final_score),
      showScoreByCategory: toFlag(settings.show_score_by_category),
      timeLimit: toCount(settings.time_limit),
      timeOption: getOwn(timeOptions, toText(settings.time_option)) ?? 'NONE',
      isProctoringEnabled: toFlag(raw.proctoring),
    },
    userStatus: toUserStatusAcknowledge(requireRecord(raw.user_status, 'launch_params.user_status')),
  };
};

export const toAcknowledge = (raw: RawQuizAcknowledge | null | undefined): QuizAcknowledge => {
  // The raw list's length decides between undefined and an array, before unknown kinds are
  // dropped. Three raw questions with one unknown kind give two; testing the mapped list instead
  // would blur "none came" with "none known".
  const questions = toList(raw?.questions);
  return {
    pageNumber: toCount(raw?.page_number) || undefined,
    questions: questions.length ? questions.flatMap((question) => toQuestion(question) ?? []) : undefined,
    userStatus: toOptionalRecord(raw?.user_status, toUserStatusAcknowledge),
  };
};
