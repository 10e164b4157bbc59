import { useLayoutEffect, useState } from 'react';

import { useAppDispatch, useAppSelector } from 'App/Store/hooks';
import { addPage, removePage } from 'App/Store/Pages/actions';
import { PagesReducerSelectors } from 'App/Store/Pages/selectors';

/** What the requests of a page's widgets mean for the page. */
export const usePageRequests = (uidPage: string, widgetCount: number) => {
  const dispatch = useAppDispatch();
  const sending = useAppSelector((state) => PagesReducerSelectors.getRequestCount(state, uidPage));
  const isRefreshing = useAppSelector((state) => PagesReducerSelectors.isRefreshing(state, uidPage));

  // The widgets send their first requests in ordinary effects, which come later.
  useLayoutEffect(() => {
    dispatch(addPage(uidPage));
    return () => {
      dispatch(removePage(uidPage));
    };
  }, [dispatch, uidPage]);

  const [seen, setSeen] = useState({ sending, hasAnswer: false });
  if (seen.sending !== sending) setSeen({ sending, hasAnswer: seen.hasAnswer || sending < seen.sending });

  return {
    isRefreshing,
    isLoading: !isRefreshing && sending > 0 && (seen.hasAnswer || sending < widgetCount - 1),
  };
};
