import { requireRecord } from 'App/Mappers/answerFields';
import type { RawAcceptanceAnswer, RawPolicyTrack, RawPolicyVersion, RawTrackChange } from 'App/Mappers/Policy/answer';
import {
  toAcceptanceResult,
  toCheckPolicyResponse,
  toGetTrackPolicyProfileResponse,
  toPolicyAnswers,
  toPolicyResponse,
  toTrackChangeResult,
} from 'App/Mappers/Policy/mappers';
import type { PolicyProfileChange, PolicyRequest } from 'App/Mappers/Policy/records';
import { RefusedError } from 'App/Utils/Errors/ErrorHelpers';

import { BAD_REQUEST, getHttpClient, toPathSegment, withRefusal, type Host, type Session } from './HttpClient';

const TRACK = '/manage/v1/policy/track';

export const getPolicy = async (host: Host, { policyId, language }: { policyId: string; language: string }) => {
  const path = `/manage/v1/policy/${toPathSegment(policyId)}/versions/latest`;
  const { data: body } = await getHttpClient(host).get<{ data: RawPolicyVersion }>(path);
  return toPolicyResponse(requireRecord(body.data, 'data'), language);
};

/** The version that the learner has still to accept, if there is one. */
export const checkPolicy = async (
  session: Session,
  { multiDomainId, language }: { multiDomainId: string | undefined; language: string },
) => {
  const { data: body } = await getHttpClient(session).get<{ data?: RawPolicyVersion[] }>(`${TRACK}/check`, {
    params: { user_id: session.userId, subdomain_id: multiDomainId || undefined },
  });
  return toCheckPolicyResponse(requireRecord(body, 'body').data, language);
};

/** A consent that the platform has not recorded is not given. The refusal has the platform's messages. */
export const sendAcceptance = async (session: Session, path: string, body: object): Promise<void> => {
  const { data, status } = await getHttpClient(session).post<RawAcceptanceAnswer>(path, body, withRefusal);
  const { success, messages } = toAcceptanceResult(data, status === BAD_REQUEST);
  if (!success) throw new RefusedError(messages.join(' \n ') || undefined);
};

export const trackPolicy = (session: Session, request: PolicyRequest): Promise<void> =>
  sendAcceptance(session, TRACK, { user_id: session.userId, policy: toPolicyAnswers(request) });

export const getTrackPolicyProfile = async (session: Session, { language }: { language: string }) => {
  const { data: body } = await getHttpClient(session).get<{ data: RawPolicyTrack }>(TRACK);
  return toGetTrackPolicyProfileResponse(requireRecord(body.data, 'data'), language);
};

export const setTrackPolicyProfile = async (session: Session, { trackId, payload }: PolicyProfileChange) => {
  const path = `${TRACK}/${toPathSegment(trackId)}`;
  const { data: body } = await getHttpClient(session).put<{ data?: RawTrackChange }>(path, payload);
  return toTrackChangeResult(body.data);
};
