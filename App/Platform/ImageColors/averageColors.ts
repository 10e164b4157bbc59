/*
 * Holds what both platforms share: writing channels as a hex colour, and a memory around a
 * platform's own reader. Promises are remembered, not results, so simultaneous questions about one
 * picture share one reading.
 */
import type { ImageColors } from './types';

/**
 * Rounds and clamps each channel: 300, -5 and 127.5 give "#ff0080".
 */
export const toHexColor = (channels: number[]) =>
  `#${channels
    .map((channel) =>
      Math.round(Math.min(255, Math.max(0, channel)))
        .toString(16)
        .padStart(2, '0'),
    )
    .join('')}`;

/** Remembers the answers; a failure is tried again the next time. */
export const createImageColors = (readAverage: (uri: string) => Promise<string>): ImageColors => {
  const answers = new Map<string, Promise<string>>();
  return {
    getAverageColor(uri) {
      const known = answers.get(uri);
      if (known) return known;
      const answer = readAverage(uri);
      answers.set(uri, answer);
      // Only forgets the failed answer; the caller still gets the rejection from `answer`.
      answer.catch(() => answers.delete(uri));
      return answer;
    },
  };
};
