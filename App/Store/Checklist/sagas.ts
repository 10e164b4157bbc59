import { call, put, select, type SagaGenerator } from 'typed-redux-saga';

import * as ChecklistApi from 'App/Api/ChecklistApi';

import type { ActionOf } from '../core/action';
import { platformTask } from '../core/platformTask';
import { taskRow } from '../core/taskRow';
import * as Actions from './actions';
import { ChecklistReducerSelectors } from './selectors';

type Fetch = ActionOf<typeof Actions.getSingleChecklist>;
type Save = ActionOf<typeof Actions.saveSingleChecklist>;

/** By checklist: settles when its last request so far is over. */
const lastInLine = new Map<string, Promise<unknown>>();

/** The fetches and saves of one checklist go out one at a time, so that older answers never overwrite newer ones. */
function* inTurn(checklistId: string, run: () => SagaGenerator<void>): SagaGenerator<void> {
  const before = lastInLine.get(checklistId);
  let end!: () => void;
  const own = Promise.all([before, new Promise<void>((resolve) => (end = resolve))]);
  lastInLine.set(checklistId, own);
  void own.then(() => lastInLine.get(checklistId) === own && lastInLine.delete(checklistId));
  try {
    yield* call(() => Promise.resolve(before));
    yield* call(run);
  } finally {
    end();
  }
}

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
