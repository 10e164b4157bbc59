import { call } from 'typed-redux-saga';

import * as CommentItemApi from 'App/Api/CommentItemApi';
import type { Session } from 'App/Api/HttpClient';

import type { ActionOf } from '../core/action';
import { platformTask } from '../core/platformTask';
import { taskRow } from '../core/taskRow';
import * as Actions from './actions';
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

export const commentsTaskRows = [
  taskRow({
    on: [Actions.LIKE_COMMENT_REQUEST, Actions.DISLIKE_COMMENT_REQUEST],
    run: platformTask<ActionOf<typeof Actions.likeComment | typeof Actions.dislikeComment>>({
      *run({ type, payload }, session) {
        const isLike = type === Actions.LIKE_COMMENT_REQUEST;
        yield* call(isLike ? CommentItemApi.likeComment : CommentItemApi.dislikeComment, session, payload);
      },
      failure: Actions.reactionFailure,
      skipNetworkError: true,
    }),
    mode: 'every',
  }),
];
