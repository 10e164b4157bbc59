import { call, cancelled, put, type SagaGenerator, select, spawn } from 'typed-redux-saga';

import type { Session } from 'App/Api/HttpClient';
import * as QuizApi from 'App/Api/QuizApi';
import { requireRecord } from 'App/Mappers/answerFields';
import type { QuizAcknowledge, QuizTrackAction, QuizUserStatus } from 'App/Mappers/Quiz/records';
import { toSavedAnswers } from 'App/Mappers/Quiz/requests';
import { getErrorStatus, isPassing } from 'App/Utils/Errors/ErrorHelpers';

import type { ActionOf } from '../core/action';
import { lastingTask } from '../core/lastingTask';
import { platformTask } from '../core/platformTask';
import { taskRow } from '../core/taskRow';
import { uploadFieldRow } from '../core/uploadFieldRow';
import { updateCourse } from '../Course/actions';
import { RESET_LO_REDUCER } from '../LearningObject/actionTypes';
import * as Actions from './actions';
import { QuizReducerSelectors } from './selectors';

const track = (session: Session, loId: string, trackAction: QuizTrackAction) =>
  call(QuizApi.track, session, { loId, trackAction });

const requirePage = ({ questions, pageNumber }: QuizAcknowledge): Actions.QuizPage => ({
  questions: requireRecord(questions, 'acknowledge.questions'),
  pageNumber,
});

const requireUserStatus = ({ userStatus }: QuizAcknowledge) => requireRecord(userStatus, 'acknowledge.user_status');

/** For a question whose failure leaves everything as it was. */
const askAnyway = <Answer>(ask: () => Promise<Answer>) => call(() => ask().catch(() => undefined));

/** The result of this attempt, if it has one. */
function* findResult(session: Session, quizId: string): SagaGenerator<QuizUserStatus | undefined> {
  const { userStatus: before } = yield* select(QuizReducerSelectors.getSlice);
  const userStatus = (yield* askAnyway(() => QuizApi.getPlayParams(session, { loId: quizId })))?.userStatus;
  const isOlderResult = before?.status === 'SUBMITTED' && before.attemptsConsumed === userStatus?.attemptsConsumed;
  return userStatus?.status === 'SUBMITTED' && !isOlderResult ? userStatus : undefined;
}

type PageAction = Extract<QuizTrackAction, { page: unknown }>;

/**
 * Sends a step with the answers of the shown page. Only when the platform refuses it, after a step whose answer was lost,
 * is it asked where the attempt stands: it need not say so during one. Answers also whether the last changes came too late.
 */
function* leavePage(
  session: Session,
  quizId: string,
  action: PageAction['action'],
  send = (trackAction: PageAction): SagaGenerator<QuizAcknowledge> => track(session, quizId, trackAction),
): SagaGenerator<{ acknowledge: QuizAcknowledge; isTooLate: boolean }> {
  const { questions: page, questionsReq, currentPage, doubt } = yield* select(QuizReducerSelectors.getSlice);
  const shown = { action, page, questions: questionsReq };
  try {
    return { acknowledge: yield* send(shown), isTooLate: false };
  } catch (refusal) {
    if (!doubt || isPassing(getErrorStatus(refusal))) throw refusal;
    const isTooLate = doubt === 'edited';
    const userStatus = action.endsWith('submit') ? yield* findResult(session, quizId) : undefined;
    if (userStatus) return { acknowledge: { userStatus }, isTooLate };

    const standing = yield* askAnyway(() =>
      QuizApi.track(session, { loId: quizId, trackAction: { action: 'continue' } }),
    );
    if (!standing) throw refusal;
    const { questions, pageNumber } = standing;
    if (!questions || !pageNumber || pageNumber - 1 === currentPage)
      return { acknowledge: yield* send(shown), isTooLate: false };
    if (action === 'next' || action === 'prev') return { acknowledge: standing, isTooLate };
    return {
      acknowledge: yield* send({ action, page: questions, questions: toSavedAnswers(questions) }),
      isTooLate,
    };
  }
}

