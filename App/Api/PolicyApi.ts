import { requireRecord } from 'App/Mappers/answerFields';
import { toPolicyResponse, type RawPolicyVersion } from 'App/Mappers/Policy/mappers';
import type { PolicyResponse } from 'App/Mappers/Policy/records';

import { getHttpClient, toPathSegment, type Host } from './HttpClient';

export const getPolicy = async (
  host: Host,
  { policyId, language }: { policyId: string; language: string },
): Promise<PolicyResponse> => {
  const path = `/manage/v1/policy/${toPathSegment(policyId)}/versions/latest`;
  const { data: body } = await getHttpClient(host).get<{ data: RawPolicyVersion }>(path);
  return toPolicyResponse(requireRecord(body.data, 'data'), language);
};
