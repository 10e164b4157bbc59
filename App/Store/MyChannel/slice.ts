import { createReducer } from '@reduxjs/toolkit';

export type MyChannelState = Readonly<Record<string, object>>;

const initialState: MyChannelState = {};

export const myChannelReducer = createReducer(initialState, () => {});
