import { requireRecord, toText, toWords } from '../answerFields';
import { inLanguage } from '../Policy/mappers';
import type { RawTermsAndConditions, RawTermsTrack } from './answer';
import type {
  CheckTermsAndConditionsResponse,
  TermsAndConditionsProfile,
  TermsAndConditionsProfileChange,
  TermsAndConditionsRequest,
  TermsAndConditionsResponse,
} from './records';

export const toTermsAndConditionsResponse = (
  raw: RawTermsAndConditions,
  language: string,
): TermsAndConditionsResponse => {
  const tc = requireRecord(raw.tc, 'data.tc');
  const choose = inLanguage(language);
  return { id: toText(tc.tc_id), message: toWords(choose(tc.tc_acceptance_message)), body: choose(tc.tc_body) };
};

/** Whether the learner of this session has terms to accept, and which. */
export const toCheckTermsAndConditionsResponse = (
  session: { need_terms_and_conditions_accept?: RawTermsAndConditions | boolean | null },
  language: string,
): CheckTermsAndConditionsResponse => {
  const terms = session.need_terms_and_conditions_accept;
  if (typeof terms !== 'object' || !terms?.tc) return { needUpdate: false };
  return { needUpdate: true, termsAndConditionsResponse: toTermsAndConditionsResponse(terms, language) };
};

export const toTermsAndConditionsRequest = (id: string): TermsAndConditionsRequest => ({ id, answer: true });

export const toTrackTermsAndConditionsProfileResponse = (
  raw: RawTermsTrack,
  language: string,
): TermsAndConditionsProfile => {
  const { id, message, body } = toTermsAndConditionsResponse(raw, language);
  return { tc_id: id, message, body, track_id: toText(raw.tc.track_id), id_tc_version: toText(raw.tc.id_tc_version) };
};

export const toSetTrackTermsAndConditionsProfileRequest = (
  profile: TermsAndConditionsProfile,
  answer: boolean,
): TermsAndConditionsProfileChange => ({
  trackId: profile.track_id,
  payload: { id_tc_version: profile.id_tc_version, track_answer: answer },
});
