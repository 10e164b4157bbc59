import { createReducer } from '@reduxjs/toolkit';

export interface AskTheExpertState {
  sendingRequest: boolean;
}

const initialState: AskTheExpertState = { sendingRequest: false };

export const askTheExpertReducer = createReducer(initialState, () => {});
