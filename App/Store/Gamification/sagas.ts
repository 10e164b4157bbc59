import { all, call } from 'typed-redux-saga';

import * as GamificationApi from 'App/Api/GamificationApi';

import { requireOnlineMode } from '../core/sessionHelpers';
import { widgetTask } from '../core/widgetTask';
import { gamificationActions } from './actions';

export const gamificationTaskRows = [
  widgetTask(gamificationActions, function* getGamificationData(_question, session) {
    yield* requireOnlineMode();
    const { summary, data } = yield* all({
      summary: call(GamificationApi.getGamificationSummary, session),
      data: call(GamificationApi.getGamificationData, session),
    });
    return { ...data, summary };
  }),
];
