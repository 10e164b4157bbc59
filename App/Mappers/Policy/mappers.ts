import { i18n } from 'App/I18n/i18n';

import { requireRecord, toFlag, toList, toOptionalFlag, toText, toWords } from '../answerFields';
import type { RawAcceptanceAnswer, RawPolicyTrack, RawPolicyVersion, RawTrackChange, TextsByLanguage } from './answer';
import type {
  AcceptanceResult,
  PolicyProfile,
  PolicyRequest,
  PolicyResponse,
  SubPolicy,
  TrackChangeResult,
} from './records';

type ChooseText = (texts: TextsByLanguage | null | undefined) => string;

/** `language` serves readers for whose own language there is no text. */
export const inLanguage =
  (language: string): ChooseText =>
  (texts) =>
    i18n.getTranslationFromObject(texts, language) ?? '';

const toPolicyData = ({ policy }: RawPolicyVersion, choose: ChooseText): PolicyResponse['policyData'] => ({
  policyId: toText(requireRecord(policy, 'data.policy').policy_id),
  message: toWords(choose(policy.policy_acceptance_message)),
  header: choose(policy.policy_header),
  body: choose(policy.policy_body),
});

const toSubPolicy = (raw: NonNullable<RawPolicyVersion['sub_policy']>[number], choose: ChooseText): SubPolicy => ({
  subPolicyId: toText(raw.id),
  message: toWords(choose(raw.sub_policy_acceptance_message)),
  mandatory: toFlag(raw.mandatory),
});

export const toPolicyResponse = (raw: RawPolicyVersion, language: string): PolicyResponse => ({
  policyData: toPolicyData(raw, inLanguage(language)),
  subPoliciesData: toList(raw.sub_policy).map((subPolicy) => toSubPolicy(subPolicy, inLanguage(language))),
});

/** The version that the learner has still to accept, if there is one. */
export const toCheckPolicyResponse = (
  versions: readonly RawPolicyVersion[] | null | undefined,
  language: string,
): PolicyResponse | undefined => {
  const [first] = toList(versions);
  return first?.policy ? toPolicyResponse(first, language) : undefined;
};

export const toPolicyAnswers = ({ policyId, answer, subPolicies }: PolicyRequest) => ({
  id: policyId,
  answer: Number(answer),
  sub_policies: subPolicies.map((subPolicy) => ({ id: subPolicy.subPolicyId, answer: Number(subPolicy.answer) })),
});

export const toAcceptanceResult = (body: RawAcceptanceAnswer, isRefused: boolean): AcceptanceResult => {
  const verdict = isRefused ? body : requireRecord(body.data, 'data');
  const messages = [verdict?.message ?? []].flat();
  return {
    success: !isRefused && (toOptionalFlag(verdict.success) ?? true) && !messages.some(Boolean),
    messages: messages.map(toText).filter(Boolean),
  };
};

export const toGetTrackPolicyProfileResponse = (raw: RawPolicyTrack, language: string): PolicyProfile => {
  const choose: ChooseText = (texts) =>
    texts?.[i18n.languageTag.toLowerCase()] || texts?.en || inLanguage(language)(texts);
  return {
    policyData: {
      ...toPolicyData(raw, choose),
      trackId: toText(raw.policy.track_id),
      idPolicyVersion: toText(raw.policy.id_policy_version),
      answer: raw.policy.answer ?? 0,
    },
    subPoliciesData: toList(raw.sub_policy).map((subPolicy) =>
      Object.assign(toSubPolicy(subPolicy, choose), { answer: subPolicy.answer ?? 0 }),
    ),
  };
};

export const toTrackChangeResult = (raw: RawTrackChange | null | undefined): TrackChangeResult => ({
  success: toFlag(raw?.success),
  logout: toFlag(raw?.logout),
});
