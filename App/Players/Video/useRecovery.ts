import { useRef, useState } from 'react';

import type { VideoProgress } from 'App/Platform/VideoPlayer';

/** Remembers where a video broke off, so that another try goes on from there. */
export const useRecovery = (bookmark = 0) => {
  const reached = useRef(bookmark);
  const [{ hasFailed, initialPosition }, setState] = useState({ hasFailed: false, initialPosition: bookmark });
  return {
    hasFailed,
    initialPosition,
    onProgress: ({ currentPosition }: VideoProgress) => {
      reached.current = currentPosition;
    },
    onError: () => setState({ hasFailed: true, initialPosition: reached.current }),
    tryAgain: () => setState({ hasFailed: false, initialPosition }),
  };
};
