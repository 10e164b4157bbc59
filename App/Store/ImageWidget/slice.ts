import { createReducer } from '@reduxjs/toolkit';

export type ImageWidgetState = Readonly<Record<string, object>>;

const initialState: ImageWidgetState = {};

export const imageWidgetReducer = createReducer(initialState, () => {});
