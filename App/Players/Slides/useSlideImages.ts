import { useEffect, useEffectEvent, useState } from 'react';

import { useSteady } from 'App/Components/hooks/useSteady';
import { useLoad } from 'App/Requests/useLoad';
import { useAppDispatch } from 'App/Store/hooks';
import { cacheImages } from 'App/Store/LearningObject/actions';

import { closeElements } from './deckRules';

interface SlideImages {
  /** The shrunk copy of a page, once it is there. */
  get: (page: number) => string | undefined;
  /** Nothing more will come by itself. */
  hasEnded: boolean;
  /** Counts the learner's tries: each gives the pictures that could not be shown another chance. */
  tries: number;
  tryAgain: () => void;
}

/** Has the deck's pictures shrunk and cached, those nearest to the open page first. */
export const useSlideImages = (sources: readonly { uri: string }[], page: number): SlideImages => {
  const dispatch = useAppDispatch();
  const [load, status] = useLoad(cacheImages);
  const [resized, setResized] = useState<ReadonlyMap<string, string>>(new Map());
  const [tries, setTries] = useState(0);
  const get = (index: number) => resized.get(sources[index]?.uri ?? '');

  const loadAllImages = () => {
    const missing = closeElements(page, sources.length).flatMap((index) => (get(index) ? [] : (sources[index] ?? [])));
    load({ sources: missing }, ({ uri, uriResized }) => setResized((known) => new Map(known).set(uri, uriResized)));
  };
  const loadIfMissing = useEffectEvent((uri: string | undefined) => {
    if (uri !== undefined && !resized.has(uri)) loadAllImages();
  });
  const openUri = sources[page]?.uri;
  useEffect(() => loadIfMissing(openUri), [openUri]);
  // The newest request ends the one before, so the rest of a closed deck is not fetched.
  useEffect(() => () => void dispatch(cacheImages({ sources: [] }, () => undefined)), [dispatch]);

  // Steady, since it may be called when the sources have been renewed.
  const tryAgain = useSteady(() => {
    setTries(tries + 1);
    loadAllImages();
  });
  return { get, hasEnded: status !== 'loading', tries, tryAgain };
};
