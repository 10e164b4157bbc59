import type { ActivityPage } from 'App/Mappers/ActivityStream/records';
import type { AssetPlayerInfo } from 'App/Mappers/Asset/records';

import { storeAction } from '../core/action';
import { widgetActions } from '../core/widgetActions';
import * as Types from './actionTypes';

export * from './actionTypes';

/** By asset. One that is still to be looked up is absent; null says that its lookup has brought nothing. */
export type AssetPlayers = Record<string, AssetPlayerInfo | null>;

export interface ActivityFeed extends ActivityPage {
  players: AssetPlayers;
  /** Questions that are being deleted. They keep their place in case that fails. */
  leavingIds: string[];
}

/** The stream has no choices. */
export type ActivityQuery = Record<never, never>;

export const activityStreamActions = widgetActions<ActivityQuery, ActivityFeed>('FETCH_ACTIVITY_STREAM_FROM_WIDGET');

export const updateActivityStreamAssetPlayersInfo = (uidWidget: string, players: AssetPlayers) =>
  storeAction(Types.UPDATE_ACTIVITY_STREAM_ASSET_PLAYERS_INFO, { uidWidget, players });
