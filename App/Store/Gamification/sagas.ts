import { all, call } from 'typed-redux-saga';

import * as GamificationApi from 'App/Api/GamificationApi';

import type { ActionOf } from '../core/action';
import { platformTask } from '../core/platformTask';
import { requireOnlineMode } from '../core/sessionHelpers';
import { taskRow } from '../core/taskRow';
import { widgetTask } from '../core/widgetTask';
import * as Actions from './actions';

const getGamificationDataSaga = widgetTask(Actions.gamificationActions, function* (_question, session) {
  yield* requireOnlineMode();
  const { summary, data } = yield* all({
    summary: call(GamificationApi.getGamificationSummary, session),
    data: call(GamificationApi.getGamificationData, session),
  });
  return { ...data, summary };
});

const getGamificationBadgeUrlSaga = platformTask<ActionOf<typeof Actions.getGamificationBadgeUrl>>({
  *run({ payload }, session) {
    yield* requireOnlineMode();
    return { publicUrl: yield* call(GamificationApi.getGamificationBadgeUrl, session, payload) };
  },
  failure: Actions.getGamificationBadgeUrlFailure,
});

export const gamificationTaskRows = [
  getGamificationDataSaga,
  taskRow({ on: Actions.GET_GAMIFICATION_BADGE_URL_REQUEST, run: getGamificationBadgeUrlSaga, mode: 'every' }),
];
