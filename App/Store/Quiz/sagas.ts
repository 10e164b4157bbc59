import { notBuiltYet } from '../core/notBuiltYet';
import { taskRow } from '../core/taskRow';
import { uploadFieldRow } from '../core/uploadFieldRow';
import { RESET_LO_REDUCER } from '../LearningObject/actionTypes';
import * as Actions from './actions';

export const quizTaskRows = [
  taskRow({
    on: Actions.QUIZ_PLAY_REQUEST,
    run: notBuiltYet<typeof Actions.quizPlay>((_payload, error) => Actions.quizPlayFailure(error)),
  }),
  taskRow({
    on: Actions.QUIZ_TRACK_START_REQUEST,
    run: notBuiltYet<typeof Actions.quizStart>((_payload, error) => Actions.quizStartFailure(error)),
    mode: 'every',
  }),
  taskRow({
    on: Actions.QUIZ_TRACK_CONTINUE_REQUEST,
    run: notBuiltYet<typeof Actions.quizContinue>((_payload, error) => Actions.quizContinueFailure(error)),
    mode: 'every',
  }),
  taskRow({
    on: Actions.QUIZ_TRACK_SUBMIT_REQUEST,
    run: notBuiltYet<typeof Actions.quizSubmit>((_payload, error) => Actions.quizSubmitFailure(error)),
    mode: 'every',
  }),
  taskRow({
    on: Actions.QUIZ_TRACK_SUBMIT_PARTIAL_REQUEST,
    run: notBuiltYet<typeof Actions.quizSubmitPartial>((_payload, error) => Actions.quizSubmitPartialFailure(error)),
    mode: 'every',
  }),
  taskRow({
    on: Actions.QUIZ_TRACK_NEXT_PAGE_REQUEST,
    run: notBuiltYet<typeof Actions.quizNextPage>((_payload, error) => Actions.quizNextPageFailure(error)),
    mode: 'every',
  }),
  taskRow({
    on: Actions.QUIZ_TRACK_PREV_PAGE_REQUEST,
    run: notBuiltYet<typeof Actions.quizPrevPage>((_payload, error) => Actions.quizPrevPageFailure(error)),
    mode: 'every',
  }),
  taskRow({
    on: Actions.QUIZ_TRACK_REVIEW_REQUEST,
    run: notBuiltYet<typeof Actions.quizReview>((_payload, error) => Actions.quizReviewFailure(error)),
    mode: 'every',
  }),
  taskRow({
    on: Actions.QUIZ_TRACK_LEAVE_REQUEST,
    run: notBuiltYet<typeof Actions.quizLeave>((_payload, error) => Actions.quizLeaveFailure(error)),
    mode: 'every',
  }),
  uploadFieldRow({
    on: Actions.QUIZ_UPLOAD_FILE_REQUEST,
    // An upload belongs to the test for which it was made.
    abortOn: [Actions.QUIZ_UPLOAD_FILE_ABORT, Actions.QUIZ_PLAY_REQUEST, Actions.QUIZ_RESET, RESET_LO_REDUCER],
    collection: 'test',
    started: ({ fileName }) => Actions.quizUploadFileProgress({ fileName }),
    success: Actions.quizUploadFileSuccess,
    failure: Actions.quizUploadFileFailure,
  }),
];
