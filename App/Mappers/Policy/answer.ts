import type { Flag, Id } from '../answerFields';

export type TextsByLanguage = Record<string, string | null>;

interface RawPolicy {
  policy_id?: Id | null;
  policy_acceptance_message?: TextsByLanguage | null;
  policy_header?: TextsByLanguage | null;
  policy_body?: TextsByLanguage | null;
}

interface RawSubPolicy {
  id: Id;
  sub_policy_acceptance_message?: TextsByLanguage | null;
  mandatory?: Flag;
}

export interface RawPolicyVersion {
  policy: RawPolicy;
  sub_policy?: readonly RawSubPolicy[] | null;
}

/** A version with the answers that a learner gave to it. */
export interface RawPolicyTrack {
  policy: RawPolicy & { track_id?: Id | null; id_policy_version?: Id | null; answer?: Flag };
  sub_policy?: readonly (RawSubPolicy & { answer?: Flag })[] | null;
}

interface RawVerdict {
  success?: unknown;
  message?: string | readonly string[] | null;
}

/** To an acceptance of the policy or the terms. With status 400 the verdict stands at the top. */
export interface RawAcceptanceAnswer extends RawVerdict {
  data?: RawVerdict | null;
}

/** To a change of recorded answers. */
export interface RawTrackChange {
  success?: unknown;
  logout?: Flag;
}
