import type { RawChannel, RawChannelItemList, RawChannelList } from 'App/Mappers/Channels/answer';
import type { RawChip } from 'App/Mappers/Channels/chips';

import { Refusal } from '../answers';
import { scatter } from '../courses/catalogue';
import { getChoices, getPage } from '../queries';
import { signedIn, type SignedInCall } from '../routing';
import type { Channel } from './channel';
import { getContents, holds, isArticle } from './contents';
import { getFollowing, getOpenChannels, notificationLevels, openChannel } from './data';
import { filterContents, getOrder, toSortedItems } from './lists';

const takesUploads = ({ uploadPermission }: Channel) => uploadPermission !== 'experts';

const toRawChip = (channel: Channel): RawChip => ({
  id: channel.id,
  name: channel.name,
  can_upload: takesUploads(channel) ? '1' : '0',
  upload_permission: channel.uploadPermission,
});

const toRawChannel = (call: SignedInCall, { id, name, description, icon, predefined }: Channel): RawChannel => ({
  id,
  name,
  description,
  icon,
  is_enabled: true,
  ...(predefined
    ? { predefined_uid: predefined }
    : { is_followed: getFollowing(call).has(id), notification: getFollowing(call).get(id) }),
});

/** A page of these channels, each with its first items. */
const listChannels = (call: SignedInCall, channels: readonly Channel[]): RawChannelList => {
  const { query } = call;
  const contents = filterContents(getContents(call), query);
  const page = getPage(channels, query);
  const toRaw = (channel: Channel): RawChannel => ({
    ...toRawChannel(call, channel),
    sub_items: toSortedItems(
      contents.filter((content) => holds(channel, content)),
      getOrder(query, channel.sort),
    ).slice(0, Number(query.get('items_per_channel')) || undefined),
  });
  return { data: { ...page, items: page.items.map(toRaw) } };
};

/** A page of everything that these channels hold. */
const listItems = (call: SignedInCall, channels: readonly Channel[]): RawChannelItemList => {
  const { query } = call;
  const wantsArticles = query.get('include_external_content') === '1' || getChoices(query, 'areas').length > 0;
  const found = filterContents(getContents(call), query).filter(
    (content) =>
      (wantsArticles || channels.length === 1 || !isArticle(content)) &&
      channels.some((channel) => holds(channel, content)),
  );
  const order = getOrder(query, channels.length === 1 ? channels[0]?.sort : undefined);
  return { data: { ...getPage(toSortedItems(found, order), query), sort: [order] } };
};

type ChannelIds = { channel_ids?: unknown };

const readChannelIds = (call: SignedInCall<ChannelIds>): number[] => {
  const ids = call.body.channel_ids;
  if (!Array.isArray(ids) || ids.length === 0 || !ids.every(Number.isInteger))
    throw new Refusal(400, '"channel_ids" takes one or more whole numbers');
  return ids.map((id) => openChannel(call, id).id);
};

const done = { data: { success: true } };

export const channelRoutes = [
  signedIn.get('/manage/v1/channels', (call) => {
    const { query } = call;
    const search = query.get('search')?.toLowerCase() ?? '';
    const contents = query.get('hide_empty_channels') === 'true' ? getContents(call) : undefined;
    const found = getOpenChannels(call).filter(
      (channel) =>
        channel.name.toLowerCase().includes(search) &&
        (query.get('canContributeInOnly') !== 'true' || takesUploads(channel)) &&
        (!channel.predefined || query.get('ignore_system_channels') === '0') &&
        (contents?.some((content) => holds(channel, content)) ?? true),
    );
    const toItem = (channel: Channel) => ({
      ...toRawChip(channel),
      ...(query.get('count_user') === 'true' && { users_count: 12 + (scatter(channel.id) % 240) }),
    });
    return { data: getPage(found.map(toItem), query) };
  }),

  signedIn.get('/learn/v1/channels', (call) => {
    const { query } = call;
    const chosen = getChoices(query, 'channels');
    const channels = getOpenChannels(call).filter(
      ({ id }) =>
        (query.get('only_followed_channels') !== 'true' || getFollowing(call).has(id)) &&
        (!chosen.length || chosen.includes(String(id))),
    );
    return query.get('exclude_channels_info') === '1' ? listItems(call, channels) : listChannels(call, channels);
  }),
  signedIn.get('/learn/v1/channels/:id/assets', (call): RawChannelItemList => {
    const channel = openChannel(call, call.params.id);
    return { ...listItems(call, [channel]), extra_data: { channel: toRawChannel(call, channel) } };
  }),
  signedIn.get('/zeph/widget/v1/multiple_channels', (call) => {
    const open = getOpenChannels(call);
    const ids = call.query.getAll('channelIds[]');
    return listChannels(
      call,
      ids.flatMap((id) => open.find((channel) => String(channel.id) === id) ?? []),
    );
  }),

  signedIn.post<ChannelIds>('/learn/v1/channels/follow', (call) => {
    const following = getFollowing(call);
    for (const id of readChannelIds(call)) following.set(id, following.get(id) ?? 'digest');
    return done;
  }),
  signedIn.delete<ChannelIds>('/learn/v1/channels/unfollow', (call) => {
    for (const id of readChannelIds(call)) getFollowing(call).delete(id);
    return done;
  }),
  signedIn.patch<{ notification?: string }>('/learn/v1/channels/follow/:id', (call) => {
    const { id } = openChannel(call, call.params.id);
    const { notification = '' } = call.body;
    if (!getFollowing(call).has(id)) throw new Refusal(400, 'You do not follow this channel');
    if (!notificationLevels.includes(notification)) throw new Refusal(400, 'There is no such level of notifications');
    getFollowing(call).set(id, notification);
    return done;
  }),
];
