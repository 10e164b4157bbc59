import { createReducer } from '@reduxjs/toolkit';

export type FollowedChannelsState = Readonly<Record<string, object>>;

const initialState: FollowedChannelsState = {};

export const followedChannelsReducer = createReducer(initialState, () => {});
