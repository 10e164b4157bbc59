import type { RootState } from '../rootReducer';

const getPage = (state: RootState, uidPage: string) => state.pagesReducer.pagesData[uidPage];
const getRequests = (state: RootState, uidPage: string) => Object.values(getPage(state, uidPage)?.requests ?? {});

/** Whether a pull to refresh has started one of the requests. */
const isRefreshing = (state: RootState, uidPage: string) => getRequests(state, uidPage).includes('refreshing');

export const PagesReducerSelectors = {
  /** How many requests of the page's widgets are under way. */
  getRequestCount: (state: RootState, uidPage: string) => getRequests(state, uidPage).length,
  isRefreshing,
  /** Whether some of the page's widgets are there while others are still to come. */
  isLoading: (state: RootState, uidPage: string, widgetCount: number) => {
    const { length } = getRequests(state, uidPage);
    const isPartlyThere = getPage(state, uidPage)?.hasAnswer || length < widgetCount - 1;
    return length > 0 && isPartlyThere && !isRefreshing(state, uidPage);
  },
};
