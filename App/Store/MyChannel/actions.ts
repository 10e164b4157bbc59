import type { MyAssetItem } from 'App/Mappers/Asset/records';

import type { ChannelChoices, ChosenList } from '../Channels/choices';
import { widgetActions } from '../core/widgetActions';

export interface MyChannelQuery extends ChannelChoices {
  /** For a colleague's channel, which has neither filters nor a sort. */
  userUUID?: string | undefined;
}

export interface MyChannel extends ChosenList {
  items: MyAssetItem[];
  /** Of the colleague. */
  userFullname?: string;
}

export const myChannelActions = widgetActions<MyChannelQuery, MyChannel>('FETCH_MY_CHANNEL_FROM_WIDGET');
