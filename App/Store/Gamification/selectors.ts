import type { RootState } from '../rootReducer';

export const GamificationReducerSelectors = {
  getEntry: (state: RootState, uidWidget: string) => state.gamificationReducer[uidWidget],
};
