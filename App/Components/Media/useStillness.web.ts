import { startTransition, useEffect, useState } from 'react';

/** From one frame to the next, in points. Whoever looks at the rows scrolls more slowly. */
const FLYING_STEP = 20;
const REST_MS = 100;

const tops = new WeakMap<EventTarget, number>();
const waiting = new Set<() => void>();
/** Runs while a list is flying by. */
let rest: ReturnType<typeof setTimeout> | undefined;

const land = () => {
  clearTimeout(rest);
  rest = undefined;
  startTransition(() => {
    for (const proceed of waiting) proceed();
  });
};

const follow = ({ target }: Event) => {
  if (!(target instanceof Element)) return;
  const { scrollTop } = target;
  const step = Math.abs(scrollTop - (tops.get(target) ?? 0));
  tops.set(target, scrollTop);
  if (step > FLYING_STEP) {
    clearTimeout(rest);
    rest = setTimeout(land, REST_MS);
  } else if (rest !== undefined) land();
};

if (typeof window !== 'undefined') window.addEventListener('scroll', follow, { capture: true, passive: true });

/** Whether there is time for a picture: not while a list flies by, as its row would be gone before the picture comes. */
export const useStillness = () => {
  const [isStill, setIsStill] = useState(() => rest === undefined);
  useEffect(() => {
    if (isStill) return undefined;
    const proceed = () => setIsStill(true);
    waiting.add(proceed);
    // The list may have come to rest since the row was drawn.
    if (rest === undefined) proceed();
    return () => void waiting.delete(proceed);
  }, [isStill]);
  return isStill;
};
