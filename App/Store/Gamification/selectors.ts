import { createSelector } from '@reduxjs/toolkit';

import type { Badge, Contest, Leaderboard } from 'App/Mappers/Gamification/records';

import { none } from '../core/none';
import type { RootState } from '../rootReducer';

const getEntry = (state: RootState, uidWidget: string) => state.gamificationReducer[uidWidget];
const getLeaderboards = (state: RootState, uidWidget: string): readonly Leaderboard[] =>
  getEntry(state, uidWidget)?.leaderboards ?? none;

export const GamificationReducerSelectors = {
  getSummary: (state: RootState, uidWidget: string) => getEntry(state, uidWidget)?.summary,
  getLeaderboards,
  getVisibleLeaderboards: createSelector([getLeaderboards], (leaderboards) =>
    leaderboards.filter(({ isVisible }) => isVisible),
  ),
  getBadges: (state: RootState, uidWidget: string): readonly Badge[] => getEntry(state, uidWidget)?.badges ?? none,
  getContests: (state: RootState, uidWidget: string): readonly Contest[] =>
    getEntry(state, uidWidget)?.contests ?? none,
  isLoading: (state: RootState, uidWidget: string) => (getEntry(state, uidWidget)?.sendingRequestCounter ?? 0) > 0,
};
