import type { OptionalFilterItem, SortValue } from 'App/Utils/Filters/Filters.types';

import {
  requireRecord,
  requireRecords,
  toFlag,
  toList,
  toNumber,
  toText,
  toUnescapedText,
  toWords,
} from '../answerFields';
import { toChannelNotification } from '../Session/mappers';
import type { RawChannel, RawChannelItemList, RawChannelList } from './answer';
import type { RawChip } from './chips';
import { getUniqueCards } from './itemKeys';
import { toSubItem } from './items';
import type { Channel, ChannelPage, FollowedStatus } from './records';

const toFollowedStatus = (isFollowed: RawChannel['is_followed']): FollowedStatus => {
  if (isFollowed === undefined) return 'undefined';
  return toFlag(isFollowed) ? 'followed' : 'unfollowed';
};

const toChannel = (raw: RawChannel): Channel => ({
  id: toText(raw.id),
  name: toUnescapedText(raw.name),
  description: toWords(raw.description),
  icon: raw.icon?.font ? { font: raw.icon.font, color: raw.icon.color, background: raw.icon.background } : undefined,
  subItems: getUniqueCards(toList(raw.sub_items).map(toSubItem)),
  isSkillChannel: raw.predefined_uid === 'areasOfImprovement',
  followedStatus: toFollowedStatus(raw.is_followed),
  notification: toChannelNotification(raw.notification),
});

/** Channels without items are left out; the counts stay the platform's. */
const toPage = (data: RawChannelList['data'] | RawChannelItemList['data'], channels: Channel[]): ChannelPage => ({
  totalPageCount: toNumber(data.total_page_count),
  totalCount: toNumber(data.total_count),
  items: channels.filter(({ subItems }) => subItems.length > 0),
});

export const toAllChannels = ({ data }: RawChannelList): ChannelPage =>
  toPage(data, requireRecords(requireRecord(data, 'data').items, 'items').map(toChannel));

/** A list of items, as a page of one channel. */
export const toAllChannelsWidget = ({ data, extra_data }: RawChannelItemList): ChannelPage => {
  const sub_items = requireRecords(requireRecord(data, 'data').items, 'items');
  return toPage(data, [toChannel({ id: '', ...extra_data?.channel, sub_items })]);
};

export const toChannelSorting = ({ data }: RawChannelItemList): Partial<SortValue> => {
  const [first] = toList(requireRecord(data, 'data').sort);
  return { attribute: first?.sort_attr, direction: first?.sort_dir };
};

export const toChannelsFilter = ({ id, name }: RawChip): OptionalFilterItem => ({
  value: String(id),
  name: toUnescapedText(name),
  checked: false,
  defaultRadioButtons: false,
});
