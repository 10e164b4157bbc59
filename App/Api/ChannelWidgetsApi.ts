import { type ChannelSettings, toChannelsSettings } from 'App/Mappers/Channels/mappers';

import { getHttpClient } from './HttpClient';

export const getChannelsSettings = async (baseUrl: string, accessToken: string): Promise<ChannelSettings> => {
  const { data } = await getHttpClient({ baseUrl, accessToken }).get('/zeph/widget/v1/channels/settings');
  return toChannelsSettings(data);
};
