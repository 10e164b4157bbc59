import type { RootState } from '../rootReducer';

export const PolicyReducerSelectors = {
  getPolicy: (state: RootState) => state.policyReducer.policy,
};
