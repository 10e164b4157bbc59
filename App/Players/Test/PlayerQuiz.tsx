import { useIsFocused } from '@react-navigation/native';
import { useEffect, useImperativeHandle } from 'react';

import { useSteady } from 'App/Components/hooks/useSteady';
import { useAppSelector } from 'App/Store/hooks';
import { QuizReducerSelectors } from 'App/Store/Quiz/selectors';

import { Arrival } from '../Questions/Arrival';
import type { CoursePlayerProps } from '../shared/CoursePlayer';
import { PlayerFrame } from '../shared/PlayerFrame';
import { QuizDetails } from './QuizDetails';
import { QuizPageInProgress } from './QuizPageInProgress';
import { QuizReview } from './QuizReview';
import { QuizSummary } from './QuizSummary';
import { useQuizControl } from './useQuizControl';

/** A test: its rules before an attempt, its pages during one, then the result and the review of the answers. */
export const PlayerQuiz = ({ ref, item, reload, title, onClose, headerActions }: CoursePlayerProps) => {
  const quiz = useAppSelector(QuizReducerSelectors.getSlice);
  const fetchAgain = useSteady(reload);
  const handlers = useQuizControl(item, fetchAgain);
  const { control, onStartPress, onContinuePress, onLeaveQuiz } = handlers;
  // A link in the description can open a second player, which takes the slice over.
  const isOwn = quiz.quizId === item.id;
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused && !isOwn) fetchAgain();
  }, [isFocused, isOwn, fetchAgain]);

  const { status, options, userStatus, sendingRequestType, questions } = quiz;
  const isReview = isOwn && status === 'REVIEW';
  useImperativeHandle(ref, () => ({
    confirmClose: onLeaveQuiz,
    stepBack: isReview ? control.backToResults : undefined,
  }));
  const drawView = () => {
    if (!isOwn || !options || !userStatus) return null;
    if (status === 'IN_PROGRESS') return <QuizPageInProgress {...{ title, quiz, options, handlers }} />;
    if (status === 'REVIEW')
      return <QuizReview {...{ item, questions, userStatus }} onBackPress={control.backToResults} />;
    const shown = { item, options, userStatus, sendingRequestType, onStartPress };
    if (status === 'COMPLETED') return <QuizSummary {...shown} onReviewPress={control.review} />;
    return <QuizDetails {...shown} onResumePress={onContinuePress} />;
  };
  return (
    <PlayerFrame
      {...{ title, onClose, headerActions }}
      homeIcon={isReview ? 'arrow-left' : 'close'}
      toolbar={status === 'IN_PROGRESS' ? 'hidden' : 'always'}
    >
      <Arrival view={status}>{drawView()}</Arrival>
    </PlayerFrame>
  );
};
