import { useEffect, useEffectEvent, useMemo, useState } from 'react';

import { useSteady } from 'App/Components/hooks/useSteady';
import { useSnackbarContext } from 'App/Components/Overlays/Snackbar/context';
import { useTell } from 'App/Components/Overlays/Snackbar/useTell';
import { RECOVERY } from 'App/Navigation/EventBus';
import type { WidgetActions, WidgetQuestion, WidgetReference } from 'App/Store/core/widgetActions';
import { getHeld, type WidgetEntry } from 'App/Store/core/widgetSlice';
import { useAppSelector, useAppStore } from 'App/Store/hooks';
import type { RootState } from 'App/Store/rootReducer';
import { generateUUID } from 'App/Utils/Basics/TextHelpers';
import { isClientError } from 'App/Utils/Errors/ErrorHelpers';
import type { PageStatus, TaskFailure } from 'App/Utils/Errors/Failure';

import { useWidgetEvents } from './useWidgetEvents';
import type { WidgetPlace } from './Widget.types';

interface WidgetQuery<Query extends object, Data> {
  actions: WidgetActions<Query, Data>;
  select: (state: RootState, uidWidget: string) => WidgetEntry<Query, Data> | undefined;
  /** What the widget asks first, and again after a refresh. */
  query: NoInfer<Query>;
  /** What it asks when its page comes into view or is pulled down; without it, the last query or the first. */
  askAgain?: (last: NoInfer<Query>, isRefresh: boolean) => NoInfer<Query>;
  /** It loads when it appears, and not each time that its page comes into view. */
  loadsOnce?: boolean;
  /** Answers whether it has told the learner; otherwise the failure shows by itself. */
  onError?: (failure: TaskFailure) => boolean;
}

/** What `WidgetState` shows in a widget's place. */
export interface WidgetSource {
  status: PageStatus;
  /** The platform's own words for a failure. */
  reason?: string | undefined;
  /** The widget has the page to itself. */
  isAlone?: boolean;
  tryAgain: () => void;
}

interface RequestOptions {
  isQuiet?: boolean;
  onEnd?: (() => void) | undefined;
}

/** A widget's data: loaded when its page comes into view or is pulled down, and dropped when the widget goes. */
export const useWidgetData = <Query extends object, Data>(
  { uidPage, uidWidget, canShowLoadMore = false }: WidgetReference & Partial<Pick<WidgetPlace, 'canShowLoadMore'>>,
  { actions, select, query: firstQuery, askAgain, loadsOnce, onError }: WidgetQuery<Query, Data>,
) => {
  const store = useAppStore();
  const { showGenericErrorSnackbar } = useSnackbarContext();
  const tell = useTell();
  const [wordsOfRefusal, setWordsOfRefusal] = useState<string>();
  const entry = useAppSelector((state) => select(state, uidWidget));
  // Two requests can come before the widget is drawn again.
  const getEntry = () => select(store.getState(), uidWidget);
  const getQuery = () => getEntry()?.query ?? firstQuery;

  const tellFailure = useSteady((failure: TaskFailure, isQuiet: boolean) => {
    const words = isClientError(failure.code) ? failure.message : undefined;
    setWordsOfRefusal(words);
    const isTold = onError?.(failure);
    // Without data, the widget shows the failure in its place.
    if (isTold || isQuiet || getEntry()?.data === undefined) return;
    if (words) tell(words, { isError: true });
    else showGenericErrorSnackbar();
  });
  const request = (
    reason: WidgetQuestion<Query, Data>['reason'],
    query: Query,
    { isQuiet = false, onEnd }: RequestOptions = {},
  ): void => {
    const held = reason === 'refresh' ? undefined : getHeld(getEntry(), query);
    const callbacks = {
      onError: (failure: TaskFailure) => tellFailure(failure, isQuiet),
      onReconnect: () => request(reason, query, { isQuiet }),
    };
    // A lost connection, which is not told here, must not show them again.
    setWordsOfRefusal(undefined);
    store.dispatch({ ...actions.request({ uidPage, uidWidget, query, reason, held }, callbacks), onEnd });
  };

  const loadQuietly = useSteady((onEnd?: () => void) =>
    request('load', askAgain?.(getQuery(), false) ?? getQuery(), { isQuiet: true, onEnd }),
  );
  useWidgetEvents(uidPage, {
    onFocus: loadsOnce ? undefined : loadQuietly,
    onRefresh: () => request('refresh', askAgain?.(getQuery(), true) ?? firstQuery),
  });
  // Only what has failed goes again: the learner may be reading the rest.
  useWidgetEvents(RECOVERY, {
    onRefresh: () => {
      const asked = getEntry();
      if (asked?.status === 'failed') request(asked.reason, asked.query, { isQuiet: true });
    },
  });
  const onAppear = useEffectEvent(() => loadsOnce && loadQuietly());
  useEffect(() => {
    onAppear();
    return () => {
      store.dispatch(actions.cancel({ uidPage, uidWidget }));
    };
  }, [store, actions, uidPage, uidWidget]);

  const data = entry?.data;
  return {
    status: entry?.status ?? 'loading',
    reason: wordsOfRefusal,
    isAlone: !canShowLoadMore,
    data,
    /** New whenever the data are: the key of the layout that shows them. */
    dataKey: useMemo(() => (data === undefined ? '' : generateUUID()), [data]),
    /** What was asked last; the data may still be those of an earlier query. */
    query: entry?.query ?? firstQuery,
    /** Loads anew from the first page, with these changes to the query. */
    reload: useSteady((changes?: Partial<Query>) => request('load', { ...getQuery(), ...changes })),
    /** Loads as when the page comes into view: a failure isn't told. `onEnd` is called however the request ends. */
    loadAgain: loadQuietly,
    loadMore: useSteady(() => {
      if (getEntry()?.status !== 'loading' && getEntry()?.data !== undefined) request('more', getQuery());
    }),
    tryAgain: useSteady(() => request(getEntry()?.reason ?? 'load', getQuery())),
  };
};
