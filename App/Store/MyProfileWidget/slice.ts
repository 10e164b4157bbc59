import { createReducer } from '@reduxjs/toolkit';

export type MyProfileWidgetState = Readonly<Record<string, object>>;

const initialState: MyProfileWidgetState = {};

export const myProfileWidgetReducer = createReducer(initialState, () => {});
