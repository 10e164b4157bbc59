import { toShortDate } from 'App/I18n/DateHelper';
import { isExpired } from 'App/I18n/DeadlineHelpers';
import { t } from 'App/I18n/i18n';
import type { MyChecklistItem } from 'App/Mappers/Checklist/records';
import { toFullName } from 'App/Utils/Basics/TextHelpers';

/** For whom the checklist waits, or what its approver has last decided. */
export const getApprovalLine = ({ status, approval, evaluator }: MyChecklistItem, loggedUserId: string) => {
  const approver = approval ? toFullName(approval.approver) : '';
  if (status === 'to_approve') {
    return approval?.approver.id === loggedUserId
      ? t('mobile.{{evaluator}} is waiting for your approval', { evaluator: toFullName(evaluator) })
      : t('mobile.Waiting for {{approver}} approval', { approver });
  }
  const attempt = approval?.attempts[0];
  const values = { user: approver, date: toShortDate(attempt?.approvalDate) };
  if (attempt?.status === 'approved') return t('standard.Approved by {user} on {date}', values);
  return attempt?.status === 'rejected' ? t('standard.Rejected by {user} on {date}', values) : undefined;
};

export const getObservationLine = ({ evaluationType, evaluated }: MyChecklistItem) => {
  const values = { username: toFullName(evaluated) };
  if (evaluationType === 'self') return t('standard.Self Observation');
  if (evaluationType === 'peer') return t('standard.Peer Observation of {username}', values);
  return evaluationType === 'manager' ? t('standard.Manager Observation of {username}', values) : undefined;
};

export const getDateLine = ({ status, completionDate, endDate }: MyChecklistItem) => {
  if (status === 'completed') return { text: t('standard.Completed on {date}', { date: toShortDate(completionDate) }) };
  if (!endDate) return { text: t('standard.Always available, also after completion') };
  const key = isExpired(endDate) ? 'standard.Expired on {date}' : 'standard.Expires on {date}';
  return { text: t(key, { date: toShortDate(endDate) }), isDeadline: true };
};
