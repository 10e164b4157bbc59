import { createReducer } from '@reduxjs/toolkit';

export interface ContributeState {
  sendingRequest: boolean;
}

const initialState: ContributeState = { sendingRequest: false };

export const contributeReducer = createReducer(initialState, () => {});
