import { createReducer } from '@reduxjs/toolkit';

export type QuestionsAndAnswersState = Readonly<Record<string, object>>;

const initialState: QuestionsAndAnswersState = {};

export const questionsAndAnswersReducer = createReducer(initialState, () => {});
