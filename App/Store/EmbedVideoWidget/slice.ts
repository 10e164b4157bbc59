import { createReducer } from '@reduxjs/toolkit';

export type EmbedVideoWidgetState = Readonly<Record<string, object>>;

const initialState: EmbedVideoWidgetState = {};

export const embedVideoWidgetReducer = createReducer(initialState, () => {});
