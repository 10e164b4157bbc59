import * as AppConfigActions from '../AppConfig/actions';
import { taskRow } from '../core/taskRow';
import * as SessionActions from '../Session/actions';
import { getOfflineContentSagas, getOfflineInformalContentSagas, removeOfflineContentSagas } from './lists';
import { intervalCheckSyncSagas, putSyncingSagas } from './sync';

// Removals and synchronisations are never ended half way.
export const offlineContentTaskRows = [
  taskRow({ on: SessionActions.GET_OFFLINE_CONTENT_REQUEST, run: getOfflineContentSagas }),
  taskRow({ on: SessionActions.GET_OFFLINE_INFORMAL_CONTENT_REQUEST, run: getOfflineInformalContentSagas }),
  taskRow({ on: SessionActions.REMOVE_OFFLINE_CONTENT_REQUEST, run: removeOfflineContentSagas, mode: 'every' }),
  taskRow({ on: AppConfigActions.PUT_SYNCING_REQUEST, run: putSyncingSagas, mode: 'every' }),
  taskRow({ on: AppConfigActions.SYNCING_REQUEST, run: intervalCheckSyncSagas, mode: 'every' }),
];
