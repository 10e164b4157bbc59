import type { QuizOptions, QuizQuestion, QuizStatus, QuizUploadFile, QuizUserStatus } from 'App/Mappers/Quiz/records';

import { featureReducer, type ActionsOf } from '../core/featureReducer';
import { RESET_LO_REDUCER, type resetReducer } from '../LearningObject/actions';
import * as Actions from './actions';

/** The test that the player shows. */
export interface QuizState {
  sendingRequest: boolean;
  /** The type of the running request: its button shows the spinner. */
  sendingRequestType?: string | undefined;
  status: QuizStatus;
  options?: QuizOptions;
  userStatus?: QuizUserStatus;
  /** Of the page on show, or of the reviewed attempt. */
  questions: QuizQuestion[];
  /** One entry per page that was left in this attempt. */
  expiredQuestions: number[];
  uploadFile?: QuizUploadFile | undefined;
  error?: unknown;
  /** Saves for later that failed since the last success. */
  errorCounter: number;
}

const initialState: QuizState = {
  sendingRequest: false,
  status: 'UNKNOWN',
  questions: [],
  expiredQuestions: [],
  errorCounter: 0,
};

const startSending = (state: QuizState, { type }: { type: string }) => {
  state.sendingRequest = true;
  state.sendingRequestType = type;
  state.error = undefined;
};

const stopSending = (state: QuizState) => {
  state.sendingRequest = false;
  state.sendingRequestType = undefined;
};

/** A success leaves nothing of earlier failures and uploads. */
const succeed = (state: QuizState, changes: Partial<QuizState>): QuizState => ({
  ...state,
  sendingRequest: false,
  sendingRequestType: undefined,
  uploadFile: undefined,
  error: undefined,
  errorCounter: 0,
  ...changes,
});

const fail = (state: QuizState, { payload }: { payload: { error: unknown } }) => {
  stopSending(state);
  state.error = payload.error;
};

export const quizReducer = featureReducer<QuizState, ActionsOf<typeof Actions> | ReturnType<typeof resetReducer>>(
  initialState,
  (on) => {
    on(Actions.QUIZ_PLAY_REQUEST, (state, action) => {
      startSending(state, action);
      state.status = 'UNKNOWN';
    });
    on(Actions.QUIZ_PLAY_SUCCESS, (state, { payload: { playParams } }) => {
      stopSending(state);
      state.status = playParams.userStatus.status === 'SUBMITTED' ? 'COMPLETED' : 'INITIAL';
      state.options = playParams.options;
      state.userStatus = playParams.userStatus;
      state.error = undefined;
      state.errorCounter = 0;
    });
    on(Actions.QUIZ_TRACK_START_REQUEST, (state, action) => {
      startSending(state, action);
      if (state.userStatus) state.userStatus.timeConsumed = 0;
    });
    on(
      [
        Actions.QUIZ_TRACK_CONTINUE_REQUEST,
        Actions.QUIZ_TRACK_NEXT_PAGE_REQUEST,
        Actions.QUIZ_TRACK_PREV_PAGE_REQUEST,
        Actions.QUIZ_TRACK_SUBMIT_REQUEST,
        Actions.QUIZ_TRACK_SUBMIT_PARTIAL_REQUEST,
        Actions.QUIZ_TRACK_REVIEW_REQUEST,
        Actions.QUIZ_TRACK_LEAVE_REQUEST,
      ],
      startSending,
    );

    on([Actions.QUIZ_TRACK_START_SUCCESS, Actions.QUIZ_TRACK_CONTINUE_SUCCESS], (state, { payload: { questions } }) =>
      succeed(state, { status: 'IN_PROGRESS', questions, expiredQuestions: [] }),
    );
    on(Actions.QUIZ_TRACK_NEXT_PAGE_SUCCESS, (state, { payload: { questions, expiredQuestionIndex } }) =>
      succeed(state, { questions, expiredQuestions: [...state.expiredQuestions, expiredQuestionIndex] }),
    );
    on(Actions.QUIZ_TRACK_PREV_PAGE_SUCCESS, (state, { payload: { questions } }) => succeed(state, { questions }));
    on(Actions.QUIZ_TRACK_SUBMIT_SUCCESS, (state, { payload: { userStatus } }) =>
      succeed(state, { status: 'COMPLETED', userStatus }),
    );
    on(Actions.QUIZ_TRACK_SUBMIT_PARTIAL_SUCCESS, (state, { payload: { userStatus } }) =>
      succeed(state, { status: 'INITIAL', userStatus }),
    );
    on(Actions.QUIZ_TRACK_REVIEW_SUCCESS, (state, { payload: { questions, userStatus } }) =>
      succeed(state, { status: 'REVIEW', questions, userStatus }),
    );
    on(Actions.QUIZ_TRACK_LEAVE_SUCCESS, (state) => succeed(state, { status: 'INITIAL' }));

    on(
      [
        Actions.QUIZ_PLAY_FAILURE,
        Actions.QUIZ_TRACK_START_FAILURE,
        Actions.QUIZ_TRACK_CONTINUE_FAILURE,
        Actions.QUIZ_TRACK_NEXT_PAGE_FAILURE,
        Actions.QUIZ_TRACK_PREV_PAGE_FAILURE,
        Actions.QUIZ_TRACK_SUBMIT_FAILURE,
        Actions.QUIZ_TRACK_REVIEW_FAILURE,
      ],
      fail,
    );
    on(Actions.QUIZ_TRACK_SUBMIT_PARTIAL_FAILURE, (state, action) => {
      fail(state, action);
      state.errorCounter += 1;
    });
    on(Actions.QUIZ_TRACK_LEAVE_FAILURE, (state, action) => {
      fail(state, action);
      state.status = 'INITIAL';
    });

    on(Actions.QUIZ_UPLOAD_FILE_REQUEST, (state, { payload }) => {
      state.sendingRequest = true;
      state.sendingRequestType = undefined;
      state.uploadFile = payload.fileToUpload;
    });
    on(Actions.QUIZ_UPLOAD_FILE_PROGRESS, (state, { payload }) => {
      state.sendingRequest = true;
      state.sendingRequestType = undefined;
      if (state.uploadFile)
        state.uploadFile = { ...state.uploadFile, presignedFilename: payload.fileName, status: 'IN_PROGRESS' };
    });
    on(Actions.QUIZ_UPLOAD_FILE_SUCCESS, (state) => {
      stopSending(state);
      if (state.uploadFile) state.uploadFile.status = 'COMPLETED';
      state.errorCounter = 0;
    });
    on(Actions.QUIZ_UPLOAD_FILE_FAILURE, (state, action) => {
      fail(state, action);
      if (state.uploadFile) state.uploadFile.status = 'ERROR';
    });
    on([Actions.QUIZ_UPLOAD_FILE_ABORT, Actions.QUIZ_UPLOAD_FILE_DELETE], (state) => {
      stopSending(state);
      state.uploadFile = undefined;
    });

    on(Actions.QUIZ_BACK_TO_RESULT, (state) => {
      stopSending(state);
      state.status = 'COMPLETED';
      state.questions = [];
    });
    on([Actions.QUIZ_RESET, RESET_LO_REDUCER], () => initialState);
  },
);
