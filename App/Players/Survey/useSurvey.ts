import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';

import { useSnackbarContext } from 'App/Components/Overlays/Snackbar/context';
import { LOStatus } from 'App/Mappers/Course/statuses';
import type { LoItem } from 'App/Mappers/LearningObject/records';
import type { SurveyPage } from 'App/Mappers/LearningObject/surveys';
import { useSend } from 'App/Requests/useSend';
import { trackLo } from 'App/Store/LearningObject/actions';

import {
  getMissingAnswers,
  mergeUserStatusWithCurrentTrack,
  type SurveyAnswer,
  type SurveyAnswers,
  toTrackQuestions,
} from './answers';

/** Sends one report after another, so that an older one cannot overtake a newer. Each tells whether it has arrived. */
const useReports = ({ id: loId, courseId }: LoItem) => {
  const send = useSend();
  const last = useRef(Promise.resolve(true));
  return (status: string, track?: object, onUnheardError?: () => void) => {
    const action = trackLo({ courseId, loId, status, payload: track && { track } });
    last.current = last.current.then(() => new Promise((onOutcome) => send(action, { onOutcome, onUnheardError })));
    return last.current;
  };
};

/** Where a learner stands in a survey. Answers are saved whenever their page goes away, until they are submitted. */
export const useSurvey = (item: LoItem, pages: readonly SurveyPage[]) => {
  const report = useReports(item);
  const { showGenericErrorSnackbar } = useSnackbarContext();
  const [pageIndex, setPageIndex] = useState<number>();
  const [answers, setAnswers] = useState<SurveyAnswers>({});
  const [isChecked, setIsChecked] = useState(false);
  const [submission, setSubmission] = useState<'underWay' | 'done'>();
  const isCompleted = submission === 'done' || item.status === LOStatus.COMPLETED;
  const missingAnswers = getMissingAnswers(pages[pageIndex ?? 0], answers);

  // A second press, or a close, can come before the screen is drawn again.
  const isHandedIn = useRef(false);
  const save = useEffectEvent(() => {
    if (!isHandedIn.current && !isCompleted)
      void report(LOStatus.IN_PROGRESS, { questions: toTrackQuestions(answers) });
  });
  useEffect(() => (pageIndex === undefined ? undefined : () => save()), [pageIndex]);

  const goTo = (index: number) => {
    setPageIndex(index);
    setIsChecked(false);
  };
  const submit = async () => {
    if (isHandedIn.current) return;
    isHandedIn.current = true;
    setSubmission('underWay');
    const track = { questions: toTrackQuestions(mergeUserStatusWithCurrentTrack(pages, answers)), submitted: true };
    isHandedIn.current = await report(LOStatus.COMPLETED, track, () => showGenericErrorSnackbar());
    setSubmission(isHandedIn.current ? 'done' : undefined);
  };
  const isLastPage = (pageIndex ?? 0) >= pages.length - 1;

  return {
    /** None before the survey has begun. */
    pageIndex,
    isLastPage,
    answers,
    missingAnswers: isChecked ? missingAnswers : [],
    isSubmitting: submission === 'underWay',
    isCompleted,
    onChangeValue: useCallback(
      (idQuestion: string, answer: SurveyAnswer) => setAnswers((before) => ({ ...before, [idQuestion]: answer })),
      [],
    ),
    begin: () => {
      if (item.status === LOStatus.NOT_STARTED) void report(LOStatus.IN_PROGRESS);
      goTo(0);
    },
    goBack: () => goTo((pageIndex ?? 1) - 1),
    /** To the next page, or from the last to the platform. False when answers are missing. */
    goOn: () => {
      setIsChecked(missingAnswers.length > 0);
      if (missingAnswers.length > 0) return false;
      if (isLastPage) void submit();
      else goTo((pageIndex ?? 0) + 1);
      return true;
    },
  };
};
