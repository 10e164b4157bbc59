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

/** Which questions a list shows. */
export interface QuestionsFilter {
  /** All of them when absent. */
  show?: 'new' | 'best' | 'open' | 'my_questions' | 'my_answers' | 'follow';
  /** Put to the experts directly, or about an asset or a course. */
  types?: ('direct' | 'linked')[];
  channelId?: string;
}

export interface QuestionsPage {
  questions: CommentItem[];
  /** How many the platform has for the filter. */
  totalNumber: number;
  page: number;
}
