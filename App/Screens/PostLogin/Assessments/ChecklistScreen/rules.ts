import { t } from 'App/I18n/i18n';
import type { ChecklistDetail } from 'App/Mappers/Checklist/records';
import { toFullName } from 'App/Utils/Basics/TextHelpers';

/** What the checklist waits for from this user, if anything. */
export const getBottomActionType = ({ status, evaluator, approval }: ChecklistDetail, loggedUserId: string) => {
  if ((status === 'todo' || status === 'in_progress') && evaluator.id === loggedUserId) return 'to_send';
  return status === 'to_approve' && approval?.approver.id === loggedUserId ? 'approver' : undefined;
};

export const getSentMessage = ({ approval }: ChecklistDetail) => {
  if (!approval) return t('standard.Your checklist has been completed');
  return t(
    approval.type === 'manager'
      ? 'standard.Your checklist has been sent to your manager {fullname} for approval'
      : 'standard.Your checklist has been sent to {fullname} for approval',
    { fullname: toFullName(approval.approver) },
  );
};
