import { createReducer } from '@reduxjs/toolkit';

export interface SearchState {
  sendingRequest: boolean;
}

const initialState: SearchState = { sendingRequest: false };

export const searchReducer = createReducer(initialState, () => {});
