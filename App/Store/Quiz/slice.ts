import type { QuestionReq, QuestionResp, QuizOptions, QuizStatus, QuizUserStatus } from 'App/Mappers/Quiz/records';
import { toSavedAnswers } from 'App/Mappers/Quiz/requests';
import type { UploadFileInfo } from 'App/Utils/Device/UploadFiles';
import { ErrorCodes } from 'App/Utils/Errors/ErrorCodes';
import { getErrorCode, getErrorStatus, isPassing } from 'App/Utils/Errors/ErrorHelpers';

import { featureReducer, type ActionsOf } from '../core/featureReducer';
import { RESET_LO_REDUCER, type resetReducer } from '../LearningObject/actions';
import * as Actions from './actions';

/** The test that the player shows. A page's number, questions and answers change together, so they always match. */
export interface QuizState {
  quizId?: string;
  status: QuizStatus;
  options?: QuizOptions;
  userStatus?: QuizUserStatus;
  /** The type of the running request: its button shows the spinner. */
  sendingRequestType?: string | undefined;
  /** From 0. */
  currentPage: number;
  /** Counts the pages that have arrived: a page that is seen again is another visit. */
  pageVisit: number;
  /** Of the page on show, or of the reviewed attempt. */
  questions: QuestionResp[];
  /** The page's answers: those that the platform held, and all given since. */
  questionsReq: QuestionReq[];
  /** One entry per page that was left forwards in this attempt. */
  expiredQuestions: number[];
  /** The limit of the test, or of this page, has run out. */
  isTimeUp: boolean;
  /** The platform has refused the page for a missing answer. */
  areAnswersMissing: boolean;
  /** The platform may have done the last step, although its answer never came; "edited" when the page's answers have changed since. */
  doubt?: 'unedited' | 'edited' | undefined;
  /** The file that is on its way. */
  uploadFile?: (UploadFileInfo & { presignedFilename?: string }) | undefined;
  /** Saves for later that failed since the last success. */
  errorCounter: number;
}

const initialState: QuizState = {
  status: 'UNKNOWN',
  currentPage: 0,
  pageVisit: 0,
  questions: [],
  questionsReq: [],
  expiredQuestions: [],
  isTimeUp: false,
  areAnswersMissing: false,
  errorCounter: 0,
};

/** An answer given while the page is on its way would be lost, and one given after its time would be unfair. */
export const takesAnswers = ({ status, sendingRequestType, isTimeUp }: QuizState): boolean =>
  status === 'IN_PROGRESS' && !sendingRequestType && !isTimeUp;

export const isSendingRequest = ({ sendingRequestType, uploadFile }: QuizState): boolean =>
  !!sendingRequestType || !!uploadFile;

const succeed = (state: QuizState, changes: Partial<QuizState>): QuizState => ({
  ...state,
  sendingRequestType: undefined,
  doubt: undefined,
  errorCounter: 0,
  ...changes,
});

const toPage = (state: QuizState, { questions, pageNumber }: Actions.QuizPage, expectedPage: number) => ({
  status: 'IN_PROGRESS' as const,
  currentPage: pageNumber ? pageNumber - 1 : expectedPage,
  pageVisit: state.pageVisit + 1,
  questions,
  questionsReq: toSavedAnswers(questions),
  isTimeUp: state.status === 'IN_PROGRESS' && state.isTimeUp && state.options?.timeOption === 'PER_TEST',
});

const fail = (state: QuizState, error: unknown) => {
  state.sendingRequestType = undefined;
  state.areAnswersMissing = Number(getErrorCode(error)) === ErrorCodes.ANSWERS_REQUIRED;
  // There is no way past a question that must be answered, but to answer it.
  if (state.areAnswersMissing && state.options?.timeOption === 'PER_QUESTION') state.isTimeUp = false;
  if (isPassing(getErrorStatus(error))) state.doubt ??= 'unedited';
};

const setAnswer = (state: QuizState, entry: QuestionReq) => {
  if (!state.questions.some(({ id }) => id === entry.id)) return;
  state.questionsReq = [...state.questionsReq.filter(({ id }) => id !== entry.id), entry];
  if (state.doubt) state.doubt = 'edited';
};

/** The name is the answer from the same moment in which the page may be sent again. */
const endUpload = (state: QuizState, fileName: string | undefined) => {
  if (!state.uploadFile) return;
  setAnswer(state, { id: state.uploadFile.id, userStatus: { type: 'upload', answer: fileName ?? '' } });
  state.uploadFile = undefined;
};

