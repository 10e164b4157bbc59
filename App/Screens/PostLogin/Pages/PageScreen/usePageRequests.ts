import { useLayoutEffect, useState } from 'react';

import { useAppDispatch, useAppSelector } from 'App/Store/hooks';
import { addPage, removePage } from 'App/Store/Pages/actions';
import { PagesReducerSelectors } from 'App/Store/Pages/selectors';

/** What the requests of a page's widgets mean for the page. */
export const usePageRequests = (uidPage: string, widgetCount: number) => {
  const dispatch = useAppDispatch();
  const record = useAppSelector((state) => PagesReducerSelectors.getPagesData(state)[uidPage]);
  const { sendingRequestCounter: sending = 0, refreshCounter = 0 } = record ?? {};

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
    isRefreshing: refreshCounter > 0,
    isLoading: refreshCounter === 0 && sending > 0 && (seen.hasAnswer || sending < widgetCount - 1),
  };
};
