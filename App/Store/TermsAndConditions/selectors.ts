import type { RootState } from '../rootReducer';

export const TermsAndConditionsReducerSelectors = {
  getTermsAndConditions: (state: RootState) => state.termsAndConditionsReducer.termsAndConditions,
};
