import { useCallback } from 'react';
import { FlatList, type ListRenderItem, useWindowDimensions } from 'react-native';

import { Row } from './Row';
import { END_THRESHOLD, type FlowListProps, SCREENS_AHEAD } from './types';

/**
 * Rows of unequal height within something that scrolls: only those near the screen are drawn. What scrolls has to be a
 * `FlatList`, as pages and the parallax layout are; a plain scroll view doesn't tell the rows where they stand.
 */
export const FlowList = <Item,>({
  data,
  keyExtractor,
  renderItem,
  estimatedRowHeight,
  footer,
  onEndReached,
}: FlowListProps<Item>) => {
  const rowsOnScreen = Math.ceil(useWindowDimensions().height / estimatedRowHeight);
  const renderRow: ListRenderItem<Item> = useCallback(
    ({ item, index }) => <Row item={item} index={index} renderItem={renderItem} />,
    [renderItem],
  );
  return (
    <FlatList
      data={data}
      keyExtractor={keyExtractor}
      renderItem={renderRow}
      initialNumToRender={rowsOnScreen}
      maxToRenderPerBatch={rowsOnScreen}
      // One more than in the browser: here scrolling doesn't wait for the script that draws the rows.
      windowSize={2 * (SCREENS_AHEAD + 1) + 1}
      ListFooterComponent={footer}
      onEndReached={onEndReached && (() => onEndReached())}
      onEndReachedThreshold={END_THRESHOLD}
    />
  );
};
