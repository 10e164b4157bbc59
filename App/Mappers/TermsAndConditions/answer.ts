import type { Id } from '../answerFields';
import type { TextsByLanguage } from '../Policy/answer';

interface RawTerms {
  tc_id?: Id | null;
  tc_acceptance_message?: TextsByLanguage | null;
  tc_body?: TextsByLanguage | null;
}

export interface RawTermsAndConditions {
  tc?: RawTerms | null;
}

/** The version that a learner has accepted. */
export interface RawTermsTrack {
  tc: RawTerms & { track_id?: Id | null; id_tc_version?: Id | null };
}
