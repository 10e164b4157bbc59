import { createReducer } from '@reduxjs/toolkit';

export type CatalogsState = Readonly<Record<string, object>>;

const initialState: CatalogsState = {};

export const catalogsReducer = createReducer(initialState, () => {});
