import { requireRecord } from 'App/Mappers/answerFields';
import type { RawTrackChange } from 'App/Mappers/Policy/answer';
import { toTrackChangeResult } from 'App/Mappers/Policy/mappers';
import type { RawTermsAndConditions, RawTermsTrack } from 'App/Mappers/TermsAndConditions/answer';
import {
  toTermsAndConditionsResponse,
  toTrackTermsAndConditionsProfileResponse,
} from 'App/Mappers/TermsAndConditions/mappers';
import type {
  TermsAndConditionsProfileChange,
  TermsAndConditionsRequest,
} from 'App/Mappers/TermsAndConditions/records';

import { getHttpClient, toPathSegment, type Host, type Session } from './HttpClient';
import { sendAcceptance } from './PolicyApi';

const TRACK = '/manage/v1/termsandconditions/track';

export const getTermsAndConditions = async (host: Host, { id, language }: { id: string; language: string }) => {
  const path = `/manage/v1/termsandconditions/${toPathSegment(id)}/versions/latest`;
  const { data: body } = await getHttpClient(host).get<{ data: RawTermsAndConditions }>(path);
  return toTermsAndConditionsResponse(requireRecord(body.data, 'data'), language);
};

export const trackTermsAndConditions = (session: Session, tc: TermsAndConditionsRequest): Promise<void> =>
  sendAcceptance(session, TRACK, { tc });

export const getTrackTermsAndConditionsProfile = async (session: Session, { language }: { language: string }) => {
  const { data: body } = await getHttpClient(session).get<{ data: RawTermsTrack }>(TRACK);
  return toTrackTermsAndConditionsProfileResponse(requireRecord(body.data, 'data'), language);
};

export const setTrackTermsAndConditionsProfile = async (
  session: Session,
  { trackId, payload }: TermsAndConditionsProfileChange,
) => {
  const path = `${TRACK}/${toPathSegment(trackId)}`;
  const { data: body } = await getHttpClient(session).put<{ data?: RawTrackChange }>(path, payload);
  return toTrackChangeResult(body.data);
};
