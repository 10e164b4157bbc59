import { getTimestamp } from 'App/I18n/DateHelper';
import { dayjs } from 'App/I18n/dates';
import { getUrlPath } from 'App/Utils/Urls/UrlHelpers';

import {
  requireRecord,
  requireRecords,
  toAddress,
  toFlag,
  toList,
  toNumber,
  toOptionalDate,
  toOptionalNumber,
  toOptionalRecord,
  toText,
  toUnescapedText,
} from '../answerFields';
import type {
  RawAnswer,
  RawAnswers,
  RawCommentWithReplies,
  RawPost,
  RawRelated,
  RawThread,
  RawThreads,
} from './answer';
import { toCommentBody } from './mentions';
import { CommentItemType, type AnswersPage, type CommentItem, type RelatedInternalLink } from './records';

const COMMENT_TYPE = 2;

export const toCommentDates = (
  date: string | null | undefined,
): Pick<CommentItem, 'createdAt' | 'createdAtTimestamp'> =>
  date
    ? { createdAt: dayjs.utc(date).fromNow(), createdAtTimestamp: String(dayjs.utc(date).unix()) }
    : { createdAt: '', createdAtTimestamp: '' };

const toPost = (raw: RawPost, date: string | null | undefined) => {
  const { id, full_name, avatar } = requireRecord(raw.owner, 'owner');
  return {
    id: toText(raw.id),
    ...toCommentBody(raw.title, raw.mentions),
    ...toCommentDates(toOptionalDate(date)),
    owner: { id: toText(id), fullname: toUnescapedText(full_name).trim(), avatarUrl: toAddress(avatar) ?? '' },
  };
};

const toVotes = ({ rating, voted }: RawPost) => ({
  likes: toNumber(rating?.likes),
  dislikes: toNumber(rating?.dislikes),
  voted: toOptionalRecord(voted, ({ type, created }) => ({ type: toNumber(type), created })),
});

/** Only answers of the first level can be answered. */
const toCommentItemAnswer = (raw: RawAnswer, parentId: string, canReply = false, level = 1): CommentItem => ({
  ...toPost(raw, raw.created_at),
  ...toVotes(raw),
  type: CommentItemType.ANSWER,
  canReply,
  readOnly: toFlag(raw.read_only),
  subItems: toList(raw.subanswers ?? raw.sub_items).map((reply) =>
    toCommentItemAnswer(reply, parentId, false, level + 1),
  ),
  parentId,
  level,
  isTheBest: toFlag(raw.is_best),
});

const toThread = (raw: RawThread) => ({
  canReply: toFlag(raw.metadata?.can_reply),
  readOnly: toFlag((raw.metadata ?? raw).read_only),
  subItems: toList(raw.sub_items).map((answer) => toCommentItemAnswer(answer, toText(raw.id))),
  totalSubItems: toNumber(raw.metadata?.total_items),
});

/** A comment or question of an asset. */
export const toCommentItemGeneric = (raw: RawThread): CommentItem => ({
  ...toPost(raw, raw.metadata ? (raw.metadata.created_at ?? getTimestamp()) : raw.created_at),
  ...toVotes(raw),
  ...toThread(raw),
  type: toNumber(raw.type) === COMMENT_TYPE ? CommentItemType.COMMENT : CommentItemType.QUESTION,
  level: 0,
});

const toRelatedInternalLink = (related: RawRelated, kind: unknown): RelatedInternalLink | undefined => {
  if (kind === 'channel' && related.channel_id) return { id: related.channel_id, type: 'CHANNEL' };
  if (kind === 'coach_share' && related.id) return { id: related.id, type: 'ASSET' };
  const [id, subId] = getUrlPath(toText(related.url)).match(/\d+/g) ?? [];
  return kind === 'learning_object' && id ? { id, type: 'LEARNING_OBJECT', subId } : undefined;
};

export const toCommentItemQuestion = (raw: RawThread): CommentItem => {
  const { metadata } = raw;
  const related = raw.related ?? {};
  return {
    ...toPost(raw, metadata?.created_at),
    ...toThread(raw),
    type: CommentItemType.QUESTION,
    followed: toFlag(metadata?.is_follow),
    relatedContent: toFlag(metadata?.is_related) ? toUnescapedText(related.title || related.name) : undefined,
    relatedLink: toRelatedInternalLink(related, metadata?.related_kind),
  };
};

/** Nothing, and not an empty list, for a page without a list. */
export const toCommentItemQuestions = (page: RawThreads): CommentItem[] | undefined => {
  const { items } = requireRecord(page, 'data');
  return items ? requireRecords(items, 'items').map(toCommentItemQuestion) : undefined;
};

export const toCommentItemQuestionAnswers = (page: RawAnswers, canReply: boolean, parentId: string): AnswersPage => {
  const items = toList(requireRecord(page, 'data').items).map((raw) => toCommentItemAnswer(raw, parentId, canReply));
  return { items, count: toOptionalNumber(page.count) ?? items.length, parentId };
};

export const toCommentItemCommentAnswers = (comment: RawCommentWithReplies, parentId: string): AnswersPage =>
  toCommentItemQuestionAnswers(
    { items: requireRecord(comment, 'data').sub_items, count: comment.count },
    false,
    parentId,
  );

/** The forum of a course knows neither replies nor votes. */
const toCourseComment = (raw: RawThread): CommentItem => ({
  ...toPost(raw, requireRecord(raw.metadata, 'metadata').created_at),
  type: CommentItemType.COMMENT,
  canReply: false,
  subItems: [],
});

export const toCourseComments = (page: RawThreads): CommentItem[] =>
  requireRecords(requireRecord(page, 'data').items, 'items').map(toCourseComment);
