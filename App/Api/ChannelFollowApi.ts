import type { ChannelNotification } from 'App/Mappers/Session/records';

import { getHttpClient, toPathSegment, type Session } from './HttpClient';

interface SomeChannels {
  channelsId: readonly string[];
}

const toBody = ({ channelsId }: SomeChannels) => ({ channel_ids: channelsId.map(Number) });

export const followChannels = async (session: Session, channels: SomeChannels): Promise<void> => {
  await getHttpClient(session).post('/learn/v1/channels/follow', toBody(channels));
};

export const unfollowChannels = async (session: Session, channels: SomeChannels): Promise<void> => {
  await getHttpClient(session).delete('/learn/v1/channels/unfollow', { data: toBody(channels) });
};

export const changeChannelNotification = async (
  session: Session,
  { channelId, notification }: { channelId: string; notification: ChannelNotification },
): Promise<void> => {
  await getHttpClient(session).patch(`/learn/v1/channels/follow/${toPathSegment(channelId)}`, { notification });
};
