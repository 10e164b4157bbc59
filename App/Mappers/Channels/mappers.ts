import { requireRecords, toAddress, toText, toUnescapedText } from '../answerFields';
import type { RawChannelsSettings, RawOwner } from '../MyCourses/answer';

export interface Owner {
  id: string | number;
  shortName: string;
  fullName: string;
  avatar?: string | undefined;
}

/** The channels that an administrator has set up. */
export interface ChannelSettings {
  channels: { channelId: string; channelName: string }[];
}

export const toOwner = ({ id, short_name, full_name, avatar }: RawOwner): Owner => ({
  id,
  shortName: toText(short_name),
  fullName: toUnescapedText(full_name),
  avatar: toAddress(avatar),
});

export const toChannelsSettings = ({ items }: RawChannelsSettings): ChannelSettings => ({
  channels: requireRecords(items, 'items').map(({ id, name }) => ({
    channelId: String(id),
    channelName: toUnescapedText(name),
  })),
});
