import { requireRecord } from 'App/Mappers/answerFields';
import {
  toTermsAndConditionsResponse,
  type RawTermsAndConditions,
  type TermsAndConditionsResponse,
} from 'App/Mappers/TermsAndConditions/mappers';

import { getHttpClient, toPathSegment } from './HttpClient';

export const getTermsAndConditions = async (
  baseUrl: string,
  id: string,
  language: string,
): Promise<TermsAndConditionsResponse> => {
  const path = `/manage/v1/termsandconditions/${toPathSegment(id)}/versions/latest`;
  const { data: body } = await getHttpClient({ baseUrl }).get<{ data: RawTermsAndConditions }>(path);
  return toTermsAndConditionsResponse(requireRecord(body.data, 'data'), language);
};
