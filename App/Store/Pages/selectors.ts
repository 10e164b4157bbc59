import type { RootState } from '../rootReducer';

const getRequests = (state: RootState, uidPage: string) => Object.values(state.pagesReducer.pagesData[uidPage] ?? {});

export const PagesReducerSelectors = {
  /** How many requests of the page's widgets are under way. */
  getRequestCount: (state: RootState, uidPage: string) => getRequests(state, uidPage).length,
  /** Whether a pull to refresh has started one of them. */
  isRefreshing: (state: RootState, uidPage: string) => getRequests(state, uidPage).includes('refreshing'),
};
