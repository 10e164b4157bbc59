import type { Channel } from 'App/Mappers/Channels/records';

import type { ChannelChoices, ChosenList } from '../Channels/choices';
import { widgetActions } from '../core/widgetActions';

export interface AllChannelsQuery extends ChannelChoices {
  onlyFollowedChannels: boolean;
}

export interface AllChannels extends ChosenList {
  channels: Channel[];
  /** How many pages are loaded. */
  currentPage: number;
  totalPageCount: number;
}

export const allChannelsActions = widgetActions<AllChannelsQuery, AllChannels>('FETCH_ALL_CHANNELS_FROM_WIDGET');
