import { CommentBubble } from 'App/Components/Lists/CommentBubble';
import { ListAvatarItem } from 'App/Components/Lists/ListAvatarItem';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { dayjs } from 'App/I18n/dates';
import { t } from 'App/I18n/i18n';
import { formatNumber } from 'App/I18n/numbers';
import type { ClassroomEvaluation, ClassroomSession } from 'App/Mappers/Course/sessionRecords';
import { getFileExtension } from 'App/Utils/Device/FileHelpers';

import { Inset, PanelSection } from './parts';
import { toRecentDate } from './timeTexts';
import type { SessionActions } from './useSessionActions';

/** An editor leaves a paragraph behind also where nothing was written. */
const toFeedback = (comment: string) => (/^\s*<p>((?:(?!<\/?p\b)[^])*)<\/p>\s*$/.exec(comment)?.[1] ?? comment).trim();

const Feedback = ({ evaluation: { comment, evaluator, date } }: { evaluation: ClassroomEvaluation }) => {
  const feedback = toFeedback(comment);
  if (!feedback) return null;
  const name = `${evaluator?.firstname ?? ''} ${evaluator?.lastname ?? ''}`.trim();
  return (
    <Inset>
      <TypographyText typography="title_05">{t('report.Instructor Feedback')}</TypographyText>
      <CommentBubble
        mode="html"
        title={name}
        avatar={{ firstname: name, uri: evaluator?.avatar }}
        timestamp={toRecentDate(date, dayjs())}
        testID="session_evalutation_feedback"
      >
        {feedback}
      </CommentBubble>
    </Inset>
  );
};

interface EvaluationProps {
  session: ClassroomSession;
  actions: Pick<SessionActions, 'user' | 'openAttachment' | 'isFetchingAttachment'>;
}

export const PersonalPerformanceEvaluation = ({ session: { evaluation, scoreBase }, actions }: EvaluationProps) => {
  const { user, isFetchingAttachment } = actions;
  if (!user || !evaluation) return null;
  const { passed, score, evaluationAttachment: attachment } = evaluation;
  const isPdf = getFileExtension(attachment?.name ?? '') === 'pdf';
  const openAttachment = () => actions.openAttachment(evaluation);
  return (
    <PanelSection title={t('classroom.Personal Performance Evaluation')}>
      <ListAvatarItem
        title={t(passed ? 'standard.passed' : 'standard.Not passed')}
        description={`${t('classroom.Score')} ${formatNumber(score ?? 0)}/${formatNumber(scoreBase ?? 100)}`}
        avatarSource={user.avatar.remote ? { uri: user.avatar.remote } : undefined}
        avatarFirstname={user.firstname}
        avatarLastname={user.lastname}
        badge={passed ? 'success' : 'failed'}
        testID="session_evalutation_passed"
      />
      <Feedback evaluation={evaluation} />
      {attachment && (
        <ListAvatarItem
          type="action"
          title={t('mobile.Instructor attachment')}
          description={attachment.name}
          avatarIcon={isPdf ? 'pdf' : 'file'}
          rightIcon={isPdf ? 'eye' : 'download'}
          disabled={isFetchingAttachment}
          spinner={isFetchingAttachment}
          onPressMain={openAttachment}
          onPressRightIcon={openAttachment}
          testID="session_evalutation_attachment"
        />
      )}
    </PanelSection>
  );
};
