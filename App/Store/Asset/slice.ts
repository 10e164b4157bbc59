import { createReducer } from '@reduxjs/toolkit';

export type AssetState = Readonly<Record<string, object>>;

const initialState: AssetState = {};

export const assetReducer = createReducer(initialState, () => {});
