import { createReducer } from '@reduxjs/toolkit';

export type MyCoursesAndLPState = Readonly<Record<string, object>>;

const initialState: MyCoursesAndLPState = {};

export const myCoursesAndLPReducer = createReducer(initialState, () => {});
