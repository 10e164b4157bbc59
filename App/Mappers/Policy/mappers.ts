import { i18n } from 'App/I18n/i18n';

import { requireRecord } from '../answerFields';
import type { PolicyResponse } from './records';

type TextsByLanguage = Record<string, string | null>;

export interface RawPolicyVersion {
  policy: {
    policy_id?: number | string | null;
    policy_acceptance_message?: TextsByLanguage | null;
    policy_header?: TextsByLanguage | null;
    policy_body?: TextsByLanguage | null;
  };
  sub_policy?:
    | readonly { id: number | string; sub_policy_acceptance_message?: TextsByLanguage | null; mandatory?: number }[]
    | null;
}

/** `language` serves readers for whose own language there is no text. */
export const toPolicyResponse = (raw: RawPolicyVersion, language: string): PolicyResponse => {
  const policy = requireRecord(raw.policy, 'data.policy');
  const toText = (texts: TextsByLanguage | null | undefined) => i18n.getTranslationFromObject(texts, language) ?? '';
  return {
    policyData: {
      policyId: String(policy.policy_id ?? ''),
      message: toText(policy.policy_acceptance_message),
      header: toText(policy.policy_header),
      body: toText(policy.policy_body),
    },
    subPoliciesData: (raw.sub_policy ?? []).map(({ id, sub_policy_acceptance_message: message, mandatory }) => ({
      subPolicyId: String(id),
      message: toText(message),
      mandatory: mandatory === 1,
    })),
  };
};
