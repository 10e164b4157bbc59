import { toShortDate } from 'App/I18n/DateHelper';
import { t } from 'App/I18n/i18n';
import type { TrainingMaterialChecklist } from 'App/Mappers/Checklist/records';
import { toFullName } from 'App/Utils/Basics/TextHelpers';

interface Slate {
  svg: string;
  title: string;
  subtitle: string;
  /** Only for a learner who fills in the checklist themselves. */
  button?: string | undefined;
}

const toParagraphs = (...texts: (string | false | undefined)[]) => texts.filter(Boolean).join('\n\n');

/** Where the checklist stands, as the one who is observed reads it. An unknown status counts as "todo". */
export const getBlankSlateData = (assignment: TrainingMaterialChecklist | undefined): Slate => {
  if (!assignment) {
    return {
      svg: 'Error404',
      title: t('standard.Your training material cannot be created'),
      subtitle: t('standard.This checklist is not available for you'),
    };
  }
  const { status, approval } = assignment;
  const isSelf = assignment.evaluationType === 'self';
  const attempt = approval?.attempts[0];
  const evaluator = toFullName(assignment.evaluator);
  const approver = [approval?.approver.lastname, approval?.approver.firstname].filter(Boolean).join(' ');
  const decidedOn = { date: toShortDate(attempt?.approvalDate) };
  const completedBy = !isSelf && t('standard.The checklist was completed by {evaluator}', { evaluator });
  const open = isSelf ? t('standard.Open the checklist') : undefined;
  const view = isSelf ? t('standard.View the checklist') : undefined;

  if (status === 'completed' && attempt?.status === 'approved') {
    return {
      svg: 'WellDone',
      title: t('standard.{approver} approved the observation checklist', { approver }),
      subtitle: toParagraphs(completedBy, t('standard.Approved on {date}', decidedOn)),
      button: view,
    };
  }
  if (status === 'completed') {
    return {
      svg: 'WellDone',
      title: isSelf
        ? t('standard.Your checklist has been completed')
        : t('standard.Your checklist has been completed by {evaluator}', { evaluator }),
      subtitle: t('standard.Completed on {date}', { date: toShortDate(assignment.completionDate) }),
    };
  }
  if (status === 'to_approve') {
    const sentOn = t('standard.Sent for approval on {{date}}', { date: toShortDate(attempt?.submissionDate) });
    return {
      svg: 'EmailReceived',
      title: t('standard.Your checklist has been sent to {approver} for approval', { approver }),
      subtitle: toParagraphs(completedBy, sentOn),
      button: view,
    };
  }
  if (status === 'in_progress' && attempt?.status === 'rejected') {
    const advice = t(
      'mobile.This checklist will still be available to you, allowing you to correct the responses you gave and read the notes that were added, Once corrected, you can submit again the checklist for approval',
    );
    return {
      svg: 'Denied',
      title: t('standard.{approver} rejected the observation checklist', { approver }),
      subtitle: toParagraphs(completedBy, advice, t('standard.Rejected on {date}', decidedOn)),
      button: open,
    };
  }
  if (!isSelf) {
    return {
      svg: 'EmailReceived',
      title: t('standard.{evaluator} has been notified to complete your checklist', { evaluator }),
      subtitle: t('standard.Notified on {date}', { date: toShortDate(assignment.startDate) }),
    };
  }
  return {
    svg: 'Courses',
    title: assignment.checklist.title,
    subtitle: toParagraphs(
      t('mobile.You still have to complete this training material, To do so, please fill this observation checklist'),
      approval && t('mobile.It will then be approved by {{approver}}', { approver }),
    ),
    button: open,
  };
};
