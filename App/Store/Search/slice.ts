import type { SearchResultItem, SearchTab } from 'App/Mappers/Search/records';
import { SEARCH_STATUS } from 'App/Utils/Constants/search';

import { CLEAN_UP_REDUCERS } from '../AppConfig/actions';
import { featureReducer, type ActionsOf } from '../core/featureReducer';
import * as Actions from './actions';

export interface SearchState {
  /** What the learner has asked for last, loaded or not. */
  status: (typeof SEARCH_STATUS)[keyof typeof SEARCH_STATUS];
  /** Newest first; unknown until the device has told them. */
  latestSearch?: string[];
  suggestionResult: SearchResultItem[];
  tabGlobalSearch: SearchTab[];
  /** Of the chosen group, page after page. */
  searchResult: SearchResultItem[];
  totalItems: number;
  /** Where the next page begins; none after the last. */
  nextIndex?: number | undefined;
}

const initialState: SearchState = {
  status: SEARCH_STATUS.latest,
  suggestionResult: [],
  tabGlobalSearch: [],
  searchResult: [],
  totalItems: 0,
};

export const searchReducer = featureReducer<SearchState, ActionsOf<typeof Actions>>(initialState, (on) => {
  on(Actions.FETCH_LATEST_SEARCH_DATA_REQUEST, ({ latestSearch }) => ({ ...initialState, latestSearch }));
  on(Actions.FETCH_LATEST_SEARCH_DATA_SUCCESS, (state, { payload }) => {
    state.latestSearch = payload.latestSearch;
  });

  on(Actions.FETCH_SUGGESTION_DATA_REQUEST, () => ({ ...initialState, status: SEARCH_STATUS.suggestion }));
  on(Actions.FETCH_SUGGESTION_DATA_SUCCESS, (state, { payload }) => {
    state.suggestionResult = payload.suggestionResult;
  });

  on(Actions.FETCH_TABS_REQUEST, () => ({ ...initialState, status: SEARCH_STATUS.search }));
  on(Actions.FETCH_TABS_SUCCESS, (state, { payload }) => {
    state.tabGlobalSearch = payload.tabs;
  });
  on(Actions.FETCH_SEARCH_DATA_REQUEST, ({ tabGlobalSearch }) => ({
    ...initialState,
    status: SEARCH_STATUS.search,
    tabGlobalSearch,
  }));
  on(Actions.FETCH_SEARCH_DATA_SUCCESS, (state, { payload: { page } }) => {
    state.searchResult.push(...page.items);
    state.totalItems = page.totalItems;
    state.nextIndex = page.nextIndex;
  });

  on([Actions.RESET_SEARCH_REDUCER, CLEAN_UP_REDUCERS], () => initialState);
});
