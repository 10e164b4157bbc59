import * as AppConfigActions from '../AppConfig/actions';
import { notBuiltYet } from '../core/notBuiltYet';
import { taskRow } from '../core/taskRow';
import * as SessionActions from '../Session/actions';

export const offlineContentTaskRows = [
  taskRow({
    on: SessionActions.GET_OFFLINE_CONTENT_REQUEST,
    run: notBuiltYet<typeof SessionActions.getOfflineContent>(SessionActions.getOfflineContentFailure),
  }),
  taskRow({
    on: SessionActions.GET_OFFLINE_INFORMAL_CONTENT_REQUEST,
    run: notBuiltYet<typeof SessionActions.getOfflineInformalContent>(SessionActions.getOfflineInformalContentFailure),
  }),
  taskRow({
    on: SessionActions.REMOVE_OFFLINE_CONTENT_REQUEST,
    run: notBuiltYet<typeof SessionActions.removeOfflineContent>(SessionActions.removeOfflineContentFailure),
    cancelOn: SessionActions.GET_OFFLINE_CONTENT_CANCEL,
  }),
  taskRow({
    on: AppConfigActions.PUT_SYNCING_REQUEST,
    run: notBuiltYet<typeof AppConfigActions.putSyncingData>((_payload, error) =>
      AppConfigActions.syncingFailure(error),
    ),
  }),
  taskRow({
    on: AppConfigActions.SYNCING_REQUEST,
    run: notBuiltYet<typeof AppConfigActions.getSyncing>((_payload, error) => AppConfigActions.syncingFailure(error)),
  }),
  taskRow({ on: AppConfigActions.SYNCING_FAILURE, run: notBuiltYet<typeof AppConfigActions.syncingFailure>() }),
];
