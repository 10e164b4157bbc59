import { requireRecord } from 'App/Mappers/answerFields';
import type { RawAuth0Settings, RawBootstrap } from 'App/Mappers/Bootstrap/answer';
import { toAuth0Settings, toBootstrap, toFeatureToggles, type FeatureToggles } from 'App/Mappers/Bootstrap/mappers';
import type { Auth0Settings, Bootstrap } from 'App/Mappers/Bootstrap/records';

import { getHttpClient, type Host } from './HttpClient';

/** Nothing can be done without these answers, so a learner doesn't wait for them as long as for others. */
const TIMEOUT_MS = 30_000;

export const getBootstrap = async (host: Host): Promise<{ bootstrap: Bootstrap; featureToggles: FeatureToggles }> => {
  const { data: body } = await getHttpClient(host).get<{ data: RawBootstrap }>('/manage/v1/mobile/bootstrap', {
    timeout: TIMEOUT_MS,
  });
  const data = requireRecord(body.data, 'data');
  return { bootstrap: toBootstrap(data), featureToggles: toFeatureToggles(data) };
};

export const auth0Settings = async (host: Host): Promise<Auth0Settings> => {
  const { data: body } = await getHttpClient(host).get<{ data: RawAuth0Settings }>('/manage/v1/auth0/settings', {
    timeout: TIMEOUT_MS,
  });
  return toAuth0Settings(requireRecord(body.data, 'data'));
};
