import { ScrollView, View } from 'react-native';

import { BottomAction } from 'App/Components/Buttons/BottomAction';
import { ListSimpleItem } from 'App/Components/Lists/ListSimpleItem';
import { themedStyles } from 'App/Components/shared/themedStyles';
import { ExpandableHtml } from 'App/Components/Text/ExpandableHtml';
import { HtmlView } from 'App/Components/Text/HtmlView';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { toTimeAgo } from 'App/I18n/DateHelper';
import { t } from 'App/I18n/i18n';
import type { AssignmentItem, AssignmentSubmission } from 'App/Mappers/Assignment/records';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { LayoutMetrics, Spacing } from 'App/Theme/Metrics';
import { ASSIGNMENT_FAILED } from 'App/Utils/Constants/courses';

import { type PlayerChrome, PlayerFrame } from '../shared/PlayerFrame';

const SHRUNK_HEIGHT = 200;

interface AssignmentViewProps extends PlayerChrome {
  assignment: AssignmentItem;
  /** After a submission, which must not be repeated before it shows. */
  isRefreshing: boolean;
  onPressSubmit: () => void;
  onPressSubmission: (submission: AssignmentSubmission) => void;
}

/** None while nothing may be handed in. Only the newest submission counts. */
const getSubmitLabel = ({ submissions: [newest], allowResubmission }: AssignmentItem) => {
  if (!newest) return t('standard.submit my assignment');
  return newest.status === ASSIGNMENT_FAILED && allowResubmission ? t('standard.re-submit assignment') : undefined;
};

export const AssignmentView = ({
  assignment,
  isRefreshing,
  onPressSubmit,
  onPressSubmission,
  ...chrome
}: AssignmentViewProps) => {
  const styles = getStyles();
  const { instructions, submissions } = assignment;
  const hasSubmissions = submissions.length > 0;
  const submitLabel = getSubmitLabel(assignment);
  const task = <HtmlView source={instructions} />;
  return (
    <PlayerFrame
      {...chrome}
      bottomBar={
        submitLabel ? (
          <BottomAction.Single label={submitLabel} isLoading={isRefreshing} onPress={onPressSubmit} />
        ) : undefined
      }
    >
      <ScrollView tabIndex={0} style={styles.ground} contentContainerStyle={styles.column}>
        <View style={styles.inset}>
          <TypographyText typography="title_03" role="heading">
            {chrome.title}
          </TypographyText>
        </View>
        {instructions !== '' && (
          <View style={styles.inset}>
            <TypographyText typography="title_05" role="heading" aria-level={3}>
              {t('standard._INSTRUCTION')}
            </TypographyText>
            {hasSubmissions ? <ExpandableHtml heightShrinked={SHRUNK_HEIGHT}>{task}</ExpandableHtml> : task}
          </View>
        )}
        {hasSubmissions && (
          <View style={styles.submissions}>
            <TypographyText typography="title_05" role="heading" aria-level={3} style={styles.inset}>
              {t('mobile.Assignment Submission')}
            </TypographyText>
            {submissions.map((submission) => (
              <ListSimpleItem
                key={submission.id}
                type="custom-with-badge"
                leftIcon={submission.videoUrl ? 'link' : 'document'}
                title={submission.name}
                description={toTimeAgo(submission.submissionDate)}
                badge={`evaluation_${submission.status}`}
                onPress={() => onPressSubmission(submission)}
              />
            ))}
          </View>
        )}
      </ScrollView>
    </PlayerFrame>
  );
};

const getStyles = themedStyles(() => ({
  ground: { backgroundColor: ColorsHelper.get('color_layout_surface') },
  column: {
    width: '100%',
    maxWidth: LayoutMetrics.BOX_LAYOUT_WIDTH,
    alignSelf: 'center',
    gap: Spacing.md,
    paddingTop: Spacing.lg,
    paddingBottom: Spacing.xxl,
  },
  inset: { gap: Spacing.xs, paddingHorizontal: Spacing.md },
  submissions: {
    gap: Spacing.xs,
    paddingTop: Spacing.lg,
    borderTopWidth: 1,
    borderTopColor: ColorsHelper.get('color_border_neutral'),
  },
}));
