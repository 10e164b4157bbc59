import { featureReducer, type ActionsOf } from '../core/featureReducer';
import * as Actions from './actions';

export interface ChecklistState {
  sendingRequest: boolean;
  /** A draft is being saved. */
  isSavingChecklist: boolean;
  isErrorDuringSaveChecklist: boolean;
  /** The final answers are being sent. */
  isSendingChecklist: boolean;
  isErrorDuringSendChecklist: boolean;
  currentChecklist?: Actions.ChecklistDetail;
  /** Something was saved since the checklist was fetched. */
  isAutomaticallySaved: boolean;
}

const atRest = {
  isSavingChecklist: false,
  isSendingChecklist: false,
  isErrorDuringSaveChecklist: false,
  isErrorDuringSendChecklist: false,
};
const initialState: ChecklistState = { sendingRequest: false, isAutomaticallySaved: false, ...atRest };

export const checklistReducer = featureReducer<ChecklistState, ActionsOf<typeof Actions>>(initialState, (on) => {
  on(Actions.FETCH_SINGLE_CHECKLIST_REQUEST, (state) => {
    state.sendingRequest = true;
    state.isAutomaticallySaved = false;
  });
  on(Actions.FETCH_SINGLE_CHECKLIST_SUCCESS, (state, { payload }) => {
    state.currentChecklist = payload.checklist;
    state.sendingRequest = false;
  });
  on(Actions.FETCH_SINGLE_CHECKLIST_FAILURE, (state) => {
    state.sendingRequest = false;
  });
  on(Actions.FETCH_SINGLE_CHECKLIST_CANCEL, () => initialState);

  on(Actions.SAVE_SINGLE_CHECKLIST_REQUEST, (state, { payload: { isADraft } }) => ({
    ...state,
    ...atRest,
    isSavingChecklist: isADraft,
    isSendingChecklist: !isADraft,
    isAutomaticallySaved: true,
  }));
  on(Actions.SAVE_SINGLE_CHECKLIST_SUCCESS, (state) => ({ ...state, ...atRest }));
  on(Actions.SAVE_SINGLE_CHECKLIST_FAILURE, (state, { payload: { isADraft } }) => ({
    ...state,
    ...atRest,
    isErrorDuringSaveChecklist: isADraft,
    isErrorDuringSendChecklist: !isADraft,
  }));
});
