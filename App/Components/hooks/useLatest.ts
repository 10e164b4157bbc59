import { useInsertionEffect, useRef } from 'react';

/** The newest value, for functions that are made once and called later. */
export const useLatest = <Value>(value: Value) => {
  const latest = useRef(value);
  useInsertionEffect(() => {
    latest.current = value;
  });
  return latest;
};
