import { CLEAN_UP_REDUCERS } from './AppConfig/actionTypes';

export const SAVED_STATE_LOADED = 'SAVED_STATE_LOADED';

/** What every store sees before its first screen. None of them changes a slice that is still in its initial state. */
export const isOpeningAction = ({ type }: { type: string }) =>
  type === SAVED_STATE_LOADED || type === CLEAN_UP_REDUCERS || type.startsWith('@@redux');
