import { requireRecord } from 'App/Mappers/answerFields';
import { toTermsAndConditionsResponse, type RawTermsAndConditions } from 'App/Mappers/TermsAndConditions/mappers';
import type { TermsAndConditionsResponse } from 'App/Mappers/TermsAndConditions/records';

import { getHttpClient, toPathSegment, type Host } from './HttpClient';

export const getTermsAndConditions = async (
  host: Host,
  { id, language }: { id: string; language: string },
): Promise<TermsAndConditionsResponse> => {
  const path = `/manage/v1/termsandconditions/${toPathSegment(id)}/versions/latest`;
  const { data: body } = await getHttpClient(host).get<{ data: RawTermsAndConditions }>(path);
  return toTermsAndConditionsResponse(requireRecord(body.data, 'data'), language);
};
