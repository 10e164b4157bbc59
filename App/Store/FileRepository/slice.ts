import { createReducer } from '@reduxjs/toolkit';

export interface FileRepositoryState {
  sendingRequest: boolean;
}

const initialState: FileRepositoryState = { sendingRequest: false };

export const fileRepositoryReducer = createReducer(initialState, () => {});
