import { Refusal } from '../answers';
import { defineData, type ReadData } from '../data';
import type { Channel } from './channel';
import { createChannels } from './samples';

export const notificationLevels = ['push', 'digest', 'none'];

export const channelsData = defineData(() => ({
  channels: createChannels(),
  /** By person: the level of notifications of each followed channel. */
  following: new Map<number, Map<number, string>>(),
}));

interface Caller {
  data: ReadData;
  person: { id: number };
}

export const getFollowing = ({ data, person }: Caller): Map<number, string> => {
  const { following } = data(channelsData);
  const own =
    following.get(person.id) ??
    new Map([
      [1, 'push'],
      [3, 'digest'],
      [11, 'none'],
    ]);
  following.set(person.id, own);
  return own;
};

export const getOpenChannels = ({ data }: Pick<Caller, 'data'>): Channel[] =>
  data(channelsData).channels.filter(({ isClosed }) => !isClosed);

/** Refuses a channel that is not there, or not open to the caller. */
export const openChannel = ({ data }: Pick<Caller, 'data'>, id: unknown): Channel => {
  const channel = data(channelsData).channels.find((candidate) => String(candidate.id) === String(id));
  if (!channel) throw new Refusal(404, 'There is no such channel', 1000);
  if (channel.isClosed) throw new Refusal(403, 'This channel is not open to you', 1001);
  return channel;
};
