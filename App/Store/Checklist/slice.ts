import { createReducer } from '@reduxjs/toolkit';

export interface ChecklistState {
  sendingRequest: boolean;
}

const initialState: ChecklistState = { sendingRequest: false };

export const checklistReducer = createReducer(initialState, () => {});