const quizPlaySagas = platformTask<ActionOf<typeof Actions.quizPlay>>({
  *run({ payload: { quizId } }, session) {
    yield* put(Actions.quizPlaySuccess(yield* call(QuizApi.getPlayParams, session, { loId: quizId })));
  },
  failure: (_action, error) => Actions.quizPlayFailure(error),
});

/** After a start whose answer was lost the next one would cost another attempt. Answers whether the platform goes on with that. */
function* goOnWithLostStart(session: Session, quizId: string): SagaGenerator<boolean> {
  const { doubt, userStatus: before } = yield* select(QuizReducerSelectors.getSlice);
  if (!doubt || !before) return false;
  const now = yield* call(QuizApi.getPlayParams, session, { loId: quizId });
  if (now.userStatus.attemptsConsumed <= before.attemptsConsumed) return false;
  try {
    const page = requirePage(yield* track(session, quizId, { action: 'continue' }));
    yield* put(Actions.quizPlaySuccess(now));
    yield* put(Actions.quizContinueSuccess(page));
    return true;
  } catch (refusal) {
    // It need not take up an attempt that was never saved.
    if (isPassing(getErrorStatus(refusal))) throw refusal;
    return false;
  }
}

const quizStartSagas = platformTask<ActionOf<typeof Actions.quizStart>>({
  *run({ payload: { quizId } }, session) {
    if (yield* goOnWithLostStart(session, quizId)) return;
    yield* put(Actions.quizStartSuccess(requirePage(yield* track(session, quizId, { action: 'start' }))));
  },
  failure: (_action, error) => Actions.quizStartFailure(error),
});

const quizContinueSagas = platformTask<ActionOf<typeof Actions.quizContinue>>({
  *run({ payload: { quizId } }, session) {
    yield* put(Actions.quizContinueSuccess(requirePage(yield* track(session, quizId, { action: 'continue' }))));
  },
  failure: (_action, error) => Actions.quizContinueFailure(error),
});

const quizTrackNextPageSagas = platformTask<ActionOf<typeof Actions.quizNextPage>>({
  *run({ payload: { quizId, expiredQuestionIndex } }, session) {
    const { acknowledge, isTooLate } = yield* leavePage(session, quizId, 'next');
    yield* put(Actions.quizNextPageSuccess(requirePage(acknowledge), expiredQuestionIndex));
    return isTooLate;
  },
  failure: (_action, error) => Actions.quizNextPageFailure(error),
});

const quizTrackPrevPageSagas = platformTask<ActionOf<typeof Actions.quizPrevPage>>({
  *run({ payload: { quizId } }, session) {
    const { acknowledge, isTooLate } = yield* leavePage(session, quizId, 'prev');
    yield* put(Actions.quizPrevPageSuccess(requirePage(acknowledge)));
    return isTooLate;
  },
  failure: (_action, error) => Actions.quizPrevPageFailure(error),
});

/** The course learns of a submission also when the player has closed before its answer came. */
function* awaitResult(sending: Promise<QuizAcknowledge>, courseId: string): SagaGenerator<QuizAcknowledge> {
  try {
    return yield* call(() => sending);
  } finally {
    if (yield* cancelled())
      yield* spawn(function* updateLater() {
        if (yield* call(() => sending.catch(() => undefined))) yield* put(updateCourse(courseId));
      });
  }
}

const quizSubmitSagas = platformTask<ActionOf<typeof Actions.quizSubmit>>({
  *run({ payload: { courseId, quizId, elapsed } }, session) {
    const send = (trackAction: PageAction) =>
      awaitResult(QuizApi.track(session, { loId: quizId, trackAction }), courseId);
    const action = elapsed ? 'time_elapsed_submit' : 'submit';
    const { acknowledge, isTooLate } = yield* leavePage(session, quizId, action, send);
    yield* put(Actions.quizSubmitSuccess(requireUserStatus(acknowledge)));
    yield* put(updateCourse(courseId));
    return isTooLate;
  },
  failure: (_action, error) => Actions.quizSubmitFailure(error),
});

