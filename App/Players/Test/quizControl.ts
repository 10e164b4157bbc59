import type { Store } from '@reduxjs/toolkit';

import type { StoreAction } from 'App/Store/core/action';
import * as Actions from 'App/Store/Quiz/actions';
import { QuizReducerSelectors } from 'App/Store/Quiz/selectors';
import { isSendingRequest } from 'App/Store/Quiz/slice';
import type { RootState } from 'App/Store/rootReducer';
import { TimerReducerSelectors } from 'App/Store/Timer/selectors';
import { ErrorCodes } from 'App/Utils/Errors/ErrorCodes';
import { getErrorCode } from 'App/Utils/Errors/ErrorHelpers';
import type { ActionCallbacks, TaskFailure } from 'App/Utils/Errors/Failure';

import { isLastPage, isRunningOut, QUIZ_TIMER } from './rules';

export type QuizStore = Pick<Store<RootState>, 'getState' | 'subscribe'> & { dispatch: (action: StoreAction) => void };

/**
 * "refused" has a code of the platform's, which another try is unlikely to change; "tooLate" is for changes of answers
 * that the platform had already taken.
 */
export type QuizFailure = 'answersMissing' | 'tooLate' | 'refused' | 'failed';

const toQuizFailure = ({ errorCaught }: TaskFailure): QuizFailure => {
  const code = Number(getErrorCode(errorCaught));
  if (code === ErrorCodes.ANSWERS_REQUIRED) return 'answersMissing';
  return code === ErrorCodes.GENERIC_ERROR ? 'failed' : 'refused';
};

/**
 * The steps of a test. Each reads the store at the moment of the call, never what a screen has last drawn, so that no
 * two requests are ever under way: a press during one is ignored, and what must not be lost waits for its outcome.
 */
export const createQuizControl = (store: QuizStore, { quizId, courseId }: { quizId: string; courseId: string }) => {
  const read = () => QuizReducerSelectors.getSlice(store.getState());
  let onFailure: ((failure: QuizFailure) => void) | undefined;
  const onError = (failure: TaskFailure) => onFailure?.(toQuizFailure(failure));
  const isInProgress = () => read().quizId === quizId && read().status === 'IN_PROGRESS';

  const send = (action: StoreAction) => {
    if (read().quizId === quizId && !isSendingRequest(read())) store.dispatch(action);
  };
  /** When a connection that the step has lost is back, it is taken after all, if the learner is still on its page. */
  const sendPage = (toStep: (callbacks: ActionCallbacks<boolean>) => StoreAction) => {
    const { pageVisit } = read();
    const callbacks: ActionCallbacks<boolean> = {
      onError,
      onSuccess: (isTooLate) => isTooLate && onFailure?.('tooLate'),
      onReconnect: () => {
        if (read().pageVisit === pageVisit) sendPage(toStep);
      },
    };
    if (isInProgress()) send(toStep(callbacks));
  };

  /** Gives up a running upload, and waits for the outcome of any other request. */
  const whenIdle = (run: () => void) => {
    const { uploadFile } = read();
    if (uploadFile) store.dispatch(Actions.quizUploadFileAbort({ uri: uploadFile.uri }));
    if (!isSendingRequest(read())) return run();
    const stop = store.subscribe(() => {
      if (isSendingRequest(read())) return;
      stop();
      run();
    });
  };

  const next = () => {
    const { options, questions, isTimeUp } = read();
    const mayExpire = options?.timeOption === 'PER_QUESTION' && !options.allAnswersMandatory;
    const hasExpired = isTimeUp || isRunningOut(TimerReducerSelectors.getTimer(store.getState(), QUIZ_TIMER));
    const expiredQuestion = (mayExpire && hasExpired && questions[0]?.index) || 0;
    sendPage((callbacks) => Actions.quizNextPage(quizId, expiredQuestion, callbacks));
  };

  const submit = (elapsed: boolean, onSubmitError = onError) =>
    sendPage((callbacks) =>
      Actions.quizSubmit({ courseId, quizId, elapsed }, { ...callbacks, onError: onSubmitError }),
    );

  /** Unanswered questions must not keep a test open whose time is over. */
  const submitAnyway = (failure: TaskFailure) =>
    toQuizFailure(failure) === 'answersMissing' ? submit(true) : onError(failure);

  return {
    /** Answers the function that ends the watch. */
    watchFailures: (listener: (failure: QuizFailure) => void) => {
      onFailure = listener;
      return () => void (onFailure = undefined);
    },

    start: () => {
      if (!isInProgress()) send(Actions.quizStart(quizId, { onError }));
    },
    resume: () => {
      if (!isInProgress()) send(Actions.quizContinue(quizId, { onError }));
    },
    review: () => send(Actions.quizReview(quizId, { onError })),
    backToResults: () => store.dispatch(Actions.quizBackToResults()),

    next,
    previous: () => sendPage((callbacks) => Actions.quizPrevPage(quizId, callbacks)),
    submit: () => submit(read().isTimeUp && read().options?.timeOption === 'PER_TEST'),
    saveForLater: () => {
      if (!read().isTimeUp) sendPage((callbacks) => Actions.quizSubmitPartial(quizId, callbacks));
    },
    leave: (onLeft?: () => void) => {
      whenIdle(() => {
        if (isInProgress()) send(Actions.quizLeave(quizId, { onError }));
        // The learner is out whatever the answer: without a connection she may be on her way to offline mode.
        if (onLeft) whenIdle(onLeft);
      });
    },

    /** The time has run out; `wasAway` when it did so in the background. `tell` says that to the learner. */
    expire: (wasAway: boolean, tell: () => void) => {
      const { pageVisit, options } = read();
      const isPerTest = options?.timeOption === 'PER_TEST';
      store.dispatch(Actions.quizTimeUp());
      whenIdle(() => {
        if (!isInProgress() || (!isPerTest && read().pageVisit !== pageVisit)) return;
        const isLast = isLastPage(read());
        if (wasAway || isLast) tell();
        if (isPerTest) submit(wasAway || !isLast, submitAnyway);
        else if (isLast) submit(false);
        else next();
      });
    },
  };
};
