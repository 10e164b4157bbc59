import { useEffect, useRef } from 'react';
import { BackHandler } from 'react-native';

/** While `active`, Android's back key belongs to the overlay. */
export const useBackKey = (active: boolean, onBack: () => void) => {
  const latest = useRef(onBack);
  latest.current = onBack;
  useEffect(() => {
    if (!active) return undefined;
    const listener = BackHandler.addEventListener('hardwareBackPress', () => {
      latest.current();
      return true;
    });
    return () => listener.remove();
  }, [active]);
};
