import { useState } from 'react';

/** A value that the component may change by itself, until its owner gives another one. */
export const useOwnCopy = <Value>(given: Value) => {
  const [value, setValue] = useState(given);
  const [lastGiven, setLastGiven] = useState(given);
  if (given !== lastGiven) {
    setLastGiven(given);
    setValue(given);
  }
  return [value, setValue] as const;
};
