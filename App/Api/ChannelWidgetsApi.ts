import { requireRecords } from 'App/Mappers/answerFields';
import { toAllChannels, toAllChannelsWidget, toChannelsFilter, toChannelSorting } from 'App/Mappers/Channels/channels';
import type { RawChip } from 'App/Mappers/Channels/chips';
import { type ChannelSettings, toChannelsSettings } from 'App/Mappers/Channels/mappers';
import type { Channel, ChannelPage } from 'App/Mappers/Channels/records';
import { getOptionalFilterParams } from 'App/Mappers/OptionalFilters/mappers';
import type { OptionalFilterItem, SortValue, WidgetFilter } from 'App/Utils/Filters/Filters.types';

import { getHttpClient, toPathSegment, type Session } from './HttpClient';

const CHANNELS = '/learn/v1/channels';
const toItemsPath = (channelId: string) => `${CHANNELS}/${toPathSegment(channelId)}/assets`;

interface ListQuery {
  page: number;
  pageSize: number;
  /** 0 for all. */
  itemsPerChannel: number;
  filter: WidgetFilter;
  sort: Partial<SortValue>;
}

const toListParams = ({ page, pageSize, filter, sort }: ListQuery) => ({
  ...getOptionalFilterParams(filter.optional ?? []),
  page,
  page_size: pageSize,
  sort_attr: sort.attribute,
  sort_dir: sort.direction,
  search_text: filter.searchText || undefined,
});

interface AllChannelsQuery extends ListQuery {
  onlyFollowedChannels: boolean;
  /** Pages of the items of all channels, in place of pages of channels. */
  asOneList: boolean;
}

export const getAllChannelsFromWidget = async (session: Session, query: AllChannelsQuery): Promise<ChannelPage> => {
  const { asOneList } = query;
  const { data } = await getHttpClient(session).get(CHANNELS, {
    params: {
      ...toListParams(query),
      get_total_count: 1,
      only_followed_channels: query.onlyFollowedChannels,
      exclude_channels_info: asOneList ? 1 : 0,
      items_per_channel: asOneList ? undefined : query.itemsPerChannel,
    },
  });
  return asOneList ? toAllChannelsWidget(data) : toAllChannels(data);
};

interface CustomChannelsQuery extends ListQuery {
  /** None for the items of all channels. */
  customChannelIds: readonly string[];
  includeExternalContent: boolean;
}

export const getCustomChannelsFromWidget = async (session: Session, query: CustomChannelsQuery): Promise<Channel[]> => {
  const client = getHttpClient(session);
  const params = { ...toListParams(query), items_per_channel: query.itemsPerChannel };
  if (query.customChannelIds.length > 1) {
    const { data } = await client.get('/zeph/widget/v1/multiple_channels', {
      params: { ...params, exclude_channels_info: 0, channelIds: query.customChannelIds, device: 'mobile' },
    });
    return toAllChannels(data).items;
  }
  const [customChannelId] = query.customChannelIds;
  const { data } = await client.get(customChannelId === undefined ? CHANNELS : toItemsPath(customChannelId), {
    params: {
      ...params,
      exclude_channels_info: 1,
      customChannelId,
      include_external_content: query.includeExternalContent ? 1 : 0,
    },
  });
  return toAllChannelsWidget(data).items;
};

/** The order that a channel's owner has chosen for it. */
export const getChannelSorting = async (
  session: Session,
  { channelId }: { channelId: string },
): Promise<Partial<SortValue>> => {
  const { data } = await getHttpClient(session).get(toItemsPath(channelId));
  return toChannelSorting(data);
};

export const fetchChannelFilterOptions = async (session: Session): Promise<OptionalFilterItem[]> => {
  const { data } = await getHttpClient(session).get('/manage/v1/channels', {
    params: {
      page_size: -1,
      ignore_system_channels: 0,
      include_ai_channels: 1,
      hide_empty_channels: true,
      only_followed_channels: false,
    },
  });
  return requireRecords<RawChip>(data.data?.items, 'items').map(toChannelsFilter);
};

export const getChannelsSettings = async (session: Session): Promise<ChannelSettings> => {
  const { data } = await getHttpClient(session).get('/zeph/widget/v1/channels/settings');
  return toChannelsSettings(data);
};
