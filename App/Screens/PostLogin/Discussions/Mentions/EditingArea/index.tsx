import { useEffect, useEffectEvent } from 'react';
import { Keyboard, View } from 'react-native';

import type { EditingAreaProps } from './types';

/** Holds a text control and the controls that belong to it. Editing ends when the keyboard goes. */
export const EditingArea = ({ onEndEditing, style, children }: EditingAreaProps) => {
  const end = useEffectEvent(() => onEndEditing?.());
  useEffect(() => {
    const subscription = Keyboard.addListener('keyboardDidHide', () => end());
    return () => subscription.remove();
  }, []);
  // With a keyboard of keys there is none on the screen that could go.
  return (
    <View style={style} onBlur={() => onEndEditing?.()}>
      {children}
    </View>
  );
};
