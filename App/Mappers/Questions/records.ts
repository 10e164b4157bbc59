import type { CommentItem, MentionType } from '../Comments/records';

/** Somebody or something that can be mentioned. */
export interface MentionableItem {
  id: string | number;
  /** The name, without the symbol. */
  label: string;
  type: MentionType;
}

/** The asset or channel whose audience limits the users who can be mentioned. */
export interface MentionAudience {
  assetId?: string;
  channelId?: string;
}

export interface QuestionsPage {
  questions: CommentItem[];
  /** How many the platform has for the filter. */
  totalNumber: number;
}
