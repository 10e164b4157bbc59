import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/** While `active`, Android's back key belongs to the overlay. */
export const useBackKey = (active: boolean, onBack: () => void) => {
  const listen = useEffectEvent(() => {
    onBack();
    return true;
  });
  useEffect(() => {
    if (!active) return undefined;
    const listener = BackHandler.addEventListener('hardwareBackPress', () => listen());
    return () => listener.remove();
  }, [active]);
};
