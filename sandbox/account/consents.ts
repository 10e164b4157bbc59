import type { RawPolicyTrack, RawPolicyVersion } from 'App/Mappers/Policy/answer';
import type { RawTermsAndConditions, RawTermsTrack } from 'App/Mappers/TermsAndConditions/answer';

import { Refusal } from '../answers';
import { defineData, type ReadData } from '../data';
import { anyone, signedIn, type SignedInCall } from '../routing';
import { siteData } from '../site/data';
import { policyTexts, subPolicies, termsTexts } from './consentTexts';
import { people, type Person } from './people';

/** A person's answer to one version. Its id is the person's. */
interface Track {
  version: number;
  isAccepted: boolean;
  /** Ids of the accepted parts of the policy. */
  parts: number[];
}

const VERSION = 4;

const createTracks = (step: 'policy' | 'terms', parts: number[]) =>
  new Map<number, Track>(
    people.map(({ id, owes }) => [
      id,
      { version: owes?.includes(step) ? VERSION - 1 : VERSION, isAccepted: true, parts },
    ]),
  );

/** Raise a `version`, and everybody has to accept it. */
export const consentData = defineData(() => ({
  policy: { version: VERSION, tracks: createTracks('policy', [31]) },
  terms: { version: VERSION, tracks: createTracks('terms', []) },
}));

type Kind = 'policy' | 'terms';

/** 0 where the platform has no such text. */
const getId = (data: ReadData, kind: Kind): number => {
  const { bootstrap } = data(siteData);
  return Number(kind === 'policy' ? bootstrap.policy_id : bootstrap.tc_id);
};

const isDue = (data: ReadData, kind: Kind, person: Person): boolean => {
  const { version, tracks } = data(consentData)[kind];
  const track = tracks.get(person.id);
  return getId(data, kind) > 0 && !(track?.isAccepted && track.version === version);
};

const toPolicy = (data: ReadData) =>
  ({
    policy: {
      policy_id: getId(data, 'policy'),
      policy_acceptance_message: policyTexts.message,
      policy_header: policyTexts.header,
      policy_body: policyTexts.body,
    },
    sub_policy: subPolicies.map(({ id, mandatory, message }) => ({
      id,
      mandatory: Number(mandatory),
      sub_policy_acceptance_message: message,
    })),
  }) satisfies RawPolicyVersion;

const toTerms = (data: ReadData) => ({
  tc: { tc_id: getId(data, 'terms'), tc_acceptance_message: termsTexts.message, tc_body: termsTexts.body },
});

/** For the session's answer. */
export const getDueTerms = (data: ReadData, person: Person): RawTermsAndConditions | false =>
  isDue(data, 'terms', person) && toTerms(data);

interface Answer {
  id?: string | number;
  answer?: unknown;
}

export interface Acceptance extends Answer {
  sub_policies?: Answer[] | false;
}

const getAcceptedParts = (answers: Answer[] | false | undefined): number[] =>
  (answers || []).filter(({ answer }) => Number(answer) === 1).map(({ id }) => Number(id));

const lacksMandatoryPart = (parts: number[]) =>
  subPolicies.some(({ id, mandatory }) => mandatory && !parts.includes(id));

/** Why an acceptance does not count. `yes` is the form in which its request says so. */
export const getAcceptanceFault = (data: ReadData, kind: Kind, acceptance: Acceptance = {}, yes: 1 | true = 1) => {
  const id = getId(data, kind);
  if (id === 0) return undefined;
  if (Number(acceptance.id) !== id || acceptance.answer !== yes)
    return `You have to accept the ${kind === 'policy' ? 'privacy policy' : 'terms of use'}`;
  return kind === 'policy' && lacksMandatoryPart(getAcceptedParts(acceptance.sub_policies))
    ? 'You have to accept all mandatory parts of the privacy policy'
    : undefined;
};

export const recordAcceptance = (data: ReadData, kind: Kind, person: Person, acceptance?: Acceptance): void => {
  const { version, tracks } = data(consentData)[kind];
  tracks.set(person.id, { version, isAccepted: true, parts: getAcceptedParts(acceptance?.sub_policies) });
};

