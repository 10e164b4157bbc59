import type { ReactElement } from 'react';

export interface FlowListProps<Item> {
  data: readonly Item[];
  keyExtractor: (item: Item) => string;
  /**
   * Draws a row with its own margins. Keep the function steady: a new one draws all near rows again. A row that is far
   * from the screen is dropped with its state, so what is open or typed belongs to the list's owner.
   */
  renderItem: (item: Item, index: number) => ReactElement | null;
  /** Stands for the rows that have not been drawn yet; a rough guess will do. */
  estimatedRowHeight: number;
  footer?: ReactElement | undefined;
  /** The last row is near the screen. May come again while the next page is still loading. */
  onEndReached?: (() => void) | undefined;
}

/** Screens that are drawn above and below the visible one. */
export const SCREENS_AHEAD = 1;
/** How many screens before the last row `onEndReached` is called. */
export const END_THRESHOLD = 0.5;
