import { useEffect } from 'react';

import { getOpenGraph, resetOpenGraph } from 'App/Store/Contribute/actions';
import { ContributeReducerSelectors } from 'App/Store/Contribute/selectors';
import { useAppDispatch, useAppSelector } from 'App/Store/hooks';

/** The preview of a link, or none for "" and after a failed lookup. The last one stays while the next is looked up. */
export const useLinkPreview = (url: string) => {
  const dispatch = useAppDispatch();
  // All screens share one preview: none takes over another's, or leaves its own behind.
  useEffect(() => {
    dispatch(resetOpenGraph());
    return () => void dispatch(resetOpenGraph());
  }, [dispatch]);
  useEffect(() => {
    dispatch(url ? getOpenGraph(url) : resetOpenGraph());
  }, [dispatch, url]);
  return useAppSelector(ContributeReducerSelectors.getOgTags);
};
