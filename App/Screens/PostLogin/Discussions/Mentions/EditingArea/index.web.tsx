import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';

import type { EditingAreaProps } from './types';

/** A press on a button would take the focus from the text before the button hears of it. */
const keepFocus = (event: MouseEvent) => {
  if (!(event.target instanceof HTMLTextAreaElement)) event.preventDefault();
};

/** Holds a text control and the controls that belong to it. Editing ends when the focus moves on within the page. */
export const EditingArea = ({ onEndEditing, style, children }: EditingAreaProps) => {
  const view = useRef<View>(null);
  const end = useEffectEvent(() => onEndEditing?.());
  useEffect(() => {
    // In the browser a view is an element.
    const area = view.current as unknown as HTMLElement;
    let timer: ReturnType<typeof setTimeout> | undefined;
    // Only afterwards is it known where the focus went. A window that is left keeps its active element.
    const onFocusOut = () => {
      clearTimeout(timer);
      timer = setTimeout(() => area.contains(document.activeElement) || end());
    };
    area.addEventListener('mousedown', keepFocus);
    area.addEventListener('focusout', onFocusOut);
    return () => {
      clearTimeout(timer);
      area.removeEventListener('mousedown', keepFocus);
      area.removeEventListener('focusout', onFocusOut);
    };
  }, []);
  return (
    <View ref={view} style={style}>
      {children}
    </View>
  );
};
