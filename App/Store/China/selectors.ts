import { CN } from 'App/Utils/Constants/platform';

import type { RootState } from '../rootReducer';

const getSlice = (state: RootState) => state.chinaReducer;

export const ChinaReducerSelectors = {
  getSlice,
  isUserInChina: (state: RootState) => getSlice(state).countryCode === CN,
  arePolicyTermsAccepted: (state: RootState) => getSlice(state).policyTermsAccepted,
};
