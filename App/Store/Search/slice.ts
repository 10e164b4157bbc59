import { SEARCH_STATUS } from 'App/Utils/Constants/search';

import { CLEAN_UP_REDUCERS } from '../AppConfig/actions';
import { featureReducer, type ActionsOf } from '../core/featureReducer';
import * as Actions from './actions';

export interface SearchState {
  sendingRequest: boolean;
  /** What the screen shows. */
  status: (typeof SEARCH_STATUS)[keyof typeof SEARCH_STATUS];
  /** Of the chosen group, page after page. */
  searchResult: Actions.SearchResultItem[];
  suggestionResult: Actions.SearchResultItem[];
  /** Newest first. */
  latestSearch?: Actions.LatestSearchEntry[];
  tabGlobalSearch: Actions.SearchTab[];
  totalItems: number;
}

const initialState: SearchState = {
  sendingRequest: false,
  status: SEARCH_STATUS.default,
  searchResult: [],
  suggestionResult: [],
  tabGlobalSearch: [],
  totalItems: 0,
};

export const searchReducer = featureReducer<SearchState, ActionsOf<typeof Actions>>(initialState, (on) => {
  on([Actions.FETCH_TABS_REQUEST, Actions.FETCH_SUGGESTION_DATA_REQUEST], (state) => ({
    ...initialState,
    latestSearch: state.latestSearch,
    sendingRequest: true,
  }));
  on(Actions.FETCH_SEARCH_DATA_REQUEST, (state) => {
    state.searchResult = [];
    state.suggestionResult = [];
    state.sendingRequest = true;
    state.totalItems = 0;
  });
  on(Actions.FETCH_TABS_SUCCESS, (state, { payload }) => {
    state.tabGlobalSearch = payload.tabs;
    state.sendingRequest &&= payload.continueRequest;
  });
  on(Actions.FETCH_SEARCH_DATA_SUCCESS, (state, { payload: { resultSearchData } }) => {
    state.status = SEARCH_STATUS.search;
    state.searchResult = resultSearchData.items;
    state.totalItems = resultSearchData.totalItems;
    state.suggestionResult = [];
    state.sendingRequest = false;
  });
  on(Actions.FETCH_MORE_SEARCH_DATA_SUCCESS, (state, { payload }) => {
    state.searchResult = [...state.searchResult, ...payload.resultSearchData.items];
  });
  on(Actions.FETCH_SUGGESTION_DATA_SUCCESS, (state, { payload }) => {
    state.status = SEARCH_STATUS.suggestion;
    state.suggestionResult = payload.resultSuggestionData;
    state.sendingRequest = false;
  });
  on(Actions.FETCH_LATEST_SEARCH_DATA_SUCCESS, (state, { payload }) => {
    state.status = SEARCH_STATUS.latest;
    state.latestSearch = payload.resultSuggestionData;
    state.sendingRequest = false;
  });
  on(Actions.FETCH_LATEST_SEARCH_DATA_FAILURE, (state) => {
    state.status = SEARCH_STATUS.default;
    state.latestSearch = [];
    state.sendingRequest = false;
  });
  on(
    [
      Actions.RESET_SEARCH_REDUCER,
      CLEAN_UP_REDUCERS,
      Actions.FETCH_TABS_FAILURE,
      Actions.FETCH_SEARCH_DATA_FAILURE,
      Actions.FETCH_SUGGESTION_DATA_FAILURE,
      Actions.FETCH_MORE_SEARCH_DATA_FAILURE,
    ],
    () => initialState,
  );
});
