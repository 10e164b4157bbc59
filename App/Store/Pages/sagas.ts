import { delay, put } from 'typed-redux-saga';

import { eventBus } from 'App/Navigation/EventBus';

import type { ActionOf } from '../action';
import { notBuiltYet } from '../notBuiltYet';
import { appTask } from '../platformTask';
import { taskRow } from '../taskRow';
import * as Actions from './actions';

/** The listeners have heard of it when the success is dispatched. */
export const emitDataToPageSagas = appTask<ActionOf<typeof Actions.emitDataToPage>>({
  *run({ payload: { uidPage, emitPayload } }) {
    eventBus.emit(uidPage, emitPayload);
    yield* put(Actions.emitDataToPageSuccess());
  },
  failure: Actions.emitDataToPageFailure,
});

export const getDemoDataSagas = appTask<ActionOf<typeof Actions.getDemoData>>({
  *run({ payload: { uidPage, uidWidget, refresh } }) {
    yield* delay(2000);
    yield* put(Actions.getDemoDataSuccess(uidPage, uidWidget, refresh));
  },
  failure: ({ payload }) => Actions.getDemoDataFailure(payload.uidPage, payload.refresh),
});

export const pagesTaskRows = [
  taskRow({ on: Actions.EMIT_DATA_TO_PAGE_REQUEST, run: emitDataToPageSagas }),
  taskRow({
    on: Actions.LOAD_SINGLE_PAGE_INFO_REQUEST,
    run: notBuiltYet<typeof Actions.loadSinglePageInfo>(Actions.loadSinglePageInfoFailure),
    mode: 'every',
  }),
  taskRow({ on: Actions.FETCH_DEMO_DATA_REQUEST, run: getDemoDataSagas, mode: 'every' }),
];
