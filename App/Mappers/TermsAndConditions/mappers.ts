import { i18n } from 'App/I18n/i18n';

import type { CheckTermsAndConditionsResponse, TermsAndConditionsResponse } from './records';

type TextsByLanguage = Record<string, string | null>;

export interface RawTermsAndConditions {
  tc?: {
    tc_id?: number | string | null;
    tc_acceptance_message?: TextsByLanguage | null;
    tc_body?: TextsByLanguage | null;
  } | null;
}

const toText = (texts: TextsByLanguage | null | undefined, language: string): string =>
  i18n.getTranslationFromObject(texts, language) || texts?.en || '';

/** `language` serves readers for whose own language there is no text. */
export const toTermsAndConditionsResponse = (
  { tc }: RawTermsAndConditions,
  language: string,
): TermsAndConditionsResponse => ({
  id: String(tc?.tc_id || ''),
  message: toText(tc?.tc_acceptance_message, language),
  body: toText(tc?.tc_body, language),
});

/** Whether the learner of this session has terms to accept, and which. */
export const toCheckTermsAndConditionsResponse = (
  session: { need_terms_and_conditions_accept?: RawTermsAndConditions | boolean | null },
  language: string,
): CheckTermsAndConditionsResponse => {
  const terms = session.need_terms_and_conditions_accept;
  if (typeof terms !== 'object' || !terms?.tc) return { needUpdate: false };
  return { needUpdate: true, termsAndConditionsResponse: toTermsAndConditionsResponse(terms, language) };
};
