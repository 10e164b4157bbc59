import { featureReducer, type ActionsOf } from '../core/featureReducer';
import { dropWidgetEntry, endWidgetRequest } from '../core/widgetEntries';
import {
  FOLLOW_QUESTION_FROM_WIDGET_FAILURE,
  UNFOLLOW_QUESTION_FROM_WIDGET_FAILURE,
  type followQuestionFromWidgetFailure,
  type unfollowQuestionFromWidgetFailure,
} from '../QuestionsAndAnswers/actions';
import * as Actions from './actions';

export interface ActivityStreamEntry {
  activityStream: Partial<Actions.ActivityPage>;
  sendingRequest: boolean;
}

/** By `uidWidget`. */
export type ActivityStreamState = Record<string, ActivityStreamEntry>;

type ActivityStreamAction =
  | ActionsOf<typeof Actions>
  | ReturnType<typeof followQuestionFromWidgetFailure | typeof unfollowQuestionFromWidgetFailure>;

const getKey = (item: Actions.ActivityItem) => {
  if (item.flowType === 'asset') return `asset ${item.assetId}`;
  return item.flowType === 'question' ? `question ${item.questionId}` : `enrollment ${item.enrollmentId}`;
};

/** A stored item stays where it is; a later copy of it is dropped. */
const withoutCopies = (items: Actions.ActivityItem[]) => {
  const byKey = new Map<string, Actions.ActivityItem>();
  for (const item of items) if (!byKey.has(getKey(item))) byKey.set(getKey(item), item);
  return [...byKey.values()];
};

const setFollowed = (
  state: ActivityStreamState,
  { uidWidget, questionId }: { uidWidget: string; questionId: string },
  followed: boolean,
) => {
  for (const item of state[uidWidget]?.activityStream.items ?? []) {
    if (item.flowType === 'question' && item.questionId === questionId) item.followed = followed;
  }
};

export const activityStreamReducer = featureReducer<ActivityStreamState, ActivityStreamAction>({}, (on) => {
  on(Actions.FETCH_ACTIVITY_STREAM_FROM_WIDGET_REQUEST, (state, { payload }) => {
    state[payload.uidWidget] = { ...(state[payload.uidWidget] ?? { activityStream: {} }), sendingRequest: true };
  });
  on(
    Actions.FETCH_ACTIVITY_STREAM_FROM_WIDGET_SUCCESS,
    (state, { payload: { uidWidget, activityStream, extraData } }) => {
      const items = withoutCopies([...(state[uidWidget]?.activityStream.items ?? []), ...activityStream.items]);
      state[uidWidget] = { activityStream: { items, extraData }, sendingRequest: false };
    },
  );
  on(Actions.FETCH_ACTIVITY_STREAM_FROM_WIDGET_FAILURE, endWidgetRequest);
  on(Actions.FETCH_ACTIVITY_STREAM_FROM_WIDGET_CANCEL, dropWidgetEntry);

  on(Actions.UPDATE_ACTIVITY_STREAM_ASSET_PLAYERS_INFO, (state, { payload: { uidWidget, playersInfo } }) => {
    const players = new Map(playersInfo.map((player) => [player.id, player]));
    for (const item of state[uidWidget]?.activityStream.items ?? []) {
      const player = item.flowType === 'asset' ? players.get(item.assetId) : undefined;
      if (item.flowType === 'asset' && player) item.player = player;
    }
  });

  // Followed, left and removed at once; a refused deletion is not undone.
  on(
    [Actions.FOLLOW_QUESTION_FROM_ACTIVITY_STREAM_WIDGET_REQUEST, UNFOLLOW_QUESTION_FROM_WIDGET_FAILURE],
    (state, { payload }) => setFollowed(state, payload, true),
  );
  on(
    [Actions.UNFOLLOW_QUESTION_FROM_ACTIVITY_STREAM_WIDGET_REQUEST, FOLLOW_QUESTION_FROM_WIDGET_FAILURE],
    (state, { payload }) => setFollowed(state, payload, false),
  );
  on(Actions.DELETE_QUESTION_FROM_ACTIVITY_STREAM_WIDGET_REQUEST, (state, { payload }) => {
    const stream = state[payload.uidWidget]?.activityStream;
    if (!stream?.items) return;
    stream.items = stream.items.filter(
      (item) => item.flowType !== 'question' || item.questionId !== payload.questionId,
    );
  });
});
