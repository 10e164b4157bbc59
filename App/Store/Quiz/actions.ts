import type { QuestionReq, QuestionResp, QuizPlayParams, QuizUserStatus } from 'App/Mappers/Quiz/records';
import type { PresignedUrl } from 'App/Mappers/Upload/records';
import type { UploadFileInfo } from 'App/Utils/Device/UploadFiles';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

import { requestAction, storeAction } from '../core/action';
import * as Types from './actionTypes';

export * from './actionTypes';

export interface QuizPage {
  questions: QuestionResp[];
  /** From 1, where the platform has told it. */
  pageNumber?: number | undefined;
}

export const quizPlay = (quizId: string, callbacks?: ActionCallbacks) =>
  requestAction(Types.QUIZ_PLAY_REQUEST, { quizId }, callbacks);
export const quizPlaySuccess = (playParams: QuizPlayParams) => storeAction(Types.QUIZ_PLAY_SUCCESS, { playParams });
export const quizPlayFailure = (error: unknown) => storeAction(Types.QUIZ_PLAY_FAILURE, { error });

// An attempt. A request that leaves a page sends the answers that the slice holds for it.

export const quizStart = (quizId: string, callbacks?: ActionCallbacks) =>
  requestAction(Types.QUIZ_TRACK_START_REQUEST, { quizId }, callbacks);
export const quizStartSuccess = (page: QuizPage) => storeAction(Types.QUIZ_TRACK_START_SUCCESS, page);
export const quizStartFailure = (error: unknown) => storeAction(Types.QUIZ_TRACK_START_FAILURE, { error });
export const quizContinue = (quizId: string, callbacks?: ActionCallbacks) =>
  requestAction(Types.QUIZ_TRACK_CONTINUE_REQUEST, { quizId }, callbacks);
export const quizContinueSuccess = (page: QuizPage) => storeAction(Types.QUIZ_TRACK_CONTINUE_SUCCESS, page);
export const quizContinueFailure = (error: unknown) => storeAction(Types.QUIZ_TRACK_CONTINUE_FAILURE, { error });

export const quizSetAnswer = (entry: QuestionReq) => storeAction(Types.QUIZ_SET_ANSWER, entry);
export const quizTimeUp = () => storeAction(Types.QUIZ_TIME_UP);

// A step that leaves the page answers whether the last changes of its answers came too late.

/** `expiredQuestionIndex` is that of the page's first question if its time counts as used up, else 0. */
export const quizNextPage = (quizId: string, expiredQuestionIndex: number, callbacks?: ActionCallbacks<boolean>) =>
  requestAction(Types.QUIZ_TRACK_NEXT_PAGE_REQUEST, { quizId, expiredQuestionIndex }, callbacks);
export const quizNextPageSuccess = (page: QuizPage, expiredQuestionIndex: number) =>
  storeAction(Types.QUIZ_TRACK_NEXT_PAGE_SUCCESS, { ...page, expiredQuestionIndex });
export const quizNextPageFailure = (error: unknown) => storeAction(Types.QUIZ_TRACK_NEXT_PAGE_FAILURE, { error });
export const quizPrevPage = (quizId: string, callbacks?: ActionCallbacks<boolean>) =>
  requestAction(Types.QUIZ_TRACK_PREV_PAGE_REQUEST, { quizId }, callbacks);
export const quizPrevPageSuccess = (page: QuizPage) => storeAction(Types.QUIZ_TRACK_PREV_PAGE_SUCCESS, page);
export const quizPrevPageFailure = (error: unknown) => storeAction(Types.QUIZ_TRACK_PREV_PAGE_FAILURE, { error });

/** `elapsed`: because the time has run out. */
export const quizSubmit = (
  submission: { courseId: string; quizId: string; elapsed: boolean },
  callbacks?: ActionCallbacks<boolean>,
) => requestAction(Types.QUIZ_TRACK_SUBMIT_REQUEST, submission, callbacks);
export const quizSubmitSuccess = (userStatus: QuizUserStatus) =>
  storeAction(Types.QUIZ_TRACK_SUBMIT_SUCCESS, { userStatus });
export const quizSubmitFailure = (error: unknown) => storeAction(Types.QUIZ_TRACK_SUBMIT_FAILURE, { error });
/** Keeps the attempt, to be finished later. */
export const quizSubmitPartial = (quizId: string, callbacks?: ActionCallbacks<boolean>) =>
  requestAction(Types.QUIZ_TRACK_SUBMIT_PARTIAL_REQUEST, { quizId }, callbacks);
export const quizSubmitPartialSuccess = (userStatus: QuizUserStatus) =>
  storeAction(Types.QUIZ_TRACK_SUBMIT_PARTIAL_SUCCESS, { userStatus });
export const quizSubmitPartialFailure = (error: unknown) =>
  storeAction(Types.QUIZ_TRACK_SUBMIT_PARTIAL_FAILURE, { error });
export const quizLeave = (quizId: string, callbacks?: ActionCallbacks) =>
  requestAction(Types.QUIZ_TRACK_LEAVE_REQUEST, { quizId }, callbacks);
export const quizLeaveSuccess = () => storeAction(Types.QUIZ_TRACK_LEAVE_SUCCESS);
export const quizLeaveFailure = (error: unknown) => storeAction(Types.QUIZ_TRACK_LEAVE_FAILURE, { error });
/** Of a test that was left without a connection: until the platform hears of it, its clock runs on. */
export const quizStopClock = (
  left: { quizId: string; page: QuestionResp[]; questions: QuestionReq[] },
  callbacks?: ActionCallbacks,
) => requestAction(Types.QUIZ_STOP_CLOCK_REQUEST, left, callbacks);

export const quizReview = (quizId: string, callbacks?: ActionCallbacks) =>
  requestAction(Types.QUIZ_TRACK_REVIEW_REQUEST, { quizId }, callbacks);
export const quizReviewSuccess = (questions: QuestionResp[], userStatus: QuizUserStatus) =>
  storeAction(Types.QUIZ_TRACK_REVIEW_SUCCESS, { questions, userStatus });
export const quizReviewFailure = (error: unknown) => storeAction(Types.QUIZ_TRACK_REVIEW_FAILURE, { error });
export const quizBackToResults = () => storeAction(Types.QUIZ_BACK_TO_RESULT);

// The file of an upload question, whose id is the file's

export const quizUploadFile = (payload: { fileToUpload: UploadFileInfo }, callbacks?: ActionCallbacks<PresignedUrl>) =>
  requestAction(Types.QUIZ_UPLOAD_FILE_REQUEST, payload, callbacks);
export const quizUploadFileProgress = (payload: { fileName: string }) =>
  storeAction(Types.QUIZ_UPLOAD_FILE_PROGRESS, payload);
export const quizUploadFileSuccess = () => storeAction(Types.QUIZ_UPLOAD_FILE_SUCCESS);
export const quizUploadFileFailure = (error: unknown) => storeAction(Types.QUIZ_UPLOAD_FILE_FAILURE, { error });
export const quizUploadFileAbort = (payload: { uri: string }) => storeAction(Types.QUIZ_UPLOAD_FILE_ABORT, payload);
