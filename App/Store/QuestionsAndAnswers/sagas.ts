import { call, put, select } from 'typed-redux-saga';

import { deleteCommentItem } from 'App/Api/CommentItemApi';
import * as QuestionsApi from 'App/Api/QuestionsApi';
import { CommentItemType } from 'App/Mappers/Comments/records';

import type { ActionOf } from '../core/action';
import { platformTask } from '../core/platformTask';
import { taskRow } from '../core/taskRow';
import { widgetTask } from '../core/widgetTask';
import { SessionReducerSelectors } from '../Session/selectors';
import * as Actions from './actions';

const followQuestionFromWidgetSaga = platformTask<ActionOf<typeof Actions.followQuestionFromWidget>>({
  *run({ payload }, session) {
    yield* call(QuestionsApi.followQuestion, session, payload);
  },
  failure: ({ payload: { uidPage, uidWidget, questionId } }) =>
    Actions.followQuestionFromWidgetFailure(uidPage, uidWidget, questionId),
  skipNetworkError: true,
});

const unfollowQuestionFromWidgetSaga = platformTask<ActionOf<typeof Actions.unfollowQuestionFromWidget>>({
  *run({ payload }, session) {
    yield* call(QuestionsApi.unfollowQuestion, session, payload);
  },
  failure: ({ payload: { uidPage, uidWidget, questionId } }) =>
    Actions.unfollowQuestionFromWidgetFailure(uidPage, uidWidget, questionId),
  skipNetworkError: true,
});

const deleteQuestionFromWidgetSagas = platformTask<ActionOf<typeof Actions.deleteQuestionFromWidget>>({
  *run({ payload: { uidWidget, questionId } }, session) {
    yield* call(deleteCommentItem, session, { id: questionId, type: CommentItemType.QUESTION });
    yield* put(Actions.deleteQuestionFromWidgetSuccess(uidWidget, questionId));
  },
  failure: ({ payload }) => Actions.deleteQuestionFromWidgetFailure(payload.uidWidget, payload.questionId),
  skipNetworkError: true,
});

export const questionsAndAnswersTaskRows = [
  widgetTask(Actions.questionsActions, function* getAllQuestions({ query, reason, held }, session) {
    const mentionsEnabled = yield* select(SessionReducerSelectors.areMentionsEnabled);
    const hasSubanswers = yield* select(SessionReducerSelectors.areSubanswersEnabled);
    const fetchPage = hasSubanswers ? QuestionsApi.fetchAllQuestionsWithoutAnswer : QuestionsApi.fetchAllQuestions;
    const page = reason === 'more' && held ? held.currentPage + 1 : 1;
    const filter = { ...query.filter, channelId: query.channelId ?? query.filter.channelId };
    const list = yield* call(fetchPage, session, { page, filter, mentionsEnabled });
    return { ...list, currentPage: page, hasMore: page * QuestionsApi.PAGE_SIZE < list.totalNumber, leavingIds: [] };
  }),
  // The question cards of the activity stream ask for these too.
  taskRow({ on: Actions.FOLLOW_QUESTION_FROM_WIDGET_REQUEST, run: followQuestionFromWidgetSaga, mode: 'every' }),
  taskRow({ on: Actions.UNFOLLOW_QUESTION_FROM_WIDGET_REQUEST, run: unfollowQuestionFromWidgetSaga, mode: 'every' }),
  taskRow({ on: Actions.DELETE_QUESTION_FROM_WIDGET_REQUEST, run: deleteQuestionFromWidgetSagas, mode: 'every' }),
];
