import { useState } from 'react';

/** The value, or the last one while there is none. A link in a page can open a second player, which empties the slice. */
export const useLastKnown = <Value extends object>(value: Value | undefined) => {
  const [last, setLast] = useState(value);
  if (value && value !== last) setLast(value);
  return value ?? last;
};
