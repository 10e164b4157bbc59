import type { GamificationData, GamificationSummary } from 'App/Mappers/Gamification/records';

import { featureReducer, type ActionsOf } from '../core/featureReducer';
import { dropWidgetEntry } from '../core/widgetEntries';
import * as Actions from './actions';

export interface GamificationEntry extends GamificationData {
  /** The summary and the data are asked for side by side. */
  sendingRequestCounter: number;
  summary?: GamificationSummary | undefined;
}

/** By `uidWidget`. */
export type GamificationState = Record<string, GamificationEntry>;

const emptyEntry: GamificationEntry = { sendingRequestCounter: 0, leaderboards: [], badges: [], contests: [] };

/** Adds `requests` to those under way and sets the given fields. Only a request makes an entry: a late answer finds the widget gone. */
const update = (
  state: GamificationState,
  uidWidget: string,
  requests: 1 | -1,
  changes: Partial<GamificationEntry> = {},
) => {
  const entry = state[uidWidget] ?? (requests > 0 ? emptyEntry : undefined);
  if (entry) state[uidWidget] = { ...entry, ...changes, sendingRequestCounter: entry.sendingRequestCounter + requests };
};

export const gamificationReducer = featureReducer<GamificationState, ActionsOf<typeof Actions>>({}, (on) => {
  on([Actions.GET_GAMIFICATION_SUMMARY_REQUEST, Actions.GET_GAMIFICATION_DATA_REQUEST], (state, { payload }) =>
    update(state, payload.uidWidget, 1),
  );
  on(Actions.GET_GAMIFICATION_SUMMARY_SUCCESS, (state, { payload }) =>
    update(state, payload.uidWidget, -1, { summary: payload.summary }),
  );
  on(Actions.GET_GAMIFICATION_SUMMARY_FAILURE, (state, { payload }) =>
    update(state, payload.uidWidget, -1, { summary: undefined }),
  );
  on(Actions.GET_GAMIFICATION_DATA_SUCCESS, (state, { payload: { uidWidget, data } }) => {
    const { leaderboards, badges, contests } = data;
    update(state, uidWidget, -1, { leaderboards, badges, contests });
  });
  on(Actions.GET_GAMIFICATION_DATA_FAILURE, (state, { payload }) =>
    update(state, payload.uidWidget, -1, { leaderboards: [], badges: [], contests: [] }),
  );
  on(Actions.GET_ALL_GAMIFICATION_DATA_CANCEL, dropWidgetEntry);
});
