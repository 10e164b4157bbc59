import { BottomAction } from 'App/Components/Buttons/BottomAction';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import type { LoItem } from 'App/Mappers/LearningObject/records';
import type { QuestionResp, QuizUserStatus } from 'App/Mappers/Quiz/records';

import { Introduction, ReadingPage } from '../Questions/ReadingPage';
import { getAnswerStatus } from './Question/outcome';
import { QuizQuestion } from './Question/QuizQuestion';

interface QuizReviewProps {
  item: LoItem;
  questions: readonly QuestionResp[];
  userStatus: QuizUserStatus;
  onBackPress: () => void;
}

/** All questions of the submitted attempt, with as much of answers and solutions as the platform gives away. */
export const QuizReview = ({ item, questions, userStatus, onBackPress }: QuizReviewProps) => (
  <>
    <ReadingPage testID="answers_review_page-vertical_scrollview">
      <Introduction item={item} height={200} />
      <TypographyText typography="title_03" role="heading">
        {`${t('mobile.Here are your answers')}:`}
      </TypographyText>
      {questions.map((question, position) => (
        <QuizQuestion
          key={question.id}
          question={question}
          position={position}
          userStatus={question.userStatusReview && question.userStatus}
          outcome={getAnswerStatus(question, userStatus.evaluationStatus !== 'WAITING_EVALUATION')}
          isReadOnly
        />
      ))}
    </ReadingPage>
    <BottomAction.Single label={t('test.Back To Results')} onPress={onBackPress} testID="back-to-result-button" />
  </>
);
