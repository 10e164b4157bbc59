import { createReducer } from '@reduxjs/toolkit';

export type CustomChannelsState = Readonly<Record<string, object>>;

const initialState: CustomChannelsState = {};

export const customChannelsReducer = createReducer(initialState, () => {});
