import { AppActivity } from 'App/Platform/AppActivity';
import { QuizReducerSelectors } from 'App/Store/Quiz/selectors';
import { timerDelete, timerRestoreSavepoint, timerSetSavepoint, timerStart } from 'App/Store/Timer/actions';

import type { QuizStore } from './quizControl';
import { getSecondsLeft, QUIZ_TIMER } from './rules';

/**
 * Runs the limit of the attempt, or that of each page as it arrives, until the answered function is called. It follows
 * the store and not the screen, which phones don't draw while others lie over it.
 */
export const keepTime = (store: QuizStore, onExpired: (wasAway: boolean) => void): (() => void) => {
  const read = () => QuizReducerSelectors.getSlice(store.getState());
  const callbacks = { onSuccess: () => onExpired(false), onError: () => onExpired(true) };
  let timedVisit: number;
  const start = () => {
    timedVisit = read().pageVisit;
    const seconds = getSecondsLeft(read());
    if (seconds === undefined) store.dispatch(timerDelete(QUIZ_TIMER));
    else if (seconds > 0) store.dispatch(timerStart(QUIZ_TIMER, seconds, callbacks));
    else onExpired(false);
  };
  start();

  const stopFollowing = store.subscribe(() => {
    if (read().options?.timeOption === 'PER_QUESTION' && read().pageVisit !== timedVisit) start();
  });
  const stopListening = AppActivity.addListener((activity) => {
    if (activity === 'background') store.dispatch(timerSetSavepoint(QUIZ_TIMER));
    if (activity === 'active') store.dispatch(timerRestoreSavepoint(QUIZ_TIMER));
  });
  return () => {
    stopFollowing();
    stopListening();
    store.dispatch(timerDelete(QUIZ_TIMER));
  };
};
