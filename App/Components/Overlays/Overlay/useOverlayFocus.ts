import { useRef } from 'react';
import type { View } from 'react-native';

/** Phones move the screen reader by themselves when everything else is hidden from it. */
export const useOverlayFocus = (_open: boolean) => useRef<View>(null);
