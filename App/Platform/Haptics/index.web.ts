/*
 * Plays feedback as vibration patterns, and does nothing where `navigator` or its `vibrate` is
 * missing.
 */
import type { Haptics as Contract } from './types';

/** Milliseconds of shaking and of rest in turns. */
const patterns: Record<Parameters<Contract['play']>[0], number[]> = {
  selection: [10],
  light: [15],
  medium: [25],
  heavy: [40],
  success: [15, 60, 25],
  warning: [25, 60, 25],
  error: [25, 50, 25, 50, 40],
};

export const Haptics: Contract = {
  play(kind) {
    // For `success` this shakes 15 ms, rests 60 and shakes 25.
    if (typeof navigator !== 'undefined') navigator.vibrate?.(patterns[kind]);
  },
};
