import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';

import { useSnackbarContext } from 'App/Components/Overlays/Snackbar/context';
import { LOStatus } from 'App/Mappers/Course/statuses';
import type { LoItem } from 'App/Mappers/LearningObject/records';
import type { SurveyPage } from 'App/Mappers/LearningObject/surveys';
import { useSend } from 'App/Requests/useSend';
import { useAppDispatch } from 'App/Store/hooks';
import { trackLo } from 'App/Store/LearningObject/actions';

import type { CoursePlayerProps } from '../shared/CoursePlayer';
import {
  getMissingAnswers,
  mergeUserStatusWithCurrentTrack,
  type SurveyAnswer,
  type SurveyAnswers,
  toTrackQuestions,
} from './answers';

/** Where a learner stands in a survey. Answers are saved whenever their page goes away, until they are submitted. */
export const useSurvey = (item: LoItem, pages: readonly SurveyPage[], report: CoursePlayerProps['trackLo']) => {
  const { id: loId, courseId } = item;
  const send = useSend();
  const dispatch = useAppDispatch();
  const { showGenericErrorSnackbar, hideError } = useSnackbarContext();
  const [pageIndex, setPageIndex] = useState<number>();
  const [answers, setAnswers] = useState<SurveyAnswers>({});
  const [isChecked, setIsChecked] = useState(false);
  const [submission, setSubmission] = useState<'underWay' | 'done'>();
  const isCompleted = submission === 'done' || item.status === LOStatus.COMPLETED;
  const missingAnswers = getMissingAnswers(pages[pageIndex ?? 0], answers);

  // A second press, or a close, can come before the screen is drawn again.
  const isHandedIn = useRef(false);
  const toSave = () => ({ status: LOStatus.IN_PROGRESS, payload: { track: { questions: toTrackQuestions(answers) } } });
  const saveForGood = useEffectEvent(() => {
    if (pageIndex !== undefined && !isHandedIn.current && !isCompleted)
      report(toSave(), { onError: () => showGenericErrorSnackbar() });
  });
  useEffect(() => () => saveForGood(), []);

  /** What comes next says all that this does, so it may be lost, and keeps no submission waiting. */
  const mention = (progress: Pick<ReturnType<typeof toSave>, 'status'>) =>
    dispatch(trackLo({ ...progress, courseId, loId }));
  const goTo = (index: number) => {
    if (pageIndex !== undefined) mention(toSave());
    setPageIndex(index);
    setIsChecked(false);
  };
  const submit = async () => {
    if (isHandedIn.current) return;
    isHandedIn.current = true;
    setSubmission('underWay');
    hideError();
    const track = { questions: toTrackQuestions(mergeUserStatusWithCurrentTrack(pages, answers)), submitted: true };
    const submitted = trackLo({ courseId, loId, status: LOStatus.COMPLETED, payload: { track } });
    isHandedIn.current = await new Promise<boolean>((onOutcome) =>
      send(submitted, { onOutcome, onUnheardError: () => showGenericErrorSnackbar() }),
    );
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
      if (item.status === LOStatus.NOT_STARTED) mention({ status: LOStatus.IN_PROGRESS });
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
