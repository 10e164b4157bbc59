import type { CommentItem } from 'App/Mappers/Comments/records';

import { CLEAN_UP_REDUCERS } from '../AppConfig/actions';
import { featureReducer, type ActionsOf } from '../core/featureReducer';
import { dropWidgetEntry, endWidgetRequest } from '../core/widgetEntries';
import * as Actions from './actions';

export interface QuestionsAndAnswersEntry {
  allQuestions: CommentItem[];
  /** The platform's total for the chosen filters. */
  totalNumberOfAllQuestions: number;
  sendingRequest: boolean;
  /** The last page loaded. */
  currentPage: number;
  filters: Actions.QuestionsFilter;
}

/** By `uidWidget`. */
export type QuestionsAndAnswersState = Record<string, QuestionsAndAnswersEntry>;

const newEntry = (filters: Actions.QuestionsFilter): QuestionsAndAnswersEntry => ({
  allQuestions: [],
  totalNumberOfAllQuestions: 0,
  sendingRequest: true,
  currentPage: 1,
  filters,
});

const setFollowed = (
  state: QuestionsAndAnswersState,
  { uidWidget, questionId }: { uidWidget: string; questionId: string },
  followed: boolean,
) => {
  for (const question of state[uidWidget]?.allQuestions ?? [])
    if (question.id === questionId) question.followed = followed;
};

export const questionsAndAnswersReducer = featureReducer<QuestionsAndAnswersState, ActionsOf<typeof Actions>>(
  {},
  (on) => {
    on(Actions.GET_QUESTIONS_FROM_WIDGET_REQUEST, (state, { payload }) => {
      state[payload.uidWidget] = { ...(state[payload.uidWidget] ?? newEntry({})), sendingRequest: true };
    });
    on(Actions.GET_QUESTIONS_FROM_WIDGET_SUCCESS, (state, { payload }) => {
      const entry = state[payload.uidWidget];
      if (!entry) return;
      entry.allQuestions =
        payload.refresh || payload.reset ? payload.questions : [...entry.allQuestions, ...payload.questions];
      entry.totalNumberOfAllQuestions = payload.totalNumber;
      entry.sendingRequest = false;
      entry.currentPage = payload.currentPage;
    });
    on(Actions.GET_QUESTIONS_FROM_WIDGET_FAILURE, endWidgetRequest);
    on(Actions.GET_QUESTIONS_FROM_WIDGET_CANCEL, dropWidgetEntry);
    on(Actions.SET_FILTER_FROM_WIDGET_REQUEST, (state, { payload: { uidWidget, filter } }) => {
      state[uidWidget] = { ...(state[uidWidget] ?? newEntry(filter)), filters: filter };
    });

    // Followed, left and removed at once; a refused deletion is not undone.
    on(
      [Actions.FOLLOW_QUESTION_FROM_WIDGET_REQUEST, Actions.UNFOLLOW_QUESTION_FROM_WIDGET_FAILURE],
      (state, { payload }) => setFollowed(state, payload, true),
    );
    on(
      [Actions.UNFOLLOW_QUESTION_FROM_WIDGET_REQUEST, Actions.FOLLOW_QUESTION_FROM_WIDGET_FAILURE],
      (state, { payload }) => setFollowed(state, payload, false),
    );
    on(Actions.DELETE_QUESTION_FROM_WIDGET_REQUEST, (state, { payload }) => {
      const entry = state[payload.uidWidget];
      if (!entry) return;
      entry.allQuestions = entry.allQuestions.filter(({ id }) => id !== payload.questionId);
      entry.totalNumberOfAllQuestions -= 1;
    });

    on(CLEAN_UP_REDUCERS, () => ({}));
  },
);
