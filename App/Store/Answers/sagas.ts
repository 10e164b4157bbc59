import { notBuiltYet } from '../core/notBuiltYet';
import { taskRow } from '../core/taskRow';
import * as Actions from './actions';

export const answersTaskRows = [
  taskRow({ on: Actions.GET_ANSWERS_REQUEST, run: notBuiltYet<typeof Actions.getAnswers>(Actions.getAnswersFailure) }),
  taskRow({
    on: Actions.REPLY_QUESTION_REQUEST,
    run: notBuiltYet<typeof Actions.replyQuestion>(Actions.replyQuestionFailure),
  }),
  taskRow({ on: Actions.LIKE_ANSWER_REQUEST, run: notBuiltYet<typeof Actions.likeAnswer>(Actions.likeAnswerFailure) }),
  taskRow({
    on: Actions.DISLIKE_ANSWER_REQUEST,
    run: notBuiltYet<typeof Actions.dislikeAnswer>(Actions.dislikeAnswerFailure),
  }),
  taskRow({
    on: Actions.MARK_BEST_ANSWER_FROM_ANSWER_SCREEN_REQUEST,
    run: notBuiltYet<typeof Actions.markBestAnswer>(Actions.markBestAnswerFailure),
  }),
  taskRow({
    on: Actions.UNMARK_BEST_ANSWER_FROM_ANSWERS_SCREEN_REQUEST,
    run: notBuiltYet<typeof Actions.unmarkBestAnswer>(Actions.unmarkBestAnswerFailure),
  }),
  taskRow({
    on: Actions.EDIT_ANSWER_REQUEST,
    run: notBuiltYet<typeof Actions.editAnswerRequest>(Actions.editAnswerFailure),
    cancelOn: Actions.EDIT_ANSWER_CANCEL,
  }),
  taskRow({
    on: Actions.DELETE_ANSWER_REQUEST,
    run: notBuiltYet<typeof Actions.deleteAnswerRequest>(Actions.deleteAnswerFailure),
    cancelOn: Actions.DELETE_ANSWER_CANCEL,
  }),
];
