import { useCallback, useMemo, useState } from 'react';

import { useSteady } from 'App/Components/hooks/useSteady';
import type { PageStatus } from 'App/Utils/Errors/Failure';

import type { LoadMoreData } from './LayoutModels.types';

interface Paging {
  /** More comes by a button, as beside other widgets; otherwise by scrolling to the end. */
  hasButton: boolean;
  /** With a button: how many items show at first and with each press. All that are loaded without it. */
  step?: number;
  /** Present while the platform has more than what is loaded. */
  next?: { load: () => void; status: PageStatus } | undefined;
}

/** The items that a list shows, and its way to more: first those that are loaded, then the platform's next page. */
export const usePagedList = <Item>(all: readonly Item[], { hasButton, step = Infinity, next }: Paging) => {
  const [limit, setLimit] = useState(step);
  const items = useMemo(() => (hasButton && all.length > limit ? all.slice(0, limit) : all), [all, hasButton, limit]);
  const isCut = items.length < all.length;

  const showMore = useSteady(() => {
    setLimit(items.length + step);
    if (!isCut) next?.load();
  });

  /** How long the list was when it last went on by itself; none once it has grown, or begun anew. */
  const [lengthAtEnd, setLengthAtEnd] = useState<number>();
  if (lengthAtEnd !== undefined && lengthAtEnd !== all.length) setLengthAtEnd(undefined);
  const reachEnd = useSteady(() => {
    if (next?.status === 'ready') setLengthAtEnd(all.length);
    next?.load();
  });

  // After a failure the end of the list is in view already, and only a button can ask again. After a page that has
  // brought nothing new the list would ask for ever.
  const isStuck = next?.status === 'ready' && lengthAtEnd === all.length;
  const needsButton = hasButton || isStuck || next?.status === 'failed';
  const isLoading = !isCut && next?.status === 'loading';
  const loadMoreData: LoadMoreData | undefined =
    (needsButton || isLoading) && (isCut || next) ? { onPressLoadMore: showMore, isLoading } : undefined;

  return {
    items,
    loadMoreData,
    onEndReached: next && !needsButton ? reachEnd : undefined,
    /** Shows the first step alone again. */
    reset: useCallback(() => setLimit(step), [step]),
  };
};
