import { createReducer } from '@reduxjs/toolkit';

export interface PolicyState {
  sendingRequest: boolean;
}

const initialState: PolicyState = { sendingRequest: false };

export const policyReducer = createReducer(initialState, () => {});
