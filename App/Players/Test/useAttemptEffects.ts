import { useEffect, useEffectEvent } from 'react';

import { useActionSheetContext } from 'App/Components/Overlays/ActionSheet/context';
import { useModalDialogContext } from 'App/Components/Overlays/ModalDialog/context';
import { t } from 'App/I18n/i18n';
import { useAppSelector, useAppStore } from 'App/Store/hooks';
import type { QuizState } from 'App/Store/Quiz/slice';
import { TimerReducerSelectors } from 'App/Store/Timer/selectors';

import { keepTime } from './keepTime';
import { isRunningOut, QUIZ_TIMER } from './rules';
import type { QuizHandlers } from './useQuizControl';

/** Begins something for each occasion, and ends it with that occasion; `false` is none. */
const useOccasion = (occasion: string | number | boolean, begin: () => () => void) => {
  const beginNow = useEffectEvent(begin);
  useEffect(() => (occasion === false ? undefined : beginNow()), [occasion]);
};

/** What goes on beside the questions of an attempt: its clock, its messages, and the end of a page's dialogs. */
export const useAttemptEffects = (quiz: QuizState, { control, notify }: QuizHandlers) => {
  const { options, questions, pageVisit, isTimeUp, uploadFile } = quiz;
  const store = useAppStore();
  const { hideModalDialog } = useModalDialogContext();
  const { closeActionSheet } = useActionSheetContext();

  useOccasion('attempt', () =>
    keepTime(store, (wasAway) => control.expire(wasAway, () => notify(t('mobile.Time is expired'), 'LONG', 'EVENT'))),
  );
  useOccasion(`${pageVisit} ${isTimeUp}`, () => () => {
    hideModalDialog(true);
    closeActionSheet();
  });

  const isExpiringSoon = useAppSelector((state) => {
    const entry = TimerReducerSelectors.getTimer(state, QUIZ_TIMER);
    return entry?.status !== 'STOPPED' && isRunningOut(entry);
  });
  const hasFinalAnswers = options?.allowAnswerEdit === false && questions.some(({ userStatus }) => userStatus);
  useOccasion(hasFinalAnswers && pageVisit, () =>
    notify(t('mobile.You cannot change the answers you previously filled in'), 'PERMANENT', 'ERROR'),
  );
  useOccasion(!!uploadFile, () =>
    notify(t('mobile.If you close the app, active uploads will be interrupted'), 'PERMANENT', 'EVENT'),
  );
  useOccasion(isExpiringSoon && pageVisit, () =>
    notify(t('standard.Your time is expiring soon'), 'PERMANENT', 'ERROR'),
  );
};
