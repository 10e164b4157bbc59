import { requireRecord } from 'App/Mappers/answerFields';
import { toPolicyResponse, type PolicyResponse, type RawPolicyVersion } from 'App/Mappers/Policy/mappers';

import { getHttpClient, toPathSegment } from './HttpClient';

export const getPolicy = async (baseUrl: string, policyId: string, language: string): Promise<PolicyResponse> => {
  const path = `/manage/v1/policy/${toPathSegment(policyId)}/versions/latest`;
  const { data: body } = await getHttpClient({ baseUrl }).get<{ data: RawPolicyVersion }>(path);
  return toPolicyResponse(requireRecord(body.data, 'data'), language);
};
