import { useIsFocused } from '@react-navigation/native';
import type { Dayjs } from 'dayjs';
import { useEffect, useState } from 'react';

import { dayjs } from 'App/I18n/dates';
import { AppActivity } from 'App/Platform/AppActivity';

const TICK = 15_000;

/** The present time, renewed while the screen is in view and at once when the learner comes back to it. */
export const useNow = (): Dayjs => {
  const isFocused = useIsFocused();
  const [now, setNow] = useState(() => dayjs());
  useEffect(() => {
    if (!isFocused) return undefined;
    const tick = () => setNow(dayjs());
    tick();
    const timer = setInterval(tick, TICK);
    const stopListening = AppActivity.addListener(tick);
    return () => {
      clearInterval(timer);
      stopListening();
    };
  }, [isFocused]);
  return now;
};
