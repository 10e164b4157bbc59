import { createReducer } from '@reduxjs/toolkit';

export interface DownloadState {
  sendingRequest: boolean;
}

const initialState: DownloadState = { sendingRequest: false };

export const downloadReducer = createReducer(initialState, () => {});
