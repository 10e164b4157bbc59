import { call } from 'typed-redux-saga';

import * as AssetApi from 'App/Api/AssetApi';

import type { ActionOf } from '../core/action';
import { platformTask } from '../core/platformTask';
import type * as Actions from './actions';

export const markKestruneContentNotInterestingSagas = platformTask<
  ActionOf<typeof Actions.markKestruneContentNotInteresting>
>({
  *run({ payload }, session) {
    return yield* call(AssetApi.markKestruneContentNotInteresting, session, payload);
  },
});

export const undoMarkKestruneContentNotInterestingSagas = platformTask<
  ActionOf<typeof Actions.undoMarkKestruneContentNotInteresting>
>({
  *run({ payload: { kestruneContentDeletedId: exclusionId } }, session) {
    return yield* call(AssetApi.undoMarkKestruneContentNotInteresting, session, { exclusionId });
  },
});
