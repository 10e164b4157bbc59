import type { RawChannel } from '../Channels/answer';

/** Numbers may come as texts. */
type RawCount = number | string | null;

export interface RawActivityOverview {
  data: {
    course_enrollments: { not_started: RawCount; in_progress: RawCount; completed: RawCount };
    invitations?: RawCount;
    new_contributions?: RawCount;
  };
}

/** What the list of a channel's assets says about the channel. */
export interface RawInvitationsChannel {
  extra_data?: { channel?: Pick<RawChannel, 'is_enabled'> | null } | null;
}
