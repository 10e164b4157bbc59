// What the platform offers to mention, and the channels that questions are put to.

import type { Id } from '../answerFields';

export interface RawMentionableUser {
  id: Id;
  uuid?: string;
  firstname?: string | null;
  lastname?: string | null;
  /** The user name. */
  userid?: string | null;
}

export interface RawMentionableAsset {
  id: Id;
  title: string;
}
