import type { ReactElement } from 'react';

export interface RowListProps<Item> {
  data: readonly Item[];
  keyExtractor: (item: Item) => string;
  /** Gives the view a key. */
  renderItem: (item: Item) => ReactElement;
  /** Stands in for an item until there is time to draw it. */
  renderPlaceholder: (item: Item) => ReactElement;
  /** All rows are equally high, so that nothing has to be measured. */
  rowHeight: number;
  /** Between two rows. */
  rowGap?: number;
  columns?: number;
  columnGap?: number;
  footer?: ReactElement | undefined;
  onEndReached?: (() => void) | undefined;
}
