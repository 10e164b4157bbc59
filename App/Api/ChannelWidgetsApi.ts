import { type ChannelSettings, toChannelsSettings } from 'App/Mappers/Channels/mappers';

import { getHttpClient, type Session } from './HttpClient';

export const getChannelsSettings = async (session: Session): Promise<ChannelSettings> => {
  const { data } = await getHttpClient(session).get('/zeph/widget/v1/channels/settings');
  return toChannelsSettings(data);
};
