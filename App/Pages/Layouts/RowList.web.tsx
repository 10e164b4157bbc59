import { memo, startTransition, useRef, useState } from 'react';
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { END_THRESHOLD } from 'App/Components/Lists/FlowList/types';
import { approach, contains, type RowRange } from 'App/Components/Lists/rowRange';
import { useListPlace } from 'App/Components/Lists/useListPlace.web';

import type { RowListProps } from './RowList.types';

/** Rows drawn beyond the screen on either side. */
const ROWS_AHEAD = 4;
/** Drawn with the list itself, so that there is something to see at once. */
const FIRST_ROWS = 1;

const holds = ({ first, end }: RowRange, row: number) => row >= first && row < end;

interface RowProps<Item> extends Pick<RowListProps<Item>, 'renderItem' | 'columnGap'> {
  items: readonly Item[];
  top: number;
  height: number;
}

const isSameRow = <Item,>(before: RowProps<Item>, after: RowProps<Item>) =>
  before.top === after.top &&
  before.height === after.height &&
  before.columnGap === after.columnGap &&
  before.renderItem === after.renderItem &&
  before.items.length === after.items.length &&
  before.items.every((item, place) => item === after.items[place]);

const DrawnRow = <Item,>({ items, top, height, columnGap, renderItem }: RowProps<Item>) => (
  <View style={[styles.row, { top, height, columnGap }]}>{items.map(renderItem)}</View>
);
// `memo` forgets that the component is generic.
const Row = memo(DrawnRow, isSameRow) as typeof DrawnRow;

/**
 * Rows of equal height within a page. Only those near the screen are drawn, one in a frame and in the pauses of
 * the browser, so that scrolling never waits for them. The list finds out by itself where it stands, whatever scrolls it.
 */
export const RowList = <Item,>({
  data,
  keyExtractor,
  renderItem,
  renderPlaceholder,
  rowHeight,
  rowGap = 0,
  columns = 1,
  columnGap = 0,
  footer,
  onEndReached,
}: RowListProps<Item>) => {
  const step = rowHeight + rowGap;
  const count = Math.ceil(data.length / columns);
  const [drawn, setDrawn] = useState<RowRange>({ first: 0, end: FIRST_ROWS });
  /** On the screen, perhaps before there was time to draw it. */
  const [awaited, setAwaited] = useState<RowRange>({ first: 0, end: 0 });
  /** The items whose end was last reported: a reload may bring new ones that are no more than before. */
  const reportedEnd = useRef<readonly Item[]>(undefined);

  const box = useListPlace((top) => {
    const screen = window.innerHeight;
    const clamp = (row: number) => Math.min(Math.max(row, 0), count);
    // Of a list that is far away, no row is near.
    const first = Math.floor(-top / step);
    const end = Math.ceil((screen - top) / step);
    const visible = { first: clamp(first), end: clamp(end) };
    const next = approach(drawn, { first: clamp(first - ROWS_AHEAD), end: clamp(end + ROWS_AHEAD) }, visible);
    if (!contains(drawn, visible) && !contains(awaited, visible)) setAwaited(visible);
    if (!contains(drawn, next)) startTransition(() => setDrawn(next));
    const isAtEnd = top + count * step <= screen * (1 + END_THRESHOLD);
    if (isAtEnd && reportedEnd.current !== data) onEndReached?.();
    reportedEnd.current = isAtEnd ? data : undefined;
  });

  const rows: ReactElement[] = [];
  const drawRow = (row: number, draw: (item: Item) => ReactElement) => {
    const items = data.slice(row * columns, (row + 1) * columns);
    const [item] = items;
    if (item !== undefined)
      rows.push(
        <Row
          key={keyExtractor(item)}
          items={items}
          top={row * step}
          height={rowHeight}
          columnGap={columnGap}
          renderItem={draw}
        />,
      );
  };
  // From top to bottom: a row that is drawn in the place of its outline must not make React move all others.
  for (let row = Math.min(drawn.first, awaited.first); row < Math.max(drawn.end, awaited.end); row += 1) {
    if (holds(drawn, row)) drawRow(row, renderItem);
    else if (holds(awaited, row)) drawRow(row, renderPlaceholder);
  }
  return (
    <>
      <View ref={box} style={{ height: count * step }}>
        {rows}
      </View>
      {footer}
    </>
  );
};

// What changes in a row moves nothing outside it, which spares the browser the layout of the page.
const contained: object = { contain: 'layout style' };

const styles = StyleSheet.create({
  row: { ...contained, position: 'absolute', start: 0, end: 0, flexDirection: 'row' },
});
