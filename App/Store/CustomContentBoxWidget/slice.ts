import { createReducer } from '@reduxjs/toolkit';

export type CustomContentBoxWidgetState = Readonly<Record<string, object>>;

const initialState: CustomContentBoxWidgetState = {};

export const customContentBoxWidgetReducer = createReducer(initialState, () => {});
