export interface SubPolicy {
  subPolicyId: string;
  message: string;
  mandatory: boolean;
}

/** The latest version of the platform's privacy policy. */
export interface PolicyResponse {
  policyData: { policyId: string; message: string; header: string; body: string; subPoliciesEnabled?: boolean };
  subPoliciesData: SubPolicy[];
}

export interface CheckPolicyResponse {
  needUpdate: boolean;
  policyResponse?: PolicyResponse;
}

/** The learner's answers. */
export interface PolicyRequest {
  policyId: string;
  answer: boolean;
  subPolicies: { subPolicyId: string; answer: boolean; mandatory: boolean }[];
}

export interface TrackPolicyResponse {
  success: unknown;
  messages: string[];
}

/** What the learner has accepted, as the platform keeps it. */
export interface PolicyProfile {
  policyData: {
    trackId: string;
    answer: number;
    policyId: string;
    idPolicyVersion: string;
    message: string;
    header: string;
    body: string;
  };
  subPoliciesData: { subPolicyId: string; answer: unknown; mandatory: unknown; message: string }[];
}

export interface PolicyProfileChange {
  trackId: string;
  payload: { id_policy_version: string; track_answer: unknown; sub_policy: { id: string; answer: unknown }[] };
}

/** `logout` tells whether the change ends the learner's access. */
export interface PolicyProfileChangeResponse {
  success: unknown;
  logout: boolean;
}
