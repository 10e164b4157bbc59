import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { RaisedButton } from 'App/Components/Buttons/Button';
import { Avatar } from 'App/Components/Media/Avatar';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import type { LoItem } from 'App/Mappers/LearningObject/records';
import type { QuizOptions, QuizUserStatus } from 'App/Mappers/Quiz/records';
import { QUIZ_TRACK_CONTINUE_REQUEST, QUIZ_TRACK_START_REQUEST } from 'App/Store/Quiz/actionTypes';
import type { GlyphName } from 'App/Theme/Icons';
import { ScreenMetrics, Spacing } from 'App/Theme/Metrics';

import { Introduction, ReadingPage } from '../Questions/ReadingPage';
import { ProctoringNotice } from './ProctoringNotice';
import { hasSavedAttempt } from './rules';

/** What the views before and after an attempt share. */
export interface QuizViewProps {
  item: LoItem;
  options: QuizOptions;
  userStatus: QuizUserStatus;
  sendingRequestType: string | undefined;
  onStartPress: () => void;
}

type Tile = [key: string, icon: GlyphName, label: string, value: string | number | undefined];

const yesOrNo = (isSo: boolean) => t(isSo ? 'standard.Yes' : 'standard.No');

/** A tile without a value is left out. */
const getTiles = ({ timeLimit, timeOption, orderType, ...options }: QuizOptions): Tile[] => {
  const time = timeLimit ? `${Math.floor(timeLimit / 60)} ${t('mobile.Min')}` : yesOrNo(timeOption !== 'NONE');
  const maxScore = orderType === 'RESTRICTED_SEQUENCE' ? undefined : options.maxScore;
  const tiles: Tile[] = [
    ['pass-mark', 'check-circle-done', t('test.Pass Mark'), options.minScore],
    ['time-limit', 'timer', t('test.Time limit'), time],
    ['max-score', 'check-circle', t('test.Max score'), maxScore],
    ['questions', 'questions', t('mobile.Number of Questions'), options.questionsCount],
    ['attempts', 'add-element', t('mobile.Number of Attempts'), options.maxAttempts || t('test.Unlimited')],
    ['resumed', 'sync', t('test.Test can be resumed later'), yesOrNo(options.allowPartialSubmission)],
    ['proctoring', 'eye', t('mobile.Proctoring'), options.isProctoringEnabled ? t('standard.Activated') : undefined],
  ];
  return tiles.filter(([, , , value]) => value !== undefined);
};

const Tiles = ({ options }: { options: QuizOptions }) => {
  const { width, fontScale } = useWindowDimensions();
  const hasTwoColumns = width / fontScale >= ScreenMetrics.TABLET_LAYOUT_WIDTH / 2;
  return (
    <View style={styles.tiles}>
      {getTiles(options).map(([key, icon, label, value]) => (
        <View key={key} accessible testID={`quiz-${key}`} style={[styles.tile, hasTwoColumns && styles.half]}>
          <Avatar size="lg" icon={icon} />
          <View style={styles.texts}>
            <TypographyText typography="subtitle" color="secondary">
              {label}
            </TypographyText>
            <TypographyText typography="title_04">{value}</TypographyText>
          </View>
        </View>
      ))}
    </View>
  );
};

/** The rules of a test, and the way into an attempt. */
export const QuizDetails = ({ onResumePress, ...props }: QuizViewProps & { onResumePress: () => void }) => {
  const { item, options, userStatus, sendingRequestType, onStartPress } = props;
  const mayResume = hasSavedAttempt(options, userStatus);
  const drawButton = (label: string, requestType: string, onPress: () => void, isMain: boolean) => (
    <RaisedButton
      label={label}
      onPress={onPress}
      theme={isMain ? 'primary' : 'secondary'}
      disabled={!!sendingRequestType}
      loading={sendingRequestType === requestType}
      textStyle="uppercase"
      fullWidth
      testID={`button-quiz-${label}`}
    />
  );
  return (
    <ReadingPage
      band={options.isProctoringEnabled && <ProctoringNotice />}
      buttons={
        !options.isProctoringEnabled && (
          <>
            {mayResume && drawButton(t('test._TEST_CONTINUE'), QUIZ_TRACK_CONTINUE_REQUEST, onResumePress, true)}
            {drawButton(t('test.BEGIN THE TEST'), QUIZ_TRACK_START_REQUEST, onStartPress, !mayResume)}
          </>
        )
      }
    >
      <Introduction item={item} height={options.hideUserInfo ? 300 : 200} />
      {!options.hideUserInfo && <Tiles options={options} />}
    </ReadingPage>
  );
};

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', rowGap: Spacing.md },
  tile: { width: '100%', flexDirection: 'row', alignItems: 'center', gap: Spacing.sm, paddingEnd: Spacing.xs },
  half: { width: '50%' },
  texts: { flex: 1 },
});
