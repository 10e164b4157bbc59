import { type ComponentType, memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { InfoLabel, type InfoLabelProps } from 'App/Components/Text/InfoLabel';
import { SimpleHtmlView } from 'App/Components/Text/SimpleHtmlView';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import { formatNumber } from 'App/I18n/numbers';
import type { QuestionResp, QuestionUserStatus } from 'App/Mappers/Quiz/records';
import { useAppDispatch } from 'App/Store/hooks';
import { quizSetAnswer } from 'App/Store/Quiz/actions';
import { Spacing } from 'App/Theme/Metrics';
import { toPlainText } from 'App/Utils/Basics/Html/toPlainText';

import { QuestionCard } from '../../Questions';
import { CorrectAnswers } from './CorrectAnswers';
import { FillInTheBlank } from './FillInTheBlank';
import type { KindProps } from './Kind.types';
import { QuizAssociate, QuizChoice, QuizInlineChoice, QuizMultiChoice, QuizText } from './kinds';
import type { AnswerStatus } from './outcome';
import { Upload } from './Upload';

const controls: Record<QuestionUserStatus['type'], ComponentType<KindProps>> = {
  choice: QuizChoice,
  choice_multiple: QuizMultiChoice,
  text_entry: QuizText,
  extended_text: QuizText,
  inline_choice: QuizInlineChoice,
  associate: QuizAssociate,
  upload: Upload,
  fill_in_the_blank: FillInTheBlank,
};

const badges: Record<AnswerStatus, () => InfoLabelProps> = {
  CORRECT: () => ({ type: 'correct', icon: 'check-circle', label: t('test._TEST_ISCORRECT') }),
  ERROR: () => ({ type: 'alert', icon: 'error', label: t('mobile.Wrong answer') }),
  WAITING: () => ({ type: 'waiting', icon: 'questions', label: t('test.Waiting for final grade') }),
  PARTIALLY_CORRECT: () => ({ label: t('standard.Partially correct answer') }),
};

interface QuizQuestionProps {
  question: QuestionResp;
  /** On its screen, from 0. */
  position: number;
  /** The answer to show. */
  userStatus: QuestionUserStatus | undefined;
  /** In the review. */
  outcome?: AnswerStatus | undefined;
  required?: boolean;
  /** The platform has refused the page, and this question has no answer. */
  isMissing?: boolean;
  disabled?: boolean;
  isReadOnly?: boolean;
}

/** One question with its control, and with whatever the platform has said to its answer. */
export const QuizQuestion = memo(function QuizQuestion(props: QuizQuestionProps) {
  const { question, position, userStatus, outcome, required, isMissing, disabled, isReadOnly } = props;
  const dispatch = useAppDispatch();
  const { id, type, title, feedback } = question;
  if (type === 'title') return <SimpleHtmlView typography="title_04">{title}</SimpleHtmlView>;

  const Control = controls[type];
  return (
    <QuestionCard hasError={isMissing}>
      {outcome || feedback?.userScore ? (
        <View testID={`answer_outcome-${position}`} style={styles.verdict}>
          {outcome && <InfoLabel {...badges[outcome]()} />}
          {feedback?.userScore ? (
            <TypographyText typography="subtitle" color="secondary">
              {`${t('standard.Score')}: ${formatNumber(feedback.userScore)}`}
            </TypographyText>
          ) : null}
        </View>
      ) : null}
      {type !== 'fill_in_the_blank' && <SimpleHtmlView typography="body_semibold">{title}</SimpleHtmlView>}
      <Control
        question={question}
        userStatus={userStatus}
        onChange={(changed) => dispatch(quizSetAnswer({ id, userStatus: changed }))}
        required={required}
        control={{
          name: toPlainText(title),
          disabled,
          isReadOnly,
          error: isMissing ? t('mobile.The Answer is Required') : undefined,
          testID: `answer_options-${position}`,
        }}
      />
      <CorrectAnswers question={question} />
    </QuestionCard>
  );
});

const styles = StyleSheet.create({
  verdict: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacing.xs,
  },
});
