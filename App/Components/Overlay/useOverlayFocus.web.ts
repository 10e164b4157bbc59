import { useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';

/** Moves the keyboard into the overlay and, when it closes, back to where it was. */
export const useOverlayFocus = (open: boolean) => {
  const ref = useRef<View>(null);
  const before = useRef<Element | null>(null);
  // While rendering, since the browser takes the focus away as soon as what lies behind is inert.
  if (open && !before.current) before.current = document.activeElement;
  useLayoutEffect(() => {
    if (open) {
      const overlay = ref.current as unknown as HTMLElement | null;
      if (!overlay?.contains(document.activeElement)) overlay?.focus({ preventScroll: true });
      return;
    }
    const target = before.current;
    before.current = null;
    if (target instanceof HTMLElement && target.isConnected && target !== document.body) target.focus({ preventScroll: true });
  }, [open]);
  return ref;
};
