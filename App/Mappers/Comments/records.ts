export const CommentItemType = { COMMENT: 'comments', QUESTION: 'question', ANSWER: 'answers' } as const;
export type CommentItemType = (typeof CommentItemType)[keyof typeof CommentItemType];

/** The kinds that stand at the head of a thread. */
export type ThreadType = Exclude<CommentItemType, typeof CommentItemType.ANSWER>;

export const CommentItemFilterType = {
  COMMENT: 'FILTER_TYPE_COMMENT',
  QUESTION: 'FILTER_TYPE_QUESTION',
  COMMENT_AND_QUESTIONS: 'FILTER_TYPE_QUESTION_AND_COMMENT',
} as const;
export type CommentItemFilterType = (typeof CommentItemFilterType)[keyof typeof CommentItemFilterType];

export const MentionType = { User: 'user', Channel: 'channel', Asset: 'asset' } as const;
export type MentionType = (typeof MentionType)[keyof typeof MentionType];

/** Begins every label of its kind; typing it starts a mention. */
export const MentionTypeSymbol = { user: '@', channel: '/', asset: '#' } as const;

export interface Mention {
  id: string | number;
  type: MentionType;
  /** The symbol and the name, as the text shows them. */
  label: string;
  /** Of the label's first character, in UTF-16 units. */
  position: number;
}

/** What a learner types and edits. The mentions are in ascending order, and each label stands at its position. */
export interface MentionText {
  text: string;
  mentions: Mention[];
}

/** A text of a discussion, to read and to edit. */
export interface CommentBody extends MentionText {
  /** An HTML fragment, in which each mention is a link. */
  title: string;
}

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
export interface CommentItem extends CommentBody {
  /** Begins with "tmp-" until the platform has confirmed the item. */
  id: string;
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
  /** 0 at the head of a thread, one more per nesting step. */
  level?: number;
  /** Of an answer: the head of its thread, at every depth. */
  parentId?: string;
  isTheBest?: boolean;
  followed?: boolean;
  relatedContent?: string;
  relatedLink?: RelatedInternalLink;
}

/** Ids are unique only within a kind. */
export type CommentItemKey = Pick<CommentItem, 'id' | 'type'>;

/** What a reply is written to. */
export interface ReplyTarget {
  /** The head of the thread. */
  id: string;
  /** Set when the reply answers an answer. */
  answerId?: string;
  /** The kind and the author of the item that is answered. */
  type: CommentItemType;
  ownerName: string;
}

/** The answers of one thread. */
export interface AnswersPage {
  items: CommentItem[];
  count: number;
  parentId: string;
}
