import { useNavigation } from '@react-navigation/native';
import { useEffect, useId, useRef } from 'react';

import { useSteady } from 'App/Components/hooks/useSteady';
import { KeepAwake } from 'App/Platform/KeepAwake';

/** Keeps the display on while a player is open, and gives the way out, which closes one screen however often it is taken. */
export const usePlayerScreen = () => {
  const navigation = useNavigation();
  const owner = useId();
  const hasLeft = useRef(false);
  useEffect(() => {
    KeepAwake.activate(owner);
    return () => {
      hasLeft.current = true;
      KeepAwake.deactivate(owner);
    };
  }, [owner]);

  return useSteady(() => {
    if (hasLeft.current) return;
    hasLeft.current = true;
    // Another screen may have come to lie over the player while a package had its time; that one must stay.
    if (navigation.isFocused()) navigation.goBack();
    else navigation.addListener('focus', () => navigation.goBack());
  });
};
