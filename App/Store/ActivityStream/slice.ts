import { getActivityKey } from 'App/Mappers/ActivityStream/records';

import { GET_ANSWERS_SUCCESS, type getAnswersSuccess } from '../Answers/actions';
import type { ActionOf } from '../core/action';
import { featureReducer, type ActionsOf } from '../core/featureReducer';
import { widgetSlice, type WidgetEntries } from '../core/widgetSlice';
import type * as QuestionActions from '../QuestionsAndAnswers/actions';
import * as Questions from '../QuestionsAndAnswers/actionTypes';
import * as Actions from './actions';

type Entries = WidgetEntries<Actions.ActivityQuery, Actions.ActivityFeed>;
type OtherAction = ActionsOf<typeof Actions> | ActionsOf<typeof QuestionActions> | ActionOf<typeof getAnswersSuccess>;

const setFollowed = (
  state: Entries,
  { uidWidget, questionId }: { uidWidget: string; questionId: string },
  followed: boolean,
) => {
  for (const item of state[uidWidget]?.data?.items ?? []) {
    if (item.flowType === 'question' && item.id === questionId) item.followed = followed;
  }
};

const otherCases = featureReducer<Entries, OtherAction>({}, (on) => {
  on(Actions.UPDATE_ACTIVITY_STREAM_ASSET_PLAYERS_INFO, (state, { payload }) => {
    const feed = state[payload.uidWidget]?.data;
    if (feed) Object.assign(feed.players, payload.players);
  });

  on(GET_ANSWERS_SUCCESS, (state, { payload: { questionId, answers } }) => {
    for (const { data } of Object.values(state))
      for (const item of data?.items ?? [])
        if (item.flowType === 'question' && item.id === questionId) item.totalSubItems = answers.length;
  });

  // Following and deleting show at once, and are taken back when they fail.
  on(
    [Questions.FOLLOW_QUESTION_FROM_WIDGET_REQUEST, Questions.UNFOLLOW_QUESTION_FROM_WIDGET_FAILURE],
    (state, { payload }) => setFollowed(state, payload, true),
  );
  on(
    [Questions.UNFOLLOW_QUESTION_FROM_WIDGET_REQUEST, Questions.FOLLOW_QUESTION_FROM_WIDGET_FAILURE],
    (state, { payload }) => setFollowed(state, payload, false),
  );
  on(Questions.DELETE_QUESTION_FROM_WIDGET_REQUEST, (state, { payload }) => {
    state[payload.uidWidget]?.data?.leavingIds.push(payload.questionId);
  });
  on(
    [Questions.DELETE_QUESTION_FROM_WIDGET_SUCCESS, Questions.DELETE_QUESTION_FROM_WIDGET_FAILURE],
    (state, { type, payload: { uidWidget, questionId } }) => {
      const feed = state[uidWidget]?.data;
      if (!feed) return;
      feed.leavingIds = feed.leavingIds.filter((id) => id !== questionId);
      if (type === Questions.DELETE_QUESTION_FROM_WIDGET_SUCCESS)
        feed.items = feed.items.filter(({ flowType, id }) => flowType !== 'question' || id !== questionId);
    },
  );
});

export const activityStreamReducer = widgetSlice(Actions.activityStreamActions, {
  // What is listed stays where it is; a later copy of it is dropped.
  join: (held, page) => {
    const known = new Set(held.items.map(getActivityKey));
    return { ...page, items: [...held.items, ...page.items.filter((item) => !known.has(getActivityKey(item)))] };
  },
  otherCases,
});
