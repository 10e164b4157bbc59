import * as CommentItemApi from 'App/Api/CommentItemApi';
import type { Session } from 'App/Api/HttpClient';

import type { Addition, ThreadChange } from './changes';

type Mark = Extract<ThreadChange, { kind: 'mark' }>;

/** The platform refuses a second mark, so the old one goes first. It comes back when the new one fails. */
const markBestAnswer = async (session: Session, { answerId, isTheBest, replacedId }: Mark) => {
  if (!isTheBest) return CommentItemApi.unmarkBestAnswer(session, { answerId });
  if (!replacedId) return CommentItemApi.markBestAnswer(session, { answerId });
  await CommentItemApi.unmarkBestAnswer(session, { answerId: replacedId });
  try {
    await CommentItemApi.markBestAnswer(session, { answerId });
  } catch (error) {
    await CommentItemApi.markBestAnswer(session, { answerId: replacedId }).catch(() => undefined);
    throw error;
  }
};

/** Only a new thread needs to know what its discussion belongs to. */
export const sendChange = (session: Session, change: Exclude<ThreadChange, Addition>): Promise<void> => {
  switch (change.kind) {
    case 'reply':
      return CommentItemApi.replyCommentItem(session, { ...change.item, ...change.target });
    case 'edit':
      return CommentItemApi.editCommentItem(session, { ...change.target, ...change.written });
    case 'delete':
      return CommentItemApi.deleteCommentItem(session, change.target);
    case 'mark':
      return markBestAnswer(session, change);
  }
};
