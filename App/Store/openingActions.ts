import { CLEAN_UP_REDUCERS } from './AppConfig/actionTypes';

export const SAVED_STATE_LOADED = 'SAVED_STATE_LOADED';
export const START_TASKS = 'START_TASKS';

/** What every store sees around its first screen. None of them changes a slice that is still in its initial state. */
export const isOpeningAction = ({ type }: { type: string }) =>
  type === SAVED_STATE_LOADED || type === CLEAN_UP_REDUCERS || type === START_TASKS || type.startsWith('@@redux');
