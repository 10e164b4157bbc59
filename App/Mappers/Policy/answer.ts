import type { WireFlag } from '../Bootstrap/answer';

export type TextsByLanguage = Record<string, string | null>;

interface RawPolicy {
  policy_id?: number | string | null;
  policy_acceptance_message?: TextsByLanguage | null;
  policy_header?: TextsByLanguage | null;
  policy_body?: TextsByLanguage | null;
}

interface RawSubPolicy {
  id: number | string;
  sub_policy_acceptance_message?: TextsByLanguage | null;
  mandatory?: WireFlag;
}

export interface RawPolicyVersion {
  policy: RawPolicy;
  sub_policy?: readonly RawSubPolicy[] | null;
}

/** A version with the answers that a learner gave to it. */
export interface RawPolicyTrack {
  policy: RawPolicy & { track_id?: number | string; id_policy_version?: number | string; answer?: WireFlag };
  sub_policy?: readonly (RawSubPolicy & { answer?: WireFlag })[] | null;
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
  logout?: WireFlag;
}
