import type { SearchResultItem, SearchResultPage, SearchTab } from 'App/Mappers/Search/records';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

import { requestAction, storeAction } from '../core/action';
import * as Types from './actionTypes';

export * from './actionTypes';

// Each request ends the one before it, whichever that was: only what was asked for last is answered.

/** What this learner has searched for on this device. */
export const getLatestSearchData = (callbacks?: ActionCallbacks) =>
  requestAction(Types.FETCH_LATEST_SEARCH_DATA_REQUEST, {}, callbacks);
export const getLatestSearchDataSuccess = (latestSearch: string[]) =>
  storeAction(Types.FETCH_LATEST_SEARCH_DATA_SUCCESS, { latestSearch });

/** Waits for a pause in the typing. */
export const getSuggestionData = (criteria: string, callbacks?: ActionCallbacks) =>
  requestAction(Types.FETCH_SUGGESTION_DATA_REQUEST, { criteria }, callbacks);
export const getSuggestionDataSuccess = (suggestionResult: SearchResultItem[]) =>
  storeAction(Types.FETCH_SUGGESTION_DATA_SUCCESS, { suggestionResult });

/** A new search: the groups of its results, and the first page of all of them. */
export const getTab = (criteria: string, callbacks?: ActionCallbacks) =>
  requestAction(Types.FETCH_TABS_REQUEST, { criteria }, callbacks);
export const getTabSuccess = (tabs: SearchTab[]) => storeAction(Types.FETCH_TABS_SUCCESS, { tabs });

/** The first page of one group. */
export const getSearchData = (criteria: string, group: number, callbacks?: ActionCallbacks) =>
  requestAction(Types.FETCH_SEARCH_DATA_REQUEST, { criteria, group }, callbacks);
export const getMoreSearchData = (criteria: string, group: number, fromIndex: number, callbacks?: ActionCallbacks) =>
  requestAction(Types.FETCH_MORE_SEARCH_DATA_REQUEST, { criteria, group, fromIndex }, callbacks);
export const getSearchDataSuccess = (page: SearchResultPage) => storeAction(Types.FETCH_SEARCH_DATA_SUCCESS, { page });

/** Also ends a request that is under way. */
export const resetSearchReducer = () => storeAction(Types.RESET_SEARCH_REDUCER);
