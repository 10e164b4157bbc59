import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useModalDialogContext } from 'App/Components/Overlays/ModalDialog/context';
import { useConfirm } from 'App/Components/Overlays/ModalDialog/useConfirm';
import { useSnackbarContext } from 'App/Components/Overlays/Snackbar/context';
import { t } from 'App/I18n/i18n';
import type { LoItem } from 'App/Mappers/LearningObject/records';
import { useAppSelector, useAppStore } from 'App/Store/hooks';
import { QuizReducerSelectors } from 'App/Store/Quiz/selectors';
import { isSendingRequest } from 'App/Store/Quiz/slice';
import type { DialogButton, SnackbarData } from 'App/Utils/Overlays/Overlays.types';

import { createQuizControl, type QuizFailure } from './quizControl';
import { getTimeLimitText } from './rules';

const MAX_FAILED_SAVES = 3;

/**
 * The steps of a test, with the questions and messages that go with them. Whoever leaves an attempt and stays with the test
 * gets it by `reload`: the platform knows what can be resumed.
 */
export const useQuizControl = ({ id: quizId, courseId }: LoItem, reload: () => void) => {
  const store = useAppStore();
  const confirm = useConfirm();
  const { showModalDialog, hideModalDialog } = useModalDialogContext();
  const { showSnackbar, hideSnackbar, showGenericErrorSnackbar, hideError } = useSnackbarContext();
  const read = () => QuizReducerSelectors.getSlice(store.getState());

  /** Answers the function that takes this message back, and none that has replaced it. */
  const notify = (label: string, duration: SnackbarData['duration'], mode: SnackbarData['mode']) => {
    let isShown = true;
    showSnackbar({ label, duration, mode, actionType: 'CLOSE', onClose: () => (isShown = false) });
    return () => {
      if (isShown) hideSnackbar();
    };
  };

  /** A dialog can still be pressed as it fades out, when its page has gone. */
  const forThisPage = (action: () => void) => {
    const { pageVisit } = read();
    return () => {
      if (read().pageVisit === pageVisit && read().status === 'IN_PROGRESS') action();
    };
  };

  const [control] = useState(() => createQuizControl(store, { quizId, courseId }));

  const offerWaysOut = () => {
    const { options, errorCounter, isTimeUp } = read();
    const toButton = (text: string, theme: DialogButton['theme'], action: () => void): DialogButton => ({
      type: 'text',
      theme,
      text,
      action: forThisPage(() => {
        hideModalDialog(true);
        action();
      }),
    });
    const maySave = options?.allowPartialSubmission && errorCounter < MAX_FAILED_SAVES && !isTimeUp;
    hideModalDialog(true);
    showModalDialog({
      type: 'default',
      title: t('mobile.OPS_ERROR_OCCURED_PLEASE_TRY_AGAIN'),
      buttons: [
        toButton(t('test.Leave Test'), 'primary', () => control.leave(reload)),
        ...(maySave ? [toButton(t('mobile.save for later'), 'secondary', control.saveForLater)] : []),
      ],
    });
  };

  const onFailure = useEffectEvent((failure: QuizFailure) => {
    if (failure === 'answersMissing') notify(t('test.You are required to answer all questions'), 'SHORT', 'ERROR');
    else if (failure === 'tooLate')
      notify(t('mobile.You cannot change the answers you previously filled in'), 'SHORT', 'ERROR');
    else if (failure === 'refused' && read().status === 'IN_PROGRESS') offerWaysOut();
    else showGenericErrorSnackbar();
  });
  useEffect(() => control.watchFailures((failure) => onFailure(failure)), [control]);
  const isSending = useAppSelector((state) => isSendingRequest(QuizReducerSelectors.getSlice(state)));
  useEffect(() => {
    if (isSending) hideError();
  }, [isSending, hideError]);

  /** Nobody's clock starts without a warning. */
  const warnOfTime = (action: () => void, secondsUsed: number) => {
    const { timeOption = 'NONE', timeLimit = 0 } = read().options ?? {};
    if (timeOption === 'NONE') return action();
    const isPerTest = timeOption === 'PER_TEST';
    const rule = t(
      isPerTest
        ? 'mobile.This test must be completed within a limited time which has been set by your administrator'
        : 'mobile.Some of the questions inside of this test must be completed within a limited time which has been set by your administrator',
    );
    confirm({
      title: t('mobile.Time limit') + (isPerTest ? `: ${getTimeLimitText(timeLimit - secondsUsed)}` : ''),
      content: `${rule}\n\n${t('mobile.Please note that if you put the app in background, you may lose the answers already provided')}`,
      cancelLabel: t('test.Leave Test'),
      label: t('mobile.Proceed'),
      action,
    });
  };

  /** Where the test is left for: a link may come while the question is open. */
  const wayOn = useRef(reload);
  const confirmLeaving = (content: string, action: () => void) =>
    confirm({
      title: t('test.Are you sure you want to leave the test?'),
      content,
      label: t('test.Leave Test'),
      action: forThisPage(action),
    });

  return {
    control,
    notify,
    onStartPress: () => warnOfTime(control.start, 0),
    onContinuePress: () => warnOfTime(control.resume, read().userStatus?.timeConsumed ?? 0),
    onSubmitPartialPress: () =>
      confirmLeaving(
        t(
          'mobile.You are leaving the test but it will be saved for later, You will be able to resume it from the learning object page',
        ),
        control.saveForLater,
      ),
    onLeaveQuiz: (onLeft = reload) => {
      if (read().status !== 'IN_PROGRESS') return onLeft();
      wayOn.current = onLeft;
      confirmLeaving(
        read().options?.allowPartialSubmission
          ? t('mobile.You will be able to resume it later, but your answers will not be saved')
          : t('mobile.You are leaving without saving changes'),
        () => control.leave(wayOn.current),
      );
    },
  };
};

export type QuizHandlers = ReturnType<typeof useQuizControl>;
