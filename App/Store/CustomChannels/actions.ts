import type { Channel } from 'App/Mappers/Channels/records';
import type { SortValue } from 'App/Utils/Filters/Filters.types';

import type { ChannelChoices, ChosenList } from '../Channels/choices';
import { widgetActions } from '../core/widgetActions';

export interface CustomChannelsQuery extends ChannelChoices {
  customChannelIds: readonly string[];
  /** What is new in all channels, and on other sites. */
  isLatestContent: boolean;
}

export interface CustomChannels extends ChosenList {
  channels: Channel[];
  /** It may be the channel's own. */
  sort: Partial<SortValue>;
  /** The one channel is not there, or not open to the learner. */
  isUnavailable?: boolean;
}

export const customChannelsActions = widgetActions<CustomChannelsQuery, CustomChannels>(
  'FETCH_CUSTOM_CHANNELS_FROM_WIDGET',
);
