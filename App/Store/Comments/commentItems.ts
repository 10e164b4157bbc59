export const CommentItemType = { COMMENT: 'comments', QUESTION: 'question', ANSWER: 'answers' } as const;
export type CommentItemType = (typeof CommentItemType)[keyof typeof CommentItemType];

export const CommentItemFilterType = {
  COMMENT: 'FILTER_TYPE_COMMENT',
  QUESTION: 'FILTER_TYPE_QUESTION',
  COMMENT_AND_QUESTIONS: 'FILTER_TYPE_QUESTION_AND_COMMENT',
} as const;
export type CommentItemFilterType = (typeof CommentItemFilterType)[keyof typeof CommentItemFilterType];

/** Where a related question leads. `subId` is the learning object of a course. */
export interface RelatedInternalLink {
  id: string | number;
  type: 'CHANNEL' | 'ASSET' | 'LEARNING_OBJECT';
  subId?: string;
}

export interface CommentOwner {
  id: string;
  fullname: string;
  avatarUrl: string;
}

/** One node of a discussion: a comment, a question, or an answer at any depth. */
export interface CommentItem {
  /** Begins with "tmp-" until the platform has confirmed the item. */
  id: string;
  /** An HTML fragment. */
  title: string;
  type: CommentItemType;
  canReply: boolean;
  readOnly?: boolean;
  /** How long ago, in words. */
  createdAt: string;
  /** Unix seconds as decimal text; empty without a date. */
  createdAtTimestamp: string;
  owner: CommentOwner;
  likes?: number;
  dislikes?: number;
  /** The learner's own vote: 1 like, 2 dislike. */
  voted?: { type: number; created: string };
  subItems: CommentItem[];
  totalSubItems?: number;
  mentions: object[];
  /** 0 at the head of a thread, one more per nesting step. */
  level?: number;
  parentId?: string;
  isTheBest?: boolean;
  followed?: boolean;
  relatedContent?: string;
  relatedLink?: RelatedInternalLink;
}
