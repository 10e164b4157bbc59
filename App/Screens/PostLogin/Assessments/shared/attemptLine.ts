import { t } from 'App/I18n/i18n';
import type { ChecklistAttempt, ChecklistUser } from 'App/Mappers/Checklist/records';
import { toFullName } from 'App/Utils/Basics/TextHelpers';

/** What has become of an attempt. The approver reads it addressed to themselves. */
export const getAttemptLine = (
  attempt: ChecklistAttempt | undefined,
  approver: ChecklistUser,
  loggedUserId: string,
) => {
  const isOwn = approver.id === loggedUserId;
  const values = { approver: toFullName(approver) };
  switch (attempt?.submissionDate && attempt.status) {
    case 'new':
      return t(
        isOwn ? 'mobile.Waiting for your approval since' : 'mobile.Waiting for {{approver}} approval since',
        values,
      );
    case 'approved':
      return t(
        isOwn
          ? 'standard.You approved this observation checklist'
          : 'standard.{approver} approved the observation checklist',
        values,
      );
    case 'rejected':
      return t(
        isOwn
          ? 'standard.You rejected this observation checklist'
          : 'standard.{approver} rejected the observation checklist',
        values,
      );
    default:
      return t('mobile.{{approver}} is waiting for you to send the checklist', values);
  }
};
