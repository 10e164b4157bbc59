import { createReducer } from '@reduxjs/toolkit';

export type MyCalendarState = Readonly<Record<string, object>>;

const initialState: MyCalendarState = {};

export const myCalendarReducer = createReducer(initialState, () => {});
