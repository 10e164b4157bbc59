import { useLayoutEffect } from 'react';

import { useAppDispatch, useAppSelector } from 'App/Store/hooks';
import { addPage, removePage } from 'App/Store/Pages/actions';
import { PagesReducerSelectors } from 'App/Store/Pages/selectors';

/** What the requests of a page's widgets mean for the page. */
export const usePageRequests = (uidPage: string, widgetCount: number) => {
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector((state) => PagesReducerSelectors.isLoading(state, uidPage, widgetCount));
  const isRefreshing = useAppSelector((state) => PagesReducerSelectors.isRefreshing(state, uidPage));

  // The widgets send their first requests in ordinary effects, which come later.
  useLayoutEffect(() => {
    dispatch(addPage(uidPage));
    return () => {
      dispatch(removePage(uidPage));
    };
  }, [dispatch, uidPage]);

  return { isRefreshing, isLoading };
};