const accept = ({ data, person }: SignedInCall, kind: Kind, acceptance: Acceptance | undefined) => {
  const fault = getAcceptanceFault(data, kind, acceptance, kind === 'policy' ? 1 : true);
  if (fault) throw new Refusal(400, fault);
  recordAcceptance(data, kind, person, acceptance);
  return { data: { success: true, message: [] } };
};

const getTrack = ({ data, person, params }: SignedInCall, kind: Kind): Track => {
  const track = data(consentData)[kind].tracks.get(person.id);
  if (!track || (params.id && params.id !== String(person.id))) throw new Refusal(404, 'No such record');
  return track;
};

const changeTrack = (call: SignedInCall, kind: Kind, version: unknown, answer: unknown, parts: number[] = []) => {
  const track = getTrack(call, kind);
  if (Number(version) !== track.version) throw new Refusal(400, 'This is not the version that you answered');
  track.parts = parts;
  track.isAccepted = Number(answer) === 1 && !(kind === 'policy' && lacksMandatoryPart(parts));
  return track;
};

const checkId = (data: ReadData, kind: Kind, id: string | undefined) => {
  if (Number(id) !== getId(data, kind)) throw new Refusal(404, 'No such text');
};

export const consentRoutes = [
  anyone.get('/manage/v1/policy/:id/versions/latest', ({ data, params }) => {
    checkId(data, 'policy', params.id);
    return { data: toPolicy(data) };
  }),

  signedIn.get('/manage/v1/policy/track/check', ({ data, person, query }) => {
    if (query.get('user_id') !== String(person.id)) throw new Refusal(403, 'This is not your account');
    return { data: isDue(data, 'policy', person) ? [toPolicy(data)] : [] };
  }),

  signedIn.post<{ user_id?: string; policy?: Acceptance }>('/manage/v1/policy/track', (call) => {
    if (String(call.body.user_id) !== String(call.person.id)) throw new Refusal(403, 'This is not your account');
    return accept(call, 'policy', call.body.policy);
  }),

  signedIn.get('/manage/v1/policy/track', (call): { data: RawPolicyTrack } => {
    const { version, isAccepted, parts } = getTrack(call, 'policy');
    const { policy, sub_policy: allParts } = toPolicy(call.data);
    return {
      data: {
        policy: { ...policy, track_id: call.person.id, id_policy_version: version, answer: Number(isAccepted) },
        sub_policy: allParts.map((part) => Object.assign(part, { answer: Number(parts.includes(part.id)) })),
      },
    };
  }),

  signedIn.put<{ id_policy_version?: string; track_answer?: unknown; sub_policy?: Answer[] }>(
    '/manage/v1/policy/track/:id',
    (call) => {
      const { id_policy_version: version, track_answer: answer, sub_policy: parts } = call.body;
      const { isAccepted } = changeTrack(call, 'policy', version, answer, getAcceptedParts(parts));
      return { data: { success: '1', logout: !isAccepted } };
    },
  ),

  anyone.get('/manage/v1/termsandconditions/:id/versions/latest', ({ data, params }) => {
    checkId(data, 'terms', params.id);
    return { data: toTerms(data) };
  }),

  signedIn.post<{ tc?: Acceptance }>('/manage/v1/termsandconditions/track', (call) =>
    accept(call, 'terms', call.body.tc),
  ),

  signedIn.get('/manage/v1/termsandconditions/track', (call): { data: RawTermsTrack } => ({
    data: {
      tc: { ...toTerms(call.data).tc, track_id: call.person.id, id_tc_version: getTrack(call, 'terms').version },
    },
  })),

  signedIn.put<{ id_tc_version?: string; track_answer?: unknown }>(
    '/manage/v1/termsandconditions/track/:id',
    (call) => {
      changeTrack(call, 'terms', call.body.id_tc_version, call.body.track_answer);
      return { data: { success: true } };
    },
  ),
];
