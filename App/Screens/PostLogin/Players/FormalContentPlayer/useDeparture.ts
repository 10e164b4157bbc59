import { useEffect, useRef, useState } from 'react';

import { useSteady } from 'App/Components/hooks/useSteady';
import { useGuardedWork } from 'App/Navigation/unfinishedWork';
import type { CoursePlayerHandle } from 'App/Players/shared/CoursePlayer';

const UNLOAD_MS = 2000;

interface Wait {
  timer: ReturnType<typeof setTimeout>;
  goOn: () => void;
  /** The link that has ended the package. */
  follow?: () => void;
}

/** Leaves the current object, for another one or for good, after its player has had its say. */
export const useDeparture = (leave: () => void) => {
  const player = useRef<CoursePlayerHandle>(null);
  const [isUnloading, setIsUnloading] = useState(false);
  const waiting = useRef<Wait>(undefined);
  useEffect(() => () => clearTimeout(waiting.current?.timer), []);

  const depart = useSteady((goOn: () => void) => {
    // A close during the wait changes where it ends, but doesn't cut the package's time short.
    if (waiting.current) waiting.current.goOn = goOn;
    else if (player.current?.unload) {
      const timer = setTimeout(() => {
        waiting.current?.goOn();
        waiting.current?.follow?.();
        waiting.current = undefined;
        setIsUnloading(false);
      }, UNLOAD_MS);
      waiting.current = { timer, goOn };
      setIsUnloading(true);
      player.current.unload();
    } else goOn();
  });
  const leaveForLink = useSteady((follow: () => void) => {
    const { confirmClose, unload } = player.current ?? {};
    if (confirmClose) return confirmClose(follow);
    if (!unload) return follow();
    // The link may open over the player, and a package that has ended is nothing to come back to.
    depart(leave);
    if (waiting.current) waiting.current.follow = follow;
  });
  const askFirst = useGuardedWork(true, leaveForLink);
  const close = useSteady(() => {
    const { stepBack, confirmClose } = player.current ?? {};
    (stepBack ?? (confirmClose ? askFirst : depart))(leave);
  });

  return { player, isUnloading, depart, close };
};
