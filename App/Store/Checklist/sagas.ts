import { call, put, select } from 'typed-redux-saga';

import * as ChecklistApi from 'App/Api/ChecklistApi';

import type { ActionOf } from '../core/action';
import { inTurn } from '../core/inTurn';
import { platformTask } from '../core/platformTask';
import { taskRow } from '../core/taskRow';
import * as Actions from './actions';
import { ChecklistReducerSelectors } from './selectors';

type Fetch = ActionOf<typeof Actions.getSingleChecklist>;
type Save = ActionOf<typeof Actions.saveSingleChecklist>;

// Fetches and saves go out one at a time, so that older answers never overwrite newer ones.

const getSingleChecklistSagas = (action: Fetch) =>
  inTurn(action.payload.checklistId, () =>
    platformTask<Fetch>({
      *run({ payload }, session) {
        const checklist = yield* call(ChecklistApi.getSingleChecklist, session, payload);
        yield* put(Actions.getSingleChecklistSuccess(payload));
        return checklist;
      },
    })(action),
  );

const saveSingleChecklistSagas = (action: Save) =>
  inTurn(action.payload.checklistId, function* () {
    const { checklistId, saveId, isQuiet } = action.payload;
    // Every save carries all answers, so of those that have waited only the newest goes out.
    if ((yield* select(ChecklistReducerSelectors.getNewestSaveId, checklistId)) !== saveId) return;
    yield* platformTask<Save>({
      *run({ payload }, session) {
        yield* call(ChecklistApi.saveSingleChecklist, session, payload);
        yield* put(Actions.saveSingleChecklistSuccess(payload));
      },
      failure: ({ payload }) => Actions.saveSingleChecklistFailure(payload),
      skipNetworkError: isQuiet,
    })(action);
  });

export const checklistTaskRows = [
  taskRow({
    on: Actions.FETCH_SINGLE_CHECKLIST_REQUEST,
    run: getSingleChecklistSagas,
    latestBy: ({ payload }) => payload.checklistId,
  }),
  taskRow({ on: Actions.SAVE_SINGLE_CHECKLIST_REQUEST, run: saveSingleChecklistSagas, mode: 'every' }),
];
