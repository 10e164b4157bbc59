import { call, cancelled, put, type SagaGenerator, select, spawn } from 'typed-redux-saga';

import type { Session } from 'App/Api/HttpClient';
import * as QuizApi from 'App/Api/QuizApi';
import { requireRecord } from 'App/Mappers/answerFields';
import type { QuizAcknowledge, QuizTrackAction, QuizUserStatus } from 'App/Mappers/Quiz/records';
import { toSavedAnswers } from 'App/Mappers/Quiz/requests';
import { ErrorCodes } from 'App/Utils/Errors/ErrorCodes';
import { getErrorStatus } from 'App/Utils/Errors/ErrorHelpers';

import type { ActionOf } from '../core/action';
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

/** After a move whose answer was lost: the page that the platform has gone on to, if it has. */
function* findLostPage(session: Session, quizId: string): SagaGenerator<Actions.QuizPage | undefined> {
  const { inDoubt, currentPage } = yield* select(QuizReducerSelectors.getSlice);
  if (!inDoubt.move) return undefined;
  try {
    const { questions, pageNumber } = yield* track(session, quizId, { action: 'continue' });
    return questions && pageNumber && pageNumber - 1 !== currentPage ? { questions, pageNumber } : undefined;
  } catch (error) {
    // A platform that won't say gets the request once more.
    if (getErrorStatus(error) === ErrorCodes.BAD_REQUEST_ERROR) return undefined;
    throw error;
  }
}

/** After a submission whose answer was lost: its result, if it has arrived. */
function* findLostResult(session: Session, quizId: string): SagaGenerator<QuizUserStatus | undefined> {
  const { inDoubt, userStatus: before } = yield* select(QuizReducerSelectors.getSlice);
  if (!inDoubt.submit) return undefined;
  const { userStatus } = yield* call(QuizApi.getPlayParams, session, { loId: quizId });
  const isOlderResult = before?.status === 'SUBMITTED' && before.attemptsConsumed === userStatus.attemptsConsumed;
  return userStatus.status === 'SUBMITTED' && !isOlderResult ? userStatus : undefined;
}

function* getShownAnswers() {
  const { questions, questionsReq } = yield* select(QuizReducerSelectors.getSlice);
  return { page: questions, questions: questionsReq };
}

/** The answers of the page on which the platform stands. */
function* getLastAnswers(session: Session, quizId: string) {
  const page = (yield* findLostPage(session, quizId))?.questions;
  return page ? { page, questions: toSavedAnswers(page) } : yield* getShownAnswers();
}

function* move(session: Session, quizId: string, action: 'next' | 'prev') {
  const lostPage = yield* findLostPage(session, quizId);
  return lostPage ?? requirePage(yield* track(session, quizId, { action, ...(yield* getShownAnswers()) }));
}

const quizPlaySagas = platformTask<ActionOf<typeof Actions.quizPlay>>({
  *run({ payload: { quizId } }, session) {
    yield* put(Actions.quizPlaySuccess(yield* call(QuizApi.getPlayParams, session, { loId: quizId })));
  },
  failure: (_action, error) => Actions.quizPlayFailure(error),
});

const quizStartSagas = platformTask<ActionOf<typeof Actions.quizStart>>({
  *run({ payload: { quizId } }, session) {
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
    yield* put(Actions.quizNextPageSuccess(yield* move(session, quizId, 'next'), expiredQuestionIndex));
  },
  failure: (_action, error) => Actions.quizNextPageFailure(error),
});

const quizTrackPrevPageSagas = platformTask<ActionOf<typeof Actions.quizPrevPage>>({
  *run({ payload: { quizId } }, session) {
    yield* put(Actions.quizPrevPageSuccess(yield* move(session, quizId, 'prev')));
  },
  failure: (_action, error) => Actions.quizPrevPageFailure(error),
});

/** The course learns of a submission also when the player has closed before its answer came. */
function* awaitResult(sending: Promise<QuizAcknowledge>, courseId: string): SagaGenerator<QuizUserStatus> {
  try {
    return requireUserStatus(yield* call(() => sending));
  } finally {
    if (yield* cancelled())
      yield* spawn(function* updateLater() {
        if (yield* call(() => sending.catch(() => undefined))) yield* put(updateCourse(courseId));
      });
  }
}

const quizSubmitSagas = platformTask<ActionOf<typeof Actions.quizSubmit>>({
  *run({ payload: { courseId, quizId, elapsed } }, session) {
    let result = yield* findLostResult(session, quizId);
    if (!result) {
      const action = elapsed ? 'time_elapsed_submit' : 'submit';
      const trackAction: QuizTrackAction = { action, ...(yield* getLastAnswers(session, quizId)) };
      result = yield* awaitResult(QuizApi.track(session, { loId: quizId, trackAction }), courseId);
    }
    yield* put(Actions.quizSubmitSuccess(result));
    yield* put(updateCourse(courseId));
  },
  failure: (_action, error) => Actions.quizSubmitFailure(error),
});

const quizSubmitPartialSagas = platformTask<ActionOf<typeof Actions.quizSubmitPartial>>({
  *run({ payload: { quizId } }, session) {
    const answers = yield* getLastAnswers(session, quizId);
    const acknowledge = yield* track(session, quizId, { action: 'submit_partial', ...answers });
    yield* put(Actions.quizSubmitPartialSuccess(requireUserStatus(acknowledge)));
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
    const { status, options } = yield* select(QuizReducerSelectors.getSlice);
    // The platform only needs to know in order to stop its clock.
    if (status === 'IN_PROGRESS' && options?.timeOption !== 'NONE')
      yield* track(session, quizId, { action: 'time_enabled_force_exit', ...(yield* getLastAnswers(session, quizId)) });
    yield* put(Actions.quizLeaveSuccess());
  },
  failure: (_action, error) => Actions.quizLeaveFailure(error),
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
  uploadFieldRow({
    on: Actions.QUIZ_UPLOAD_FILE_REQUEST,
    abortOn: [Actions.QUIZ_UPLOAD_FILE_ABORT, ...endsOfTest],
    collection: 'test',
    started: ({ fileName }) => Actions.quizUploadFileProgress({ fileName }),
    success: Actions.quizUploadFileSuccess,
    failure: Actions.quizUploadFileFailure,
  }),
];
