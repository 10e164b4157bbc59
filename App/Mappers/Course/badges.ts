import { getOwn } from 'App/Utils/Basics/getOwn';

/** The platform's words for a state, in all their spellings, by the badge that they get. */
const spellings = {
  private: ['private'],
  new: ['new', 'subscribed'],
  completed: ['completed'],
  done: ['done', 'passed', 'Done'],
  locked: ['locked', 'Locked', 'suspended', 'Suspended', 'locked_maxattempts', 'max_number_views', 'blocked'],
  progress: ['in_progress', 'in-progress', 'in progress', 'In progress', 'In Progress'],
  incomplete: ['incomplete'],
  failed: ['failed'],
  expired: ['expired'],
  expiring: ['expiring'],
  waiting: ['waiting'],
  overbooking: ['overbooking', 'Overbooking'],
  alert: ['alert'],
} as const;

export type Badge = keyof typeof spellings;

const badgesByWord = Object.fromEntries(
  Object.entries(spellings).flatMap(([badge, words]) => words.map((word) => [word, badge])),
) as Record<string, Badge>;

/** The badge on the row of a learning object, or of a course in a learning plan. A lock wins over every status. */
export const toBadge = ({ locked, status = '' }: { locked: boolean; status?: string | undefined }): Badge | undefined =>
  locked ? 'locked' : getOwn(badgesByWord, status);
