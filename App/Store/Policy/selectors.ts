import { createSelector } from '@reduxjs/toolkit';

import type { PolicyResponse } from 'App/Mappers/Policy/records';

import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import type { RootState } from '../rootReducer';

/** A check box of the registration form; the form keeps the learner's ticks in these records. */
export interface PolicyField {
  id: string;
  message: string;
  mandatory: boolean;
  body?: string;
  isSubPolicy: boolean;
  subPoliciesEnabled?: boolean | undefined;
  accessibilityLabel: string;
  valid: boolean;
  answer: boolean;
}

const toPolicyFields = ({ policyData, subPoliciesData }: PolicyResponse): Record<string, PolicyField> => {
  const { policyId, message, body, subPoliciesEnabled } = policyData;
  const id = `policy_${policyId}`;
  const policy: PolicyField = {
    id,
    message,
    mandatory: true,
    body,
    isSubPolicy: false,
    subPoliciesEnabled,
    accessibilityLabel: id,
    valid: false,
    answer: false,
  };
  const subPolicies = (subPoliciesData ?? []).map((subPolicy): PolicyField => {
    const subId = `subpolicy_${subPolicy.subPolicyId}`;
    return {
      id: subId,
      message: subPolicy.message,
      mandatory: subPolicy.mandatory,
      isSubPolicy: true,
      accessibilityLabel: subId,
      valid: !subPolicy.mandatory,
      answer: false,
    };
  });
  return Object.fromEntries([policy, ...subPolicies].map((field) => [field.id, field]));
};

const getSlice = (state: RootState) => state.policyReducer;
const getPolicy = (state: RootState) => getSlice(state).policy;
const isSendingRequest = (state: RootState) => getSlice(state).sendingRequest;

export const PolicyReducerSelectors = {
  getSlice,
  getPolicy,
  getPolicyFields: createSelector([getPolicy], (policy): Record<string, PolicyField> =>
    policy ? toPolicyFields(policy) : {},
  ),
  getPolicyProfile: (state: RootState) => getSlice(state).policyProfile,
  isSendingRequest,
  isSendingRequestPostLogin: (state: RootState) =>
    isSendingRequest(state) || AppConfigReducerSelectors.getSendingRequest(state),
  getCheckPolicyResponse: (state: RootState) => getSlice(state).checkPolicyResponse,
  getMessages: (state: RootState) => getSlice(state).messages,
  getTrackPolicySuccess: (state: RootState) => getSlice(state).trackPolicySuccess,
};
