import { useEffect, useEffectEvent } from 'react';

import { addOverlay, answerBackKey } from './openOverlays';

/** In browsers the escape key does what the back key does on a phone. */
export const useBackKey = (active: boolean, onBack: () => void) => {
  const answer = useEffectEvent(() => onBack());
  useEffect(() => {
    if (!active) return undefined;
    const removeOverlay = addOverlay(() => answer());
    // Every open overlay listens; the first to hear of a key leaves nothing for the others.
    const onKeyDown = (event: KeyboardEvent) => {
      if (event.key !== 'Escape' || event.defaultPrevented || event.isComposing) return;
      event.preventDefault();
      answerBackKey();
    };
    // On the way down: text fields let no key out again.
    document.addEventListener('keydown', onKeyDown, true);
    return () => {
      removeOverlay();
      document.removeEventListener('keydown', onKeyDown, true);
    };
  }, [active]);
};
