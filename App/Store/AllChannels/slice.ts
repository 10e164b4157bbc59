import { createReducer } from '@reduxjs/toolkit';

export type AllChannelsState = Readonly<Record<string, object>>;

const initialState: AllChannelsState = {};

export const allChannelsReducer = createReducer(initialState, () => {});
