import { MalformedAnswerError, requireRecord, toFlag, toNumber, toOptionalNumber } from '../answerFields';
import type { RawActivityOverview, RawInvitationsChannel } from './answer';
import type { ActivityOverview } from './records';

const requireCount = (value: unknown, field: string): number => {
  const count = toOptionalNumber(value);
  if (count === undefined) throw new MalformedAnswerError(field, 'a number');
  return Math.trunc(count);
};

export const toData = (answer: RawActivityOverview): ActivityOverview => {
  const data = requireRecord(requireRecord(answer, 'answer').data, 'data');
  const { not_started, in_progress, completed } = requireRecord(data.course_enrollments, 'course_enrollments');
  return {
    courseEnrollments: {
      notStarted: requireCount(not_started, 'not_started'),
      inProgress: requireCount(in_progress, 'in_progress'),
      completed: requireCount(completed, 'completed'),
    },
    invitations: toNumber(data.invitations),
    newContributions: toNumber(data.new_contributions),
  };
};

export const toInvitationsChannelStatus = (answer: RawInvitationsChannel | null): boolean =>
  toFlag(answer?.extra_data?.channel?.is_enabled);
