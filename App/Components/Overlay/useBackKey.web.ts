import { useEffect, useEffectEvent } from 'react';

// The overlay opened last answers first.
const overlays: (() => void)[] = [];

const onKeyDown = (event: KeyboardEvent) => {
  if (event.key !== 'Escape' || event.defaultPrevented || event.isComposing) return;
  event.preventDefault();
  overlays.at(-1)?.();
};

/** In browsers the escape key does what the back key does on a phone. */
export const useBackKey = (active: boolean, onBack: () => void) => {
  const answer = useEffectEvent(() => onBack());
  useEffect(() => {
    if (!active) return undefined;
    const own = () => answer();
    // On the way down: text fields let no key out again.
    if (overlays.length === 0) document.addEventListener('keydown', onKeyDown, true);
    overlays.push(own);
    return () => {
      overlays.splice(overlays.indexOf(own), 1);
      if (overlays.length === 0) document.removeEventListener('keydown', onKeyDown, true);
    };
  }, [active]);
};
