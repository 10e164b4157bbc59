import type { TextsByLanguage } from '../Policy/answer';

interface RawTerms {
  tc_id?: number | string | null;
  tc_acceptance_message?: TextsByLanguage | null;
  tc_body?: TextsByLanguage | null;
}

export interface RawTermsAndConditions {
  tc?: RawTerms | null;
}

/** The version that a learner has accepted. */
export interface RawTermsTrack {
  tc: RawTerms & { track_id?: number | string; id_tc_version?: number | string };
}
