import type { RootState } from '../rootReducer';

const getSlice = (state: RootState) => state.checklistReducer;

export const ChecklistReducerSelectors = {
  getChecklistSendingRequest: (state: RootState) => getSlice(state).sendingRequest,
  isSavingChecklist: (state: RootState) => getSlice(state).isSavingChecklist,
  isErrorDuringSave: (state: RootState) => getSlice(state).isErrorDuringSaveChecklist,
  isSendingChecklist: (state: RootState) => getSlice(state).isSendingChecklist,
  isErrorDuringSend: (state: RootState) => getSlice(state).isErrorDuringSendChecklist,
  isAutomaticallySaved: (state: RootState) => getSlice(state).isAutomaticallySaved,
};
