import { featureReducer, type ActionsOf } from '../core/featureReducer';
import * as Actions from './actions';

/** "saving" and "saved" are a draft's. "sent" lasts until the checklist has been fetched again. */
export type SaveStatus = 'saving' | 'saved' | 'sending' | 'sent' | 'failed';

/** The newest save of each checklist, by the checklist's id. The answers themselves are with the screen. */
type ChecklistState = Record<string, { saveId: string; status: SaveStatus }>;

const forget = (state: ChecklistState, checklistId: string, ...statuses: SaveStatus[]) => {
  if (statuses.some((status) => status === state[checklistId]?.status)) delete state[checklistId];
};

export const checklistReducer = featureReducer<ChecklistState, ActionsOf<typeof Actions>>({}, (on) => {
  on(Actions.OPEN_CHECKLIST, (state, { payload }) => forget(state, payload.checklistId, 'saved', 'failed'));
  on(Actions.FETCH_SINGLE_CHECKLIST_SUCCESS, (state, { payload }) =>
    forget(state, payload.checklistId, 'saved', 'sent'),
  );

  on(Actions.SAVE_SINGLE_CHECKLIST_REQUEST, (state, { payload: { checklistId, saveId, isADraft } }) => {
    const status = state[checklistId]?.status;
    // A draft would take the send back.
    if (status === 'sending' || status === 'sent') return;
    state[checklistId] = { saveId, status: isADraft ? 'saving' : 'sending' };
  });
  on([Actions.SAVE_SINGLE_CHECKLIST_SUCCESS, Actions.SAVE_SINGLE_CHECKLIST_FAILURE], (state, { type, payload }) => {
    const save = state[payload.checklistId];
    if (save?.saveId !== payload.saveId) return;
    if (type === Actions.SAVE_SINGLE_CHECKLIST_FAILURE) save.status = 'failed';
    else save.status = save.status === 'sending' ? 'sent' : 'saved';
  });
});
