import { useEffect, useState } from 'react';

import { useLoad } from 'App/Requests/useLoad';
import { getOpenGraph, resetOpenGraph } from 'App/Store/Contribute/actions';
import { ContributeReducerSelectors } from 'App/Store/Contribute/selectors';
import { useAppDispatch, useAppSelector } from 'App/Store/hooks';
import { getErrorCode } from 'App/Utils/Errors/ErrorHelpers';

const TYPING_PAUSE_MS = 300;
/** The platform's code for a link that it can't read. */
const INVALID_LINK = 1009;

/** Asks the platform about an address when the typing pauses. Its last word holds until the next. */
export const useLinkLookup = (url: string | undefined) => {
  const dispatch = useAppDispatch();
  const [lookUp] = useLoad(getOpenGraph);
  const [refusal, setRefusal] = useState<'shown' | 'hidden'>();

  // All screens share one preview: none takes over another's, or leaves its own behind.
  useEffect(() => {
    dispatch(resetOpenGraph());
    return () => void dispatch(resetOpenGraph());
  }, [dispatch]);

  useEffect(() => {
    if (!url) return undefined;
    const timer = setTimeout(
      () =>
        lookUp(url, {
          onSuccess: () => setRefusal(undefined),
          onError: ({ errorCaught }) =>
            setRefusal(Number(getErrorCode(errorCaught)) === INVALID_LINK ? 'shown' : undefined),
        }),
      TYPING_PAUSE_MS,
    );
    return () => clearTimeout(timer);
  }, [url, lookUp]);

  return {
    ogTags: useAppSelector(ContributeReducerSelectors.getOgTags),
    isRefused: refusal !== undefined,
    showsRefusal: refusal === 'shown',
    hideRefusal: () => setRefusal((last) => last && 'hidden'),
    forgetPreview: () => dispatch(resetOpenGraph()),
  };
};
