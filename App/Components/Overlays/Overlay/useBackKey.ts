import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

import { addOverlay, answerBackKey } from './openOverlays';

/** While `active`, Android's back key belongs to the overlay. */
export const useBackKey = (active: boolean, onBack: () => void) => {
  const answer = useEffectEvent(() => onBack());
  useEffect(() => {
    if (!active) return undefined;
    const removeOverlay = addOverlay(() => answer());
    const listener = BackHandler.addEventListener('hardwareBackPress', () => answerBackKey());
    return () => {
      removeOverlay();
      listener.remove();
    };
  }, [active]);
};
