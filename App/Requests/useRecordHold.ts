import { useEffect } from 'react';

import type { StoreAction } from 'App/Store/core/action';
import { useAppDispatch } from 'App/Store/hooks';

/** By record: how many screens show it. */
const holders = new Map<string, number>();

/** Forgets a record when the last screen that shows it has gone. `create` makes the action that does so. */
export const useRecordHold = (create: (id: string) => StoreAction, id: string) => {
  const dispatch = useAppDispatch();
  useEffect(() => {
    const forget = create(id);
    const key = `${forget.type} ${id}`;
    const hold = (change: number) => {
      const count = (holders.get(key) ?? 0) + change;
      if (count > 0) holders.set(key, count);
      else holders.delete(key);
      return count;
    };
    hold(1);
    return () => {
      if (hold(-1) === 0) dispatch(forget);
    };
  }, [dispatch, create, id]);
};
