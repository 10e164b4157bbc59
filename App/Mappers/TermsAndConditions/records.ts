/** The latest version of the platform's terms. */
export interface TermsAndConditionsResponse {
  id: string;
  message: string;
  body: string;
}

export interface CheckTermsAndConditionsResponse {
  needUpdate: boolean;
  termsAndConditionsResponse?: TermsAndConditionsResponse;
}

export interface TermsAndConditionsRequest {
  id: string;
  answer: boolean;
}

/** What the learner has accepted, as the platform keeps it. */
export interface TermsAndConditionsProfile {
  tc_id: string;
  message: string;
  body: string;
  track_id: string;
  id_tc_version: string;
}

export interface TermsAndConditionsProfileChange {
  trackId: string;
  payload: { id_tc_version: string; track_answer: boolean };
}
