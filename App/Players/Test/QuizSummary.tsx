import { View } from 'react-native';

import { RaisedButton } from 'App/Components/Buttons/Button';
import { themedStyles } from 'App/Components/shared/themedStyles';
import { InfoLabel } from 'App/Components/Text/InfoLabel';
import { SimpleHtmlView } from 'App/Components/Text/SimpleHtmlView';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import { formatNumber } from 'App/I18n/numbers';
import type { QuizOptions, QuizUserStatus } from 'App/Mappers/Quiz/records';
import { QUIZ_TRACK_REVIEW_REQUEST, QUIZ_TRACK_START_REQUEST } from 'App/Store/Quiz/actionTypes';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Radius, Spacing } from 'App/Theme/Metrics';

import { ReadingPage } from '../Questions/ReadingPage';
import { ResultBand, type ResultBandProps } from '../shared/ResultBand';
import { ProctoringNotice } from './ProctoringNotice';
import type { QuizViewProps } from './QuizDetails';
import { getRetakeBlock } from './rules';

const toScoreLine = (label: string, score: number | undefined, maxScore: number | undefined) =>
  score === undefined || maxScore === undefined
    ? undefined
    : `${label} ${formatNumber(score)}/${formatNumber(maxScore)}`;

const getTestResultInfo = (options: QuizOptions, status: QuizUserStatus): ResultBandProps | undefined => {
  if (status.evaluationStatus === 'WAITING_EVALUATION')
    return { result: 'waiting', icon: 'time', title: t('test.Waiting for final grade') };
  const subtitle = options.showFinalScore
    ? toScoreLine(t('standard.Total Score:'), status.score, status.maxScore)
    : undefined;
  if (status.completionStatus === 'FAILED')
    return { result: 'failure', icon: 'close', title: t('standard.Not passed'), subtitle };
  if (status.completionStatus === 'COMPLETED')
    return { result: 'success', icon: 'check', title: t('standard.Passed!'), subtitle };
  return undefined;
};

const Row = ({ cells, isHead }: { cells: [string, string, string]; isHead?: boolean }) => {
  const styles = getStyles();
  const [name, count, score] = cells;
  const drawCell = (text: string, style: object) => (
    <TypographyText typography={isHead ? 'link_02' : 'body'} role={isHead ? 'columnheader' : 'cell'} style={style}>
      {text}
    </TypographyText>
  );
  return (
    <View role="row" style={[styles.row, isHead && styles.head]}>
      {drawCell(name, styles.name)}
      {drawCell(count, styles.figure)}
      {drawCell(score, styles.figure)}
    </View>
  );
};

/** How the last attempt has ended, and whether there can be another. */
export const QuizSummary = ({ onReviewPress, ...props }: QuizViewProps & { onReviewPress: () => void }) => {
  const { item, options, userStatus, sendingRequestType, onStartPress } = props;
  const { feedbackMessage, averageUserScore, maxScore, scorePerCategory, showResult } = userStatus;
  const styles = getStyles();
  const result = getTestResultInfo(options, userStatus);
  const average = options.showAverageScore && toScoreLine(t('standard.Average score:'), averageUserScore, maxScore);
  const mayRetake = !options.isProctoringEnabled;
  const retakeBlock = mayRetake ? getRetakeBlock(options, userStatus) : undefined;
  return (
    <ReadingPage
      band={result && <ResultBand {...result} />}
      buttons={
        (showResult || mayRetake) && (
          <>
            {showResult && (
              <RaisedButton
                label={t('test._TEST_REVIEW_ANSWER')}
                onPress={onReviewPress}
                disabled={!!sendingRequestType}
                loading={sendingRequestType === QUIZ_TRACK_REVIEW_REQUEST}
                textStyle="uppercase"
                fullWidth
                testID="quiz-show-answers"
              />
            )}
            {mayRetake && (
              <RaisedButton
                label={t('test.RETAKE THE TEST')}
                onPress={sendingRequestType ? undefined : onStartPress}
                theme={showResult ? 'secondary' : 'primary'}
                disabled={!!retakeBlock}
                loading={sendingRequestType === QUIZ_TRACK_START_REQUEST}
                textStyle="uppercase"
                fullWidth
                testID="quiz-retake-test"
              />
            )}
            {retakeBlock ? <InfoLabel type="alert" icon="error" label={retakeBlock} /> : null}
          </>
        )
      }
    >
      <View style={styles.texts}>
        <TypographyText typography="title_03" role="heading" numberOfLines={3}>
          {item.title}
        </TypographyText>
        {feedbackMessage ? <SimpleHtmlView>{feedbackMessage}</SimpleHtmlView> : null}
      </View>
      {average ? <TypographyText typography="title_04">{average}</TypographyText> : null}
      {options.showScoreByCategory && scorePerCategory.length > 0 && (
        <View role="table">
          <Row isHead cells={[t('test._TEST_QUEST_CATEGORY'), t('app5813.Questions'), t('standard.Score')]} />
          {scorePerCategory.map(({ categoryName, questionsCount, score }) => (
            <Row key={categoryName} cells={[categoryName, questionsCount, formatNumber(score)]} />
          ))}
        </View>
      )}
      {!mayRetake && <ProctoringNotice />}
    </ReadingPage>
  );
};

const getStyles = themedStyles(() => ({
  texts: { gap: Spacing.xs },
  row: { flexDirection: 'row', gap: Spacing.xs, paddingHorizontal: Spacing.sm, paddingVertical: Spacing.xs },
  head: { borderRadius: Radius.radius_default, backgroundColor: ColorsHelper.get('color_layout_background') },
  name: { flex: 3 },
  figure: { flex: 3, textAlign: 'center' },
}));
