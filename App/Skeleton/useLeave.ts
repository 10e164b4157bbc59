import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { useSteady } from 'App/Components/hooks/useSteady';

/** A screen's way out, which closes this one screen however often and however late it is taken. */
export const useLeave = () => {
  const navigation = useNavigation();
  const hasLeft = useRef(false);
  useEffect(
    () => () => {
      hasLeft.current = true;
    },
    [],
  );

  return useSteady(() => {
    if (hasLeft.current) return;
    hasLeft.current = true;
    // Another screen may have come to lie over this one while it waited for something; that one must stay.
    if (navigation.isFocused()) navigation.goBack();
    else navigation.addListener('focus', () => navigation.goBack());
  });
};