const quizSubmitPartialSagas = platformTask<ActionOf<typeof Actions.quizSubmitPartial>>({
  *run({ payload: { quizId } }, session) {
    const { acknowledge, isTooLate } = yield* leavePage(session, quizId, 'submit_partial');
    yield* put(Actions.quizSubmitPartialSuccess(requireUserStatus(acknowledge)));
    return isTooLate;
  },
  failure: (_action, error) => Actions.quizSubmitPartialFailure(error),
});

const quizTrackReviewSagas = platformTask<ActionOf<typeof Actions.quizReview>>({
  *run({ payload: { quizId } }, session) {
    const acknowledge = yield* track(session, quizId, { action: 'review' });
    yield* put(Actions.quizReviewSuccess(requirePage(acknowledge).questions, requireUserStatus(acknowledge)));
  },
  failure: (_action, error) => Actions.quizReviewFailure(error),
});

const quizLeaveSagas = platformTask<ActionOf<typeof Actions.quizLeave>>({
  *run({ payload: { quizId } }, session) {
    const { options, questions: page, questionsReq: questions } = yield* select(QuizReducerSelectors.getSlice);
    // The platform only needs to know in order to stop its clock.
    try {
      if (options?.timeOption !== 'NONE') yield* leavePage(session, quizId, 'time_enabled_force_exit');
    } catch (error) {
      if (isPassing(getErrorStatus(error))) yield* put(Actions.quizStopClock({ quizId, page, questions }));
      throw error;
    }
    yield* put(Actions.quizLeaveSuccess());
  },
  failure: (_action, error) => Actions.quizLeaveFailure(error),
});

/** Outlives the player, which has closed. */
const quizStopClockSagas = lastingTask<ActionOf<typeof Actions.quizStopClock>>({
  *run({ payload: { quizId, ...left } }, session) {
    yield* track(session, quizId, { action: 'time_enabled_force_exit', ...left });
  },
});

/** A request belongs to the test for which it was made. */
const endsOfTest = [Actions.QUIZ_PLAY_REQUEST, RESET_LO_REDUCER];
const step = { mode: 'every', cancelOn: endsOfTest } as const;

export const quizTaskRows = [
  taskRow({ on: Actions.QUIZ_PLAY_REQUEST, run: quizPlaySagas, cancelOn: RESET_LO_REDUCER }),
  taskRow({ on: Actions.QUIZ_TRACK_START_REQUEST, run: quizStartSagas, ...step }),
  taskRow({ on: Actions.QUIZ_TRACK_CONTINUE_REQUEST, run: quizContinueSagas, ...step }),
  taskRow({ on: Actions.QUIZ_TRACK_NEXT_PAGE_REQUEST, run: quizTrackNextPageSagas, ...step }),
  taskRow({ on: Actions.QUIZ_TRACK_PREV_PAGE_REQUEST, run: quizTrackPrevPageSagas, ...step }),
  taskRow({ on: Actions.QUIZ_TRACK_SUBMIT_REQUEST, run: quizSubmitSagas, ...step }),
  taskRow({ on: Actions.QUIZ_TRACK_SUBMIT_PARTIAL_REQUEST, run: quizSubmitPartialSagas, ...step }),
  taskRow({ on: Actions.QUIZ_TRACK_REVIEW_REQUEST, run: quizTrackReviewSagas, ...step }),
  taskRow({ on: Actions.QUIZ_TRACK_LEAVE_REQUEST, run: quizLeaveSagas, ...step }),
  taskRow({
    on: Actions.QUIZ_STOP_CLOCK_REQUEST,
    run: quizStopClockSagas,
    latestBy: ({ payload }) => payload.quizId,
    cancelOn: [Actions.QUIZ_TRACK_START_REQUEST, Actions.QUIZ_TRACK_CONTINUE_REQUEST],
  }),
  uploadFieldRow({
    on: Actions.QUIZ_UPLOAD_FILE_REQUEST,
    abortOn: [Actions.QUIZ_UPLOAD_FILE_ABORT, ...endsOfTest],
    collection: 'test',
    started: ({ fileName }) => Actions.quizUploadFileProgress({ fileName }),
    success: Actions.quizUploadFileSuccess,
    failure: Actions.quizUploadFileFailure,
  }),
];
