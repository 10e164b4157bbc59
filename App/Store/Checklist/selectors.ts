import type { RootState } from '../rootReducer';

export const ChecklistReducerSelectors = {
  getNewestSaveId: (state: RootState, checklistId: string) => state.checklistReducer[checklistId]?.saveId,
  getSaveStatus: (state: RootState, checklistId: string) => state.checklistReducer[checklistId]?.status,
};
