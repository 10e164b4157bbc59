import { createReducer } from '@reduxjs/toolkit';

export type PagesState = Readonly<Record<string, object>>;

const initialState: PagesState = {};

export const pagesReducer = createReducer(initialState, () => {});
