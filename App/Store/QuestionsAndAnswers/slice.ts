import { GET_ANSWERS_SUCCESS, type getAnswersSuccess } from '../Answers/actions';
import type { ActionOf } from '../core/action';
import { featureReducer, type ActionsOf } from '../core/featureReducer';
import { widgetSlice, type WidgetEntries } from '../core/widgetSlice';
import * as Actions from './actions';

type Entries = WidgetEntries<Actions.QuestionsQuery, Actions.QuestionList>;

const setFollowed = (
  state: Entries,
  { uidWidget, questionId }: { uidWidget: string; questionId: string },
  followed: boolean,
) => {
  const question = state[uidWidget]?.data?.questions.find(({ id }) => id === questionId);
  if (question) question.followed = followed;
};

const otherCases = featureReducer<Entries, ActionsOf<typeof Actions> | ActionOf<typeof getAnswersSuccess>>({}, (on) => {
  // A list loads once, so that it keeps its place. What its questions have been answered meanwhile shows all the same.
  on(GET_ANSWERS_SUCCESS, (state, { payload: { questionId, answers } }) => {
    for (const { data } of Object.values(state))
      for (const question of data?.questions ?? [])
        if (question.id === questionId) question.totalSubItems = answers.length;
  });

  // Following and deleting show at once, and are taken back when they fail.
  on(
    [Actions.FOLLOW_QUESTION_FROM_WIDGET_REQUEST, Actions.UNFOLLOW_QUESTION_FROM_WIDGET_FAILURE],
    (state, { payload }) => setFollowed(state, payload, true),
  );
  on(
    [Actions.UNFOLLOW_QUESTION_FROM_WIDGET_REQUEST, Actions.FOLLOW_QUESTION_FROM_WIDGET_FAILURE],
    (state, { payload }) => setFollowed(state, payload, false),
  );
  on(Actions.DELETE_QUESTION_FROM_WIDGET_REQUEST, (state, { payload }) => {
    state[payload.uidWidget]?.data?.leavingIds.push(payload.questionId);
  });
  on(
    [Actions.DELETE_QUESTION_FROM_WIDGET_SUCCESS, Actions.DELETE_QUESTION_FROM_WIDGET_FAILURE],
    (state, { type, payload: { uidWidget, questionId } }) => {
      const list = state[uidWidget]?.data;
      if (!list) return;
      list.leavingIds = list.leavingIds.filter((id) => id !== questionId);
      const place = list.questions.findIndex(({ id }) => id === questionId);
      if (type === Actions.DELETE_QUESTION_FROM_WIDGET_FAILURE || place < 0) return;
      list.questions.splice(place, 1);
      list.totalNumber -= 1;
    },
  );
});

export const questionsAndAnswersReducer = widgetSlice(Actions.questionsActions, {
  // A question that was asked meanwhile pushes a known one onto the next page.
  join: (held, page) => ({
    ...page,
    questions: [
      ...held.questions,
      ...page.questions.filter(({ id }) => !held.questions.some((known) => known.id === id)),
    ],
    leavingIds: held.leavingIds,
  }),
  otherCases,
});
