import { memo, startTransition, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import type { RowListProps } from './RowList.types';

interface Range {
  first: number;
  /** The first row that is not in it any more. */
  end: number;
}

/** Rows drawn beyond the screen on either side. */
const ROWS_AHEAD = 4;
/** Drawn with the list itself, so that there is something to see at once. */
const FIRST_ROWS = 1;

const holds = ({ first, end }: Range, row: number) => row >= first && row < end;
const contains = (outer: Range, inner: Range) => outer.first <= inner.first && outer.end >= inner.end;

/** One row closer to `wanted`, what is visible first: a step that fits between two frames. Rows that are far away go with it. */
const approach = (drawn: Range, wanted: Range, visible: Range): Range => {
  const first = Math.max(drawn.first, wanted.first);
  const end = Math.min(drawn.end, wanted.end);
  if (first >= end) return { first: visible.first, end: Math.min(visible.first + 1, wanted.end) };
  if (end < visible.end) return { first, end: end + 1 };
  if (first > visible.first) return { first: first - 1, end };
  if (end < wanted.end) return { first, end: end + 1 };
  return first > wanted.first ? { first: first - 1, end } : drawn;
};

const isElement = (view: unknown): view is HTMLElement => view instanceof HTMLElement;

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
  onEndReachedThreshold = 0.5,
}: RowListProps<Item>) => {
  const step = rowHeight + rowGap;
  const count = Math.ceil(data.length / columns);
  const box = useRef<View>(null);
  const [drawn, setDrawn] = useState<Range>({ first: 0, end: FIRST_ROWS });
  /** On the screen, perhaps before there was time to draw it. */
  const [awaited, setAwaited] = useState<Range>({ first: 0, end: 0 });
  /** How many items there were when the end was last reported. */
  const reportedEnd = useRef(0);

  const follow = useEffectEvent(() => {
    const node: unknown = box.current;
    if (!isElement(node)) return;
    const { top, width } = node.getBoundingClientRect();
    // Under another screen the page has no place at all.
    if (width === 0) return;
    const screen = window.innerHeight;
    const clamp = (row: number) => Math.min(Math.max(row, 0), count);
    const visible = { first: clamp(Math.floor(-top / step)), end: clamp(Math.ceil((screen - top) / step)) };
    const next = approach(
      drawn,
      { first: clamp(visible.first - ROWS_AHEAD), end: clamp(visible.end + ROWS_AHEAD) },
      visible,
    );
    if (!contains(drawn, visible) && !contains(awaited, visible)) setAwaited(visible);
    if (!contains(drawn, next)) startTransition(() => setDrawn(next));
    const isAtEnd = top + count * step <= screen * (1 + onEndReachedThreshold);
    if (isAtEnd && reportedEnd.current !== data.length) onEndReached?.();
    reportedEnd.current = isAtEnd ? data.length : 0;
  });

  // One step in a frame, even if there is time for more: the browser would lay all of them out together.
  const frame = useRef(0);
  const followInNextFrame = useEffectEvent(() => {
    cancelAnimationFrame(frame.current);
    frame.current = requestAnimationFrame(follow);
  });
  useEffect(() => {
    followInNextFrame();
    return () => cancelAnimationFrame(frame.current);
  });
  useEffect(() => {
    // Scrolling doesn't bubble, but it can be watched on its way down to whatever scrolls.
    window.addEventListener('scroll', followInNextFrame, { capture: true, passive: true });
    window.addEventListener('resize', followInNextFrame);
    return () => {
      window.removeEventListener('scroll', followInNextFrame, { capture: true });
      window.removeEventListener('resize', followInNextFrame);
    };
  }, []);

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
