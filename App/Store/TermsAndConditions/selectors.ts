import { createSelector } from '@reduxjs/toolkit';

import type { TermsAndConditionsResponse } from 'App/Mappers/TermsAndConditions/records';

import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import type { PolicyField } from '../Policy/selectors';
import type { RootState } from '../rootReducer';

const toTermsField = ({ id, message, body }: TermsAndConditionsResponse): PolicyField => ({
  id: `tc_${id}`,
  message,
  body,
  mandatory: true,
  isSubPolicy: false,
  subPoliciesEnabled: false,
  accessibilityLabel: `tc_${id}`,
  valid: false,
  answer: false,
});

const getSlice = (state: RootState) => state.termsAndConditionsReducer;
const getTermsAndConditions = (state: RootState) => getSlice(state).termsAndConditions;
const getSendingRequest = (state: RootState) => getSlice(state).sendingRequest;

export const TermsAndConditionsReducerSelectors = {
  getSlice,
  getTermsAndConditions,
  getTermsAndConditionsFields: createSelector([getTermsAndConditions], (terms): Record<string, PolicyField> => {
    const field = terms && toTermsField(terms);
    return field ? { [field.id]: field } : {};
  }),
  getTermsAndConditionsProfile: (state: RootState) => getSlice(state).termsAndConditionsProfile,
  getSendingRequest,
  isSendingRequestPostLogin: (state: RootState) =>
    getSendingRequest(state) || AppConfigReducerSelectors.getSendingRequest(state),
};
