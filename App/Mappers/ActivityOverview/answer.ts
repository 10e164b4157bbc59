import type { Figure } from '../answerFields';
import type { RawChannel } from '../Channels/answer';

export interface RawActivityOverview {
  data: {
    course_enrollments: { not_started: Figure; in_progress: Figure; completed: Figure };
    invitations?: Figure;
    new_contributions?: Figure;
  };
}

/** What the list of a channel's assets says about the channel. */
export interface RawInvitationsChannel {
  extra_data?: { channel?: Pick<RawChannel, 'is_enabled'> | null } | null;
}
