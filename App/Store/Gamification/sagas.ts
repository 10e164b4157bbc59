import { put, type SagaGenerator } from 'typed-redux-saga';

import type { ActionOf } from '../core/action';
import { notBuiltYet } from '../core/notBuiltYet';
import { taskRow } from '../core/taskRow';
import * as Actions from './actions';

function* getAllGamificationDataSaga({
  payload,
}: ActionOf<typeof Actions.getAllGamificationData>): SagaGenerator<void> {
  const { uidPage, uidWidget, refresh } = payload;
  yield* put(Actions.getGamificationSummary(uidPage, uidWidget, refresh));
  yield* put(Actions.getGamificationData(uidPage, uidWidget, refresh));
}

export const gamificationTaskRows = [
  taskRow({
    on: Actions.GET_GAMIFICATION_SUMMARY_REQUEST,
    run: notBuiltYet<typeof Actions.getGamificationSummary>(({ uidPage, uidWidget, refresh }) =>
      Actions.getGamificationSummaryFailure(uidPage, uidWidget, refresh),
    ),
    mode: 'every',
  }),
  taskRow({
    on: Actions.GET_GAMIFICATION_DATA_REQUEST,
    run: notBuiltYet<typeof Actions.getGamificationData>(({ uidPage, uidWidget, refresh }) =>
      Actions.getGamificationDataFailure(uidPage, uidWidget, refresh),
    ),
    mode: 'every',
  }),
  taskRow({
    on: Actions.GET_GAMIFICATION_BADGE_URL_REQUEST,
    run: notBuiltYet<typeof Actions.getGamificationBadgeUrl>(Actions.getGamificationBadgeUrlFailure),
    mode: 'every',
  }),
  taskRow({ on: Actions.GET_ALL_GAMIFICATION_DATA_REQUEST, run: getAllGamificationDataSaga, mode: 'every' }),
];
