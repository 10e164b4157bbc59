import type { Flag } from '../answerFields';

export interface SubPolicy {
  subPolicyId: string;
  message: string;
  mandatory: boolean;
}

/** A version of the platform's privacy policy. `header` and `body` are HTML. */
export interface PolicyResponse {
  policyData: { policyId: string; message: string; header: string; body: string };
  subPoliciesData: SubPolicy[];
}

/** One box to tick: for the policy, for one of its parts, or for the terms. */
export interface PolicyField {
  id: string;
  message: string;
  mandatory: boolean;
  isSubPolicy: boolean;
  answer: boolean;
}

/** The learner's answers. */
export interface PolicyRequest {
  policyId: string;
  answer: boolean;
  subPolicies: { subPolicyId: string; answer: boolean; mandatory: boolean }[];
}

/** Whether the platform has recorded an acceptance of the policy or the terms, and what it objects. */
export interface AcceptanceResult {
  success: boolean;
  messages: string[];
}

/** What the learner has accepted. Answers keep the platform's form, in which they go back unless they are changed. */
export interface PolicyProfile {
  policyData: PolicyResponse['policyData'] & { trackId: string; idPolicyVersion: string; answer: Flag };
  subPoliciesData: (SubPolicy & { answer: Flag })[];
}

export interface PolicyProfileChange {
  trackId: string;
  payload: { id_policy_version: string; track_answer: Flag; sub_policy: { id: string; answer: Flag }[] };
}

export interface TrackChangeResult {
  success: boolean;
  /** The change ends the learner's access. */
  logout: boolean;
}
