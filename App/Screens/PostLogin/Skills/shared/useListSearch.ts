import { useEffect, useEffectEvent, useState } from 'react';

import { useDelayedCall } from 'App/Components/hooks/useDelayedCall';
import { useLoad } from 'App/Requests/useLoad';
import type { AnyRequest } from 'App/Store/core/action';
import type { ActionCallbacks, LoadStatus } from 'App/Utils/Errors/Failure';

const TYPING_PAUSE_MS = 300;
const MIN_SEARCH_LENGTH = 3;

/** A shorter text asks for the list that the screen opens with. */
const toQuery = (text: string) => (text.length < MIN_SEARCH_LENGTH ? '' : text);

interface Options {
  /** Without it nothing is listed until somebody searches. */
  hasOpeningList: boolean;
}

export interface ListSearch<Item> {
  searchText: string;
  onChangeText: (text: string) => void;
  status: LoadStatus;
  items: readonly Item[];
  /** What `items` are the results of; empty for the opening list. */
  textSearched: string;
  onTryAgain: () => void;
}

/** A field and the list of what it finds. `create` makes the request for a text, which is empty for the opening list. */
export const useListSearch = <Item>(
  create: (text: string, callbacks: ActionCallbacks<Item[]>) => AnyRequest,
  { hasOpeningList }: Options,
): ListSearch<Item> => {
  const [searchText, setSearchText] = useState('');
  // By the text they answer: no list can show under another one, in whatever order they arrive.
  const [answers, setAnswers] = useState<ReadonlyMap<string, readonly Item[]>>(
    () => new Map(hasOpeningList ? [] : [['', []]]),
  );
  const [lastAsked, setLastAsked] = useState('');
  const [load, loadStatus] = useLoad(create);
  const send = (text: string) =>
    load(text, { onSuccess: (items) => setAnswers((last) => new Map(last).set(text, items)) });
  const ask = (text: string) => {
    setLastAsked(text);
    send(text);
  };
  const delayed = useDelayedCall(ask, TYPING_PAUSE_MS);

  const start = useEffectEvent(() => {
    if (hasOpeningList) send('');
    return delayed.cancel;
  });
  useEffect(() => start(), []);

  const query = toQuery(searchText);
  const items = answers.get(query);
  const hasFailed = loadStatus === 'failed' && lastAsked === query;
  return {
    searchText,
    status: items ? 'ready' : hasFailed ? 'failed' : 'loading',
    items: items ?? [],
    textSearched: query,
    onTryAgain() {
      delayed.cancel();
      ask(query);
    },
    onChangeText(text) {
      setSearchText(text);
      const next = toQuery(text);
      const isUnderWay = loadStatus === 'loading' && lastAsked === next;
      if (answers.has(next) || isUnderWay) delayed.cancel();
      else delayed.call(next);
    },
  };
};
