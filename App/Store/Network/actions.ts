import { storeAction } from '../core/action';

export const CONNECTION_CHANGE = 'CONNECTION_CHANGE';

export const connectionChange = (isConnected: boolean) => storeAction(CONNECTION_CHANGE, { isConnected });
