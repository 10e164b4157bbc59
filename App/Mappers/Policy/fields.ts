import { type Flag, toFlag } from '../answerFields';
import type { TermsAndConditionsResponse } from '../TermsAndConditions/records';
import type { PolicyField, PolicyProfile, PolicyProfileChange, PolicyRequest, PolicyResponse } from './records';

// From the policy and the terms to the boxes that a learner ticks, and from those to requests.

const toPolicyId = (policyId: string) => `policy_${policyId}`;
const toSubPolicyId = (subPolicyId: string) => `subpolicy_${subPolicyId}`;

const isTicked = (fields: readonly PolicyField[], id: string) =>
  fields.some((field) => field.id === id && field.answer);

const getAnswer = (part: object) => 'answer' in part && toFlag(part.answer);

/** The policy, then its parts. Only what the learner has accepted before starts ticked. */
export const toPolicyFields = ({ policyData, subPoliciesData }: PolicyResponse | PolicyProfile): PolicyField[] => [
  {
    id: toPolicyId(policyData.policyId),
    message: policyData.message,
    mandatory: true,
    isSubPolicy: false,
    answer: getAnswer(policyData),
  },
  ...subPoliciesData.map((subPolicy) => ({
    id: toSubPolicyId(subPolicy.subPolicyId),
    message: subPolicy.message,
    mandatory: subPolicy.mandatory,
    isSubPolicy: true,
    answer: getAnswer(subPolicy),
  })),
];

export const toTermsFields = ({ id, message }: TermsAndConditionsResponse): PolicyField[] => [
  { id: `tc_${id}`, message, mandatory: true, isSubPolicy: false, answer: false },
];

/** For a form whose mandatory boxes are all ticked. */
export const toPolicyRequest = (
  { policyData, subPoliciesData }: PolicyResponse,
  fields: readonly PolicyField[],
): PolicyRequest => ({
  policyId: policyData.policyId,
  answer: true,
  subPolicies: subPoliciesData.map(({ subPolicyId, mandatory }) => ({
    subPolicyId,
    answer: isTicked(fields, toSubPolicyId(subPolicyId)),
    mandatory,
  })),
});

export const toSetTrackPolicyProfileRequest = (
  { policyData, subPoliciesData }: PolicyProfile,
  fields: readonly PolicyField[],
): PolicyProfileChange => {
  const toAnswer = (id: string, recorded: Flag) =>
    isTicked(fields, id) === toFlag(recorded) ? recorded : isTicked(fields, id);
  return {
    trackId: policyData.trackId,
    payload: {
      id_policy_version: policyData.idPolicyVersion,
      track_answer: toAnswer(toPolicyId(policyData.policyId), policyData.answer),
      sub_policy: subPoliciesData.map(({ subPolicyId, answer }) => ({
        id: subPolicyId,
        answer: toAnswer(toSubPolicyId(subPolicyId), answer),
      })),
    },
  };
};
