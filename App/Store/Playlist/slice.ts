import { createReducer } from '@reduxjs/toolkit';

export type PlaylistState = Readonly<Record<string, object>>;

const initialState: PlaylistState = {};

export const playlistReducer = createReducer(initialState, () => {});
