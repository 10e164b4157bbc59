import { StyleSheet, View } from 'react-native';

import { BadgeIcon } from 'App/Components/Feedback/Badge';
import { CommentBubble } from 'App/Components/Lists/CommentBubble';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { toShortDate } from 'App/I18n/DateHelper';
import { t } from 'App/I18n/i18n';
import type { ChecklistAttempt, ChecklistUser } from 'App/Mappers/Checklist/records';
import { PersonRow } from 'App/Pages/Checklists/PersonRow';
import { Spacing } from 'App/Theme/Metrics';
import { toFullName } from 'App/Utils/Basics/TextHelpers';

import { getAttemptLine } from './attemptLine';

interface ApproverChecklistListItemProps {
  approver: ChecklistUser;
  /** None before the checklist has been sent. */
  attempt: ChecklistAttempt | undefined;
  loggedUserId: string;
  /** Joins the row to the one above. */
  hasLine?: boolean;
}

const Verdict = ({ status }: { status: string }) =>
  status === 'approved' ? <BadgeIcon icon="thumb-up" theme="success" /> : <BadgeIcon icon="thumb-down" theme="error" />;

/** The approver, with their decision on one attempt and their note. */
export const ApproverChecklistListItem = ({
  approver,
  attempt,
  loggedUserId,
  hasLine,
}: ApproverChecklistListItemProps) => {
  const date = toShortDate(attempt?.approvalDate || attempt?.submissionDate);
  return (
    <PersonRow
      user={approver}
      line={hasLine ? 'above' : undefined}
      mark={attempt && attempt.status !== 'new' && <Verdict status={attempt.status} />}
    >
      <TypographyText typography="title_05">{getAttemptLine(attempt, approver, loggedUserId)}</TypographyText>
      {date ? (
        <TypographyText typography="subtitle" color="secondary">
          {date}
        </TypographyText>
      ) : null}
      {attempt?.message ? (
        <View style={styles.note}>
          <TypographyText typography="subtitle" color="secondary">
            {t('mobile.Approval note')}
          </TypographyText>
          <CommentBubble title={toFullName(approver)}>{attempt.message}</CommentBubble>
        </View>
      ) : null}
    </PersonRow>
  );
};

const styles = StyleSheet.create({ note: { gap: Spacing.xxs, marginTop: Spacing.xxs } });
