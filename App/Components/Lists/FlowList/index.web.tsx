import { startTransition, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { approach, contains, findRows, type RowRange } from '../rowRange';
import { useListPlace } from '../useListPlace.web';
import { Row } from './Row';
import { END_THRESHOLD, type FlowListProps, SCREENS_AHEAD } from './types';

const sum = (heights: readonly number[]) => heights.reduce((total, height) => total + height, 0);

/**
 * Rows of unequal height within whatever scrolls. Those near the screen stand between two blanks, which are as high as
 * the other rows were when last seen. Where a guess was wrong, the browser keeps the visible rows in their place.
 */
export const FlowList = <Item,>({
  data,
  keyExtractor,
  renderItem,
  estimatedRowHeight,
  footer,
  onEndReached,
}: FlowListProps<Item>) => {
  const keys = useMemo(() => data.map((item) => keyExtractor(item)), [data, keyExtractor]);
  const [measured] = useState(() => new Map<string, number>());
  const getHeights = () => keys.map((key) => measured.get(key) ?? estimatedRowHeight);
  const [drawn, setDrawn] = useState<RowRange>(() => ({
    first: 0,
    end: Math.ceil(window.innerHeight / estimatedRowHeight),
  }));
  /** The rows whose end was last reported: a reload may bring new ones that are no more than before. */
  const reportedEnd = useRef<readonly Item[]>(undefined);

  const box = useListPlace((top, { children }) => {
    keys.slice(drawn.first, drawn.end).forEach((key, place) => {
      const row = children[place + 1];
      if (row) measured.set(key, row.getBoundingClientRect().height);
    });
    const heights = getHeights();
    const screen = window.innerHeight;
    const visible = findRows(heights, -top, screen - top);
    const wanted = findRows(heights, -top - SCREENS_AHEAD * screen, screen - top + SCREENS_AHEAD * screen);
    const next = approach(drawn, wanted, visible);
    // Scrolling has outrun the drawing ahead: all that is missing on the screen comes at once.
    if (visible.first < visible.end && !contains(drawn, visible))
      setDrawn({ first: Math.min(next.first, visible.first), end: Math.max(next.end, visible.end) });
    else if (next.first < next.end && !contains(drawn, next)) startTransition(() => setDrawn(next));

    const isAtEnd = drawn.end >= keys.length && top + sum(heights) <= screen * (1 + END_THRESHOLD);
    if (isAtEnd && reportedEnd.current !== data) onEndReached?.();
    reportedEnd.current = isAtEnd ? data : undefined;
  });

  const heights = getHeights();
  return (
    <>
      <View ref={box}>
        <View style={[styles.noAnchor, { height: sum(heights.slice(0, drawn.first)) }]} />
        {data.slice(drawn.first, drawn.end).map((item, place) => (
          <Row key={keys[drawn.first + place]} item={item} index={drawn.first + place} renderItem={renderItem} />
        ))}
        <View style={[styles.noAnchor, { height: sum(heights.slice(drawn.end)) }]} />
      </View>
      <View style={styles.noAnchor}>{footer}</View>
    </>
  );
};

// The browser must hold a row in its place. Holding the footer would stay at the end and load page after page.
const noAnchor: object = { overflowAnchor: 'none' };

const styles = StyleSheet.create({ noAnchor });
