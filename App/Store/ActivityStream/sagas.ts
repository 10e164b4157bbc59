import { call, delay, put, race, select, take } from 'typed-redux-saga';

import { getActivityStreamFromWidget } from 'App/Api/ActivityStreamApi';
import { getAssetPlayerInfo } from 'App/Api/AssetApi';
import { getShownItems, hasMorePages } from 'App/Mappers/ActivityStream/mappers';
import type { ActivityPage } from 'App/Mappers/ActivityStream/records';
import { RemoteConfig } from 'App/Platform/RemoteConfig';

import type { ActionOf, StoreAction } from '../core/action';
import { fetchShown } from '../core/fetchShown';
import { getSensitiveInfo } from '../core/sessionHelpers';
import { taskRow } from '../core/taskRow';
import { widgetTask } from '../core/widgetTask';
import { activityStreamActions, type AssetPlayers, updateActivityStreamAssetPlayersInfo } from './actions';
import { ActivityStreamReducerSelectors } from './selectors';

const LOOKUP_MS = 7000;

/** One after the other, so that they don't crowd out the page's pictures. A lookup that fails costs only its player. */
function* lookUpPlayers(assetIds: readonly string[]) {
  const session = yield* getSensitiveInfo();
  const players: AssetPlayers = {};
  for (const id of assetIds) {
    const { player } = yield* race({
      player: call(() => getAssetPlayerInfo(session, { id }).catch(() => undefined)),
      isLate: delay(LOOKUP_MS),
    });
    players[id] = player ?? null;
  }
  return players;
}

/** Follows each page, which shows without waiting for it, and ends with its widget. */
function* getAssetPlayerResource({ payload: { uidWidget, data } }: ActionOf<typeof activityStreamActions.success>) {
  const assetIds = data.items.flatMap(({ flowType, id }) => (flowType === 'asset' ? [id] : []));
  if (!assetIds.length) return;
  const isCancel = ({ type, payload }: StoreAction) =>
    type === activityStreamActions.types.cancel && 'uidWidget' in payload && payload.uidWidget === uidWidget;
  const { players } = yield* race({
    players: call(lookUpPlayers, assetIds),
    isGone: take((action: { type: string }) => isCancel(action as StoreAction)),
  });
  if (players) yield* put(updateActivityStreamAssetPlayersInfo(uidWidget, players));
}

export const activityStreamTaskRows = [
  widgetTask(activityStreamActions, function* getActivityStreamFromWidgetSagas({ uidWidget, reason, held }, session) {
    const isInChina = RemoteConfig.get('APP_IN_CHINA_ENABLED');
    const page = yield* fetchShown<ActivityPage>(
      function* (before) {
        const extraData = before?.extraData ?? (reason === 'more' ? held?.extraData : undefined);
        const answer = yield* call(getActivityStreamFromWidget, session, { extraData });
        return { ...answer, items: getShownItems(answer.items, isInChina) };
      },
      ({ items, extraData }) => items.length === 0 && hasMorePages(extraData),
    );
    // These outlast a refresh: a playing video stays, and a question on its way out does not return.
    const entry = yield* select(ActivityStreamReducerSelectors.getEntry, uidWidget);
    return { ...page, players: entry?.data?.players ?? {}, leavingIds: entry?.data?.leavingIds ?? [] };
  }),
  taskRow({ on: activityStreamActions.types.success, run: getAssetPlayerResource, mode: 'every' }),
];
