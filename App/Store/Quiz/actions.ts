import type { QuizAnswer, QuizOptions, QuizQuestion, QuizUploadFile, QuizUserStatus } from 'App/Mappers/Quiz/records';
import type { PresignedUrl } from 'App/Mappers/Upload/records';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

import { requestAction, storeAction } from '../core/action';
import type { WithCallbacks } from '../core/widgetActions';
import * as Types from './actionTypes';

export * from './actionTypes';

interface QuizSubmission {
  courseId: string;
  quizId: string;
  questions: QuizAnswer[];
  /** The time ran out. */
  elapsed?: boolean;
}

type QuestionsCallbacks = ActionCallbacks<{ questions: QuizQuestion[] }>;

export const quizPlay = (quizId: string) => storeAction(Types.QUIZ_PLAY_REQUEST, { quizId });
export const quizPlaySuccess = (playParams: { options: QuizOptions; userStatus: QuizUserStatus }) =>
  storeAction(Types.QUIZ_PLAY_SUCCESS, { playParams });
export const quizPlayFailure = (error: unknown) => storeAction(Types.QUIZ_PLAY_FAILURE, { error });

// An attempt

export const quizStart = (quizId: string) =>
  storeAction(Types.QUIZ_TRACK_START_REQUEST, { quizId, trackAction: { action: 'start' } });
export const quizStartSuccess = (questions: QuizQuestion[]) =>
  storeAction(Types.QUIZ_TRACK_START_SUCCESS, { questions });
export const quizStartFailure = (error: unknown) => storeAction(Types.QUIZ_TRACK_START_FAILURE, { error });
export const quizContinue = (quizId: string, callbacks?: ActionCallbacks<object>) =>
  requestAction(Types.QUIZ_TRACK_CONTINUE_REQUEST, { quizId, trackAction: { action: 'continue' } }, callbacks);
export const quizContinueSuccess = (questions: QuizQuestion[]) =>
  storeAction(Types.QUIZ_TRACK_CONTINUE_SUCCESS, { questions });
export const quizContinueFailure = (error: unknown) => storeAction(Types.QUIZ_TRACK_CONTINUE_FAILURE, { error });
export const quizNextPage = (
  quizId: string,
  questions: QuizAnswer[],
  expiredQuestionIndex: number,
  callbacks?: QuestionsCallbacks,
) =>
  requestAction(
    Types.QUIZ_TRACK_NEXT_PAGE_REQUEST,
    { quizId, trackAction: { action: 'next', questions }, expiredQuestionIndex },
    callbacks,
  );
export const quizNextPageSuccess = (questions: QuizQuestion[], expiredQuestionIndex: number) =>
  storeAction(Types.QUIZ_TRACK_NEXT_PAGE_SUCCESS, { questions, expiredQuestionIndex });
export const quizNextPageFailure = (error: unknown) => storeAction(Types.QUIZ_TRACK_NEXT_PAGE_FAILURE, { error });
export const quizPrevPage = (quizId: string, questions: QuizAnswer[], callbacks?: QuestionsCallbacks) =>
  requestAction(Types.QUIZ_TRACK_PREV_PAGE_REQUEST, { quizId, trackAction: { action: 'prev', questions } }, callbacks);
export const quizPrevPageSuccess = (questions: QuizQuestion[]) =>
  storeAction(Types.QUIZ_TRACK_PREV_PAGE_SUCCESS, { questions });
export const quizPrevPageFailure = (error: unknown) => storeAction(Types.QUIZ_TRACK_PREV_PAGE_FAILURE, { error });

export const quizSubmit = ({
  courseId,
  quizId,
  questions,
  elapsed,
  callbacks,
}: WithCallbacks<QuizSubmission, object>) =>
  requestAction(
    Types.QUIZ_TRACK_SUBMIT_REQUEST,
    { courseId, quizId, trackAction: { action: 'submit', questions }, elapsed },
    callbacks,
  );
export const quizSubmitSuccess = (userStatus: QuizUserStatus) =>
  storeAction(Types.QUIZ_TRACK_SUBMIT_SUCCESS, { userStatus });
export const quizSubmitFailure = (error: unknown) => storeAction(Types.QUIZ_TRACK_SUBMIT_FAILURE, { error });
/** Keeps the attempt, to be finished later. */
export const quizSubmitPartial = (quizId: string, questions: QuizAnswer[]) =>
  storeAction(Types.QUIZ_TRACK_SUBMIT_PARTIAL_REQUEST, {
    quizId,
    trackAction: { action: 'submit_partial', questions },
  });
export const quizSubmitPartialSuccess = (userStatus: QuizUserStatus) =>
  storeAction(Types.QUIZ_TRACK_SUBMIT_PARTIAL_SUCCESS, { userStatus });
export const quizSubmitPartialFailure = (error: unknown) =>
  storeAction(Types.QUIZ_TRACK_SUBMIT_PARTIAL_FAILURE, { error });
export const quizLeave = (quizId: string, questions: QuizAnswer[], callbacks?: ActionCallbacks) =>
  requestAction(
    Types.QUIZ_TRACK_LEAVE_REQUEST,
    { quizId, trackAction: { action: 'time_enabled_force_exit', questions } },
    callbacks,
  );
export const quizLeaveSuccess = () => storeAction(Types.QUIZ_TRACK_LEAVE_SUCCESS);
export const quizLeaveFailure = (error: unknown) => storeAction(Types.QUIZ_TRACK_LEAVE_FAILURE, { error });

export const quizReview = (quizId: string) =>
  storeAction(Types.QUIZ_TRACK_REVIEW_REQUEST, { quizId, trackAction: { action: 'review' } });
export const quizReviewSuccess = (questions: QuizQuestion[], userStatus: QuizUserStatus) =>
  storeAction(Types.QUIZ_TRACK_REVIEW_SUCCESS, { questions, userStatus });
export const quizReviewFailure = (error: unknown) => storeAction(Types.QUIZ_TRACK_REVIEW_FAILURE, { error });
export const quizBackToResults = () => storeAction(Types.QUIZ_BACK_TO_RESULT);
export const quizReset = () => storeAction(Types.QUIZ_RESET);

// The file of an upload question

export const quizUploadFile = (payload: { fileToUpload: QuizUploadFile }, callbacks?: ActionCallbacks<PresignedUrl>) =>
  requestAction(Types.QUIZ_UPLOAD_FILE_REQUEST, payload, callbacks);
export const quizUploadFileProgress = (payload: { fileName: string }) =>
  storeAction(Types.QUIZ_UPLOAD_FILE_PROGRESS, payload);
export const quizUploadFileSuccess = () => storeAction(Types.QUIZ_UPLOAD_FILE_SUCCESS);
export const quizUploadFileFailure = (error: unknown) => storeAction(Types.QUIZ_UPLOAD_FILE_FAILURE, { error });
export const quizUploadFileAbort = (payload: { uri: string }) => storeAction(Types.QUIZ_UPLOAD_FILE_ABORT, payload);
export const quizUploadFileDelete = () => storeAction(Types.QUIZ_UPLOAD_FILE_DELETE);
