/**
 * Names the kinds of touch feedback; `play` returns nothing, so callers learn of no failure.
 */
export interface Haptics {
  play: (kind: 'selection' | 'light' | 'medium' | 'heavy' | 'success' | 'warning' | 'error') => void;
}
