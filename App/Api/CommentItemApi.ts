import { toCommentItemCommentAnswers, toCommentItemQuestionAnswers } from 'App/Mappers/Comments/mappers';
import { toAnswerRequest, toCommentItemMentionRequest } from 'App/Mappers/Comments/mentions';
import {
  CommentItemType,
  type AnswersPage,
  type CommentItem,
  type CommentItemKey,
  type MentionText,
} from 'App/Mappers/Comments/records';

import { getHttpClient, orGone, toPathSegment, type Session } from './HttpClient';
import { writeOnce } from './lostAnswers';

// The calls on one comment, question or answer, whatever it belongs to.

const collections: Record<CommentItemType, string> = {
  comments: 'comments',
  question: 'questions',
  answers: 'answers',
};

const toPath = ({ id, type }: CommentItemKey) => `/share/v1/${collections[type]}/${toPathSegment(id)}`;

interface ThreadQuery extends CommentItemKey {
  mentionsEnabled?: boolean;
}

/** All answers of a question, or all replies to a comment. */
export const fetchCommentItemAnswers = async (
  session: Session,
  { id, type, mentionsEnabled = false }: ThreadQuery,
): Promise<AnswersPage> => {
  if (type === CommentItemType.ANSWER) throw new Error('fetchCommentItemAnswers, type ANSWER not implemented yet');
  const isComment = type === CommentItemType.COMMENT;
  const { data } = await getHttpClient(session).get(toPath({ id, type }) + (isComment ? '' : '/answers?page_size=-1'), {
    params: { ignore_mentions: !mentionsEnabled },
  });
  return isComment ? toCommentItemCommentAnswers(data.data, id) : toCommentItemQuestionAnswers(data.data, true, id);
};

/** Completes a list that came without answers: those of all its threads are fetched side by side. */
export const fetchAnswersOfThreads = (
  session: Session,
  { threads, mentionsEnabled }: { threads: readonly CommentItem[]; mentionsEnabled?: boolean },
): Promise<CommentItem[]> =>
  Promise.all(
    threads.map(async (thread) => {
      if (!thread.totalSubItems) return thread;
      const { items } = await fetchCommentItemAnswers(session, { id: thread.id, type: thread.type, mentionsEnabled });
      return { ...thread, subItems: items };
    }),
  );

export const editCommentItem = async (session: Session, edit: CommentItemKey & MentionText): Promise<void> => {
  const body = edit.type === CommentItemType.ANSWER ? toAnswerRequest(edit) : toCommentItemMentionRequest(edit);
  await getHttpClient(session).put(toPath(edit), body);
};

export const deleteCommentItem = async (session: Session, item: CommentItemKey): Promise<void> => {
  await getHttpClient(session).delete(toPath(item), orGone);
};

/** `id` is the head of the thread, also when the reply is written to the answer `answerId`. */
export const replyCommentItem = writeOnce<CommentItemKey & MentionText & { answerId?: string }>({
  write: async (session, { id, type, answerId, ...written }) => {
    const path =
      type === CommentItemType.COMMENT
        ? `${toPath({ id, type })}/reply`
        : `${toPath({ id, type: CommentItemType.QUESTION })}/answer`;
    await getHttpClient(session).post(path, {
      ...toAnswerRequest(written),
      idAnswerParent: answerId ? Number(answerId) : undefined,
    });
  },
  toPlace: ({ id, answerId }) => [id, answerId],
  fetchItems: async (session, { id, type, answerId, mentions }) => {
    const head = type === CommentItemType.COMMENT ? type : CommentItemType.QUESTION;
    const query = { id, type: head, mentionsEnabled: mentions.length > 0 };
    const { items } = await fetchCommentItemAnswers(session, query);
    return answerId ? (items.find((answer) => answer.id === answerId)?.subItems ?? []) : items;
  },
});

/** Comments and answers are liked; questions are not. */
export const likeComment = async (session: Session, item: CommentItemKey): Promise<void> => {
  await getHttpClient(session).put(`${toPath(item)}/evaluate`);
};

export const dislikeComment = async (session: Session, item: CommentItemKey): Promise<void> => {
  await getHttpClient(session).delete(`${toPath(item)}/evaluate`, orGone);
};

const toMarkPath = (id: string) => `${toPath({ id, type: CommentItemType.ANSWER })}/mark`;

export const markBestAnswer = async (session: Session, { answerId }: { answerId: string }): Promise<void> => {
  await getHttpClient(session).put(toMarkPath(answerId));
};

export const unmarkBestAnswer = async (session: Session, { answerId }: { answerId: string }): Promise<void> => {
  await getHttpClient(session).delete(toMarkPath(answerId), orGone);
};
