import { useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';

import { focusScreen } from 'App/Components/Accessibility/focusScreen';

/** Moves the keyboard into the overlay and, when it closes, back to where it was. */
export const useOverlayFocus = (open: boolean) => {
  const ref = useRef<View>(null);
  useLayoutEffect(() => {
    if (!open) return undefined;
    const before = document.activeElement;
    const overlay = ref.current as unknown as HTMLElement | null;
    if (!overlay?.contains(before)) overlay?.focus({ preventScroll: true });
    return () => {
      // Not at once: at the end of its commit React gives the focus back to what had it before.
      queueMicrotask(() => {
        const { activeElement } = document;
        const isFree = activeElement === document.body || overlay?.contains(activeElement);
        if (!isFree) return;
        if (before instanceof HTMLElement) before.focus({ preventScroll: true });
        // The overlay has led to another screen, or what had opened it is gone.
        if (before === document.body || document.activeElement !== before) focusScreen();
      });
    };
  }, [open]);
  return ref;
};