export const quizReducer = featureReducer<QuizState, ActionsOf<typeof Actions> | ReturnType<typeof resetReducer>>(
  initialState,
  (on) => {
    on(Actions.QUIZ_PLAY_REQUEST, (_state, { type, payload: { quizId } }) => ({
      ...initialState,
      quizId,
      sendingRequestType: type,
    }));
    on(Actions.QUIZ_PLAY_SUCCESS, (state, { payload: { playParams } }) =>
      succeed(state, { ...playParams, status: playParams.userStatus.status === 'SUBMITTED' ? 'COMPLETED' : 'INITIAL' }),
    );
    on(
      [
        Actions.QUIZ_TRACK_START_REQUEST,
        Actions.QUIZ_TRACK_CONTINUE_REQUEST,
        Actions.QUIZ_TRACK_NEXT_PAGE_REQUEST,
        Actions.QUIZ_TRACK_PREV_PAGE_REQUEST,
        Actions.QUIZ_TRACK_SUBMIT_REQUEST,
        Actions.QUIZ_TRACK_SUBMIT_PARTIAL_REQUEST,
        Actions.QUIZ_TRACK_REVIEW_REQUEST,
        Actions.QUIZ_TRACK_LEAVE_REQUEST,
      ],
      (state, { type }) => {
        state.sendingRequestType = type;
        state.areAnswersMissing = false;
      },
    );

    on(Actions.QUIZ_TRACK_START_SUCCESS, (state, { payload }) =>
      succeed(state, {
        ...toPage(state, payload, 0),
        questionsReq: [],
        expiredQuestions: [],
        // Not before now: after a start that fails, the saved attempt has used what it had used.
        userStatus: state.userStatus && { ...state.userStatus, timeConsumed: 0 },
      }),
    );
    on(Actions.QUIZ_TRACK_CONTINUE_SUCCESS, (state, { payload }) =>
      succeed(state, { ...toPage(state, payload, 0), expiredQuestions: [] }),
    );
    on(Actions.QUIZ_TRACK_NEXT_PAGE_SUCCESS, (state, { payload }) =>
      succeed(state, {
        ...toPage(state, payload, state.currentPage + 1),
        expiredQuestions: [...state.expiredQuestions, payload.expiredQuestionIndex],
      }),
    );
    on(Actions.QUIZ_TRACK_PREV_PAGE_SUCCESS, (state, { payload }) =>
      succeed(state, toPage(state, payload, state.currentPage - 1)),
    );
    on(Actions.QUIZ_TRACK_SUBMIT_SUCCESS, (state, { payload }) => succeed(state, { status: 'COMPLETED', ...payload }));
    on(Actions.QUIZ_TRACK_SUBMIT_PARTIAL_SUCCESS, (state, { payload }) =>
      succeed(state, { status: 'INITIAL', ...payload }),
    );
    on(Actions.QUIZ_TRACK_LEAVE_SUCCESS, (state) => succeed(state, { status: 'INITIAL' }));
    on(Actions.QUIZ_TRACK_REVIEW_SUCCESS, (state, { payload }) => succeed(state, { status: 'REVIEW', ...payload }));
    on(Actions.QUIZ_BACK_TO_RESULT, (state) => succeed(state, { status: 'COMPLETED', questions: [] }));

    on(
      [
        Actions.QUIZ_PLAY_FAILURE,
        Actions.QUIZ_TRACK_START_FAILURE,
        Actions.QUIZ_TRACK_CONTINUE_FAILURE,
        Actions.QUIZ_TRACK_REVIEW_FAILURE,
        Actions.QUIZ_TRACK_NEXT_PAGE_FAILURE,
        Actions.QUIZ_TRACK_PREV_PAGE_FAILURE,
        Actions.QUIZ_TRACK_SUBMIT_FAILURE,
      ],
      (state, { payload }) => fail(state, payload.error),
    );
    on(Actions.QUIZ_TRACK_SUBMIT_PARTIAL_FAILURE, (state, { payload }) => {
      fail(state, payload.error);
      state.errorCounter += 1;
    });
    on(Actions.QUIZ_TRACK_LEAVE_FAILURE, (state, { payload }) => {
      fail(state, payload.error);
      state.status = 'INITIAL';
    });

    on(Actions.QUIZ_SET_ANSWER, (state, { payload }) => {
      if (takesAnswers(state)) setAnswer(state, payload);
    });
    on(Actions.QUIZ_TIME_UP, (state) => {
      state.isTimeUp = true;
    });

    on(Actions.QUIZ_UPLOAD_FILE_REQUEST, (state, { payload }) => {
      state.uploadFile = payload.fileToUpload;
    });
    on(Actions.QUIZ_UPLOAD_FILE_PROGRESS, (state, { payload }) => {
      if (state.uploadFile) state.uploadFile.presignedFilename = payload.fileName;
    });
    on(Actions.QUIZ_UPLOAD_FILE_SUCCESS, (state) => {
      endUpload(state, state.uploadFile?.presignedFilename || state.uploadFile?.name);
      state.errorCounter = 0;
    });
    on([Actions.QUIZ_UPLOAD_FILE_FAILURE, Actions.QUIZ_UPLOAD_FILE_ABORT], (state) => endUpload(state, undefined));

    on(RESET_LO_REDUCER, () => initialState);
  },
);
