import { buildUrlWithProtocol } from 'App/Utils/UrlHelpers';

import type { RawChannelsSettings, RawOwner } from './MyCoursesAnswer';
import { requireList } from './answerFields';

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
  shortName: short_name ?? '',
  fullName: full_name ?? '',
  avatar: avatar ? buildUrlWithProtocol(avatar) : undefined,
});

export const toChannelsSettings = ({ items }: RawChannelsSettings): ChannelSettings => ({
  channels: requireList(items, 'items').map(({ id, name }) => ({ channelId: String(id), channelName: name })),
});
