import { useDeferredValue } from 'react';

/** How much of a list to draw: its beginning in the frame of the press, the rest while the sheet slides in. */
export const useFirstThenAll = (first: number) => useDeferredValue(Infinity, first);
