import { Fragment, useEffect, useRef } from 'react';
import { Platform, StyleSheet } from 'react-native';

import { BottomAction } from 'App/Components/Buttons/BottomAction';
import { RaisedButton, TextButton } from 'App/Components/Buttons/Button';
import type { FormScrollHandle } from 'App/Components/Frames/FormScroll';
import { KeyboardAvoidingContainer } from 'App/Components/Frames/KeyboardAvoidingContainer';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import type { QuizOptions } from 'App/Mappers/Quiz/records';
import * as Types from 'App/Store/Quiz/actionTypes';
import { isSendingRequest, type QuizState, takesAnswers } from 'App/Store/Quiz/slice';
import { Spacing } from 'App/Theme/Metrics';

import { PageButtons, QuestionsPage } from '../Questions/QuestionsPage';
import { QuizQuestion } from './Question/QuizQuestion';
import { QuizClock } from './QuizClock';
import { getSecondsLeft, isLastPage, mayGoBack } from './rules';
import { useAttemptEffects } from './useAttemptEffects';
import type { QuizHandlers } from './useQuizControl';

interface QuizPageProps {
  title: string;
  quiz: QuizState;
  options: QuizOptions;
  handlers: QuizHandlers;
}

// Android announces its keyboard only when it is there, and the bar stays behind it.
const KeyboardRoom = Platform.OS === 'ios' ? KeyboardAvoidingContainer : Fragment;

const Questions = ({ quiz, options }: Pick<QuizPageProps, 'quiz' | 'options'>) =>
  quiz.questions.map((question, position) => {
    const userStatus = quiz.questionsReq.find(({ id }) => id === question.id)?.userStatus;
    const isAnswerable = question.type !== 'title';
    return (
      <QuizQuestion
        key={question.id}
        question={question}
        position={position}
        userStatus={userStatus}
        required={options.allAnswersMandatory}
        isMissing={isAnswerable && options.allAnswersMandatory && quiz.areAnswersMissing && !userStatus}
        disabled={!takesAnswers(quiz)}
        isReadOnly={!!question.userStatus && !options.allowAnswerEdit}
      />
    );
  });

/** One page of an attempt, with the ways on and out. */
export const QuizPageInProgress = ({ title, quiz, options, handlers }: QuizPageProps) => {
  const { currentPage, pageVisit, sendingRequestType, areAnswersMissing, isTimeUp } = quiz;
  const { control } = handlers;
  useAttemptEffects(quiz, handlers);
  const scroll = useRef<FormScrollHandle>(null);
  useEffect(() => {
    if (areAnswersMissing) scroll.current?.scrollToTop();
  }, [areAnswersMissing]);

  const isOver = isTimeUp && options.timeOption === 'PER_TEST';
  const disabled = isSendingRequest(quiz);
  const toButton = (label: string, requestType: string, onPress: () => void, testID: string) => ({
    label,
    onPress,
    disabled,
    loading: sendingRequestType === requestType,
    isLoading: sendingRequestType === requestType,
    textStyle: 'uppercase',
    testID,
  });
  const submitLabel = t('standard.Submit');
  const submit = toButton(submitLabel, Types.QUIZ_TRACK_SUBMIT_REQUEST, control.submit, `button-quiz-${submitLabel}`);
  const next = toButton(t('standard.Next page'), Types.QUIZ_TRACK_NEXT_PAGE_REQUEST, control.next, 'quiz-page-next');
  const previous = toButton(
    t('standard.Prev page'),
    Types.QUIZ_TRACK_PREV_PAGE_REQUEST,
    control.previous,
    'quiz-page-previous',
  );
  const leave = toButton(
    t('test.Leave Test'),
    Types.QUIZ_TRACK_LEAVE_REQUEST,
    () => handlers.onLeaveQuiz(),
    'quiz-page-leave-test',
  );
  const save = toButton(
    t('mobile.save for later'),
    Types.QUIZ_TRACK_SUBMIT_PARTIAL_REQUEST,
    handlers.onSubmitPartialPress,
    'quiz-page-save-for-later',
  );

  return (
    <KeyboardRoom>
      <QuestionsPage
        key={pageVisit}
        ref={scroll}
        page={currentPage}
        pagesCount={options.pagesCount}
        testID="quiz-page-scroll-view"
        heading={
          <TypographyText typography="title_03" role="heading" aria-level={1} numberOfLines={2} style={styles.title}>
            {title}
          </TypographyText>
        }
      >
        <Questions quiz={quiz} options={options} />
        {options.pagesCount === 1 || isOver ? (
          <RaisedButton {...submit} fullWidth />
        ) : (
          <PageButtons>
            {mayGoBack(quiz) && <TextButton {...previous} theme="secondary" />}
            <RaisedButton {...(isLastPage(quiz) ? submit : next)} />
          </PageButtons>
        )}
      </QuestionsPage>
      <BottomAction.Multiple
        testID="bottom-action-multiple"
        secondaryTextButtonProp={leave}
        primaryTextButtonProp={options.allowPartialSubmission && !isTimeUp ? save : undefined}
      >
        {getSecondsLeft(quiz) !== undefined && <QuizClock isTimeUp={isTimeUp} />}
      </BottomAction.Multiple>
    </KeyboardRoom>
  );
};

const styles = StyleSheet.create({ title: { marginTop: Spacing.xs } });
