import { ScrollView, View } from 'react-native';

import { CommentBubble } from 'App/Components/Lists/CommentBubble';
import { ListAvatarItem } from 'App/Components/Lists/ListAvatarItem';
import { themedStyles } from 'App/Components/shared/themedStyles';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { toTimeAgo } from 'App/I18n/DateHelper';
import { t } from 'App/I18n/i18n';
import { formatNumber } from 'App/I18n/numbers';
import type { AssignmentSubmission, Author } from 'App/Mappers/Assignment/records';
import { ResultBand } from 'App/Players/shared/ResultBand';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { LayoutMetrics, Spacing } from 'App/Theme/Metrics';

import { LinkCover } from '../shared/LinkCover';
import { FileRows } from './FileRows';
import { ReplySection } from './ReplyControls';
import type { Reply } from './useReply';

interface EvaluationViewProps {
  submission: AssignmentSubmission;
  learner: Author;
  /** The picture of the link that was handed in. */
  cover: string | undefined;
  reply: Reply;
}

const outcomes = {
  passed: { result: 'success', icon: 'check-circle', text: 'standard.passed' },
  failed: { result: 'failure', icon: 'alert', text: 'standard.failed' },
  waiting: { result: 'waiting', icon: 'time', text: 'classroom.Waiting for evaluation' },
} as const;

const Outcome = ({ status, score }: Pick<AssignmentSubmission, 'status' | 'score'>) => (
  <ResultBand
    result={outcomes[status].result}
    icon={outcomes[status].icon}
    title={t(outcomes[status].text)}
    subtitle={
      status === 'waiting' || score === undefined
        ? undefined
        : `${t('standard.Total Score:')} ${formatNumber(score)}/100`
    }
  />
);

const Deed = ({ author, title, date }: { author: Author; title: string; date: string }) => (
  <ListAvatarItem
    title={title}
    description={toTimeAgo(date)}
    avatarSource={{ uri: author.avatar }}
    avatarFirstname={author.firstname}
    avatarLastname={author.lastname}
    avatarIcon="account"
  />
);

const Heading = ({ children }: { children: string }) => (
  <TypographyText typography="title_05" role="heading">
    {children}
  </TypographyText>
);

export const EvaluationView = ({ submission, learner, cover, reply }: EvaluationViewProps) => {
  const styles = getStyles();
  const { evaluator, evaluationDate, evaluatorComment, evaluationFile, name, description, videoUrl } = submission;
  return (
    <ScrollView tabIndex={0} keyboardShouldPersistTaps="handled">
      <Outcome status={submission.status} score={submission.score} />
      <View style={styles.column}>
        {evaluator && (
          <View style={styles.evaluation}>
            <Deed
              author={evaluator}
              title={t('mobile.{{instructor}} evaluated your assignment', { instructor: evaluator.fullname })}
              date={evaluationDate}
            />
            {evaluatorComment !== '' && (
              <View style={styles.inset}>
                <Heading>{t('report.Instructor Feedback')}</Heading>
                <CommentBubble
                  mode="html"
                  title={evaluator.fullname}
                  avatar={{ firstname: evaluator.fullname, uri: evaluator.avatar }}
                  timestamp={toTimeAgo(evaluationDate)}
                >
                  {evaluatorComment}
                </CommentBubble>
                <ReplySection reply={reply} learner={learner} />
              </View>
            )}
            {evaluationFile && (
              <View>
                <View style={styles.inset}>
                  <Heading>{t('mobile.Instructor attachment')}</Heading>
                </View>
                <FileRows files={[evaluationFile]} />
              </View>
            )}
          </View>
        )}
        <Deed author={learner} title={t('mobile.You submitted the assignment')} date={submission.submissionDate} />
        <View style={styles.inset}>
          {name !== '' && <Heading>{name}</Heading>}
          {description !== '' && <TypographyText>{description}</TypographyText>}
          {videoUrl && cover ? <LinkCover uri={cover} /> : null}
        </View>
        {!videoUrl && <FileRows files={submission.files} />}
      </View>
    </ScrollView>
  );
};

const getStyles = themedStyles(() => ({
  column: {
    width: '100%',
    maxWidth: LayoutMetrics.BOX_LAYOUT_WIDTH,
    alignSelf: 'center',
    paddingTop: Spacing.xs,
    paddingBottom: Spacing.lg,
  },
  evaluation: {
    marginBottom: Spacing.xs,
    paddingBottom: Spacing.xs,
    borderBottomWidth: 1,
    borderBottomColor: ColorsHelper.get('color_border_neutral'),
  },
  inset: { gap: Spacing.xs, paddingHorizontal: Spacing.md, paddingVertical: Spacing.xs },
}));
