import { createReducer } from '@reduxjs/toolkit';

export type MyChecklistsState = Readonly<Record<string, object>>;

const initialState: MyChecklistsState = {};

export const myChecklistsReducer = createReducer(initialState, () => {});
