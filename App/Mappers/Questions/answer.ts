// What the platform offers to mention, and the channels that questions are put to.

export interface RawMentionableUser {
  id: number | string;
  uuid?: string;
  firstname?: string | null;
  lastname?: string | null;
  /** The user name. */
  userid?: string | null;
}

export interface RawMentionableAsset {
  id: number | string;
  title: string;
}
