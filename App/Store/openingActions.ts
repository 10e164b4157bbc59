import { CLEAN_UP_REDUCERS } from './AppConfig/actionTypes';
import { ADD_PAGE } from './Pages/actionTypes';

export const SAVED_STATE_LOADED = 'SAVED_STATE_LOADED';
export const START_TASKS = 'START_TASKS';

const openingActions = new Set<string>([SAVED_STATE_LOADED, CLEAN_UP_REDUCERS, START_TASKS, ADD_PAGE]);

/** What every store sees around its first screen. Only the slice of the pages changes from its initial state. */
export const isOpeningAction = ({ type }: { type: string }) => openingActions.has(type) || type.startsWith('@@redux');
