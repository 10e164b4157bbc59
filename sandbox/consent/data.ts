import { defineData } from '../data';

/** Texts by language code. */
export type LanguageTexts = Record<string, string>;

export interface PolicyVersion {
  policy: {
    policy_id: number;
    policy_acceptance_message: LanguageTexts;
    policy_header: LanguageTexts;
    policy_body: LanguageTexts;
    enable_sub_policies: boolean;
  };
  sub_policy?: { id: number; sub_policy_acceptance_message: LanguageTexts; mandatory: 0 | 1 }[];
}

export const consentData = defineData(() => ({
  /** By person; nobody has to accept anything at first. */
  policiesToAccept: new Map<number, PolicyVersion[]>(),
}));
