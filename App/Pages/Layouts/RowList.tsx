import { useCallback } from 'react';
import { View } from 'react-native';

import { PlaceholderList } from 'App/Components/PlaceholderList';

import type { RowListProps } from './RowList.types';

/** Rows of equal height within a page: only those near the screen are drawn. */
export const RowList = <Item,>({
  data, keyExtractor, renderItem, renderPlaceholder, rowHeight, rowGap = 0, columns = 1, columnGap = 0, footer, onEndReached, onEndReachedThreshold = 0.5,
}: RowListProps<Item>) => {
  const renderCell = useCallback(({ item }: { item: Item }) => renderItem(item), [renderItem]);
  const renderPlaceholderCell = useCallback(({ item }: { item: Item }) => renderPlaceholder(item), [renderPlaceholder]);
  return (
    <PlaceholderList
      // A list keeps its number of columns for life.
      key={columns}
      data={data}
      keyExtractor={keyExtractor}
      numColumns={columns}
      columnWrapperStyle={columns > 1 ? { height: rowHeight, marginBottom: rowGap, columnGap } : undefined}
      renderItem={renderCell}
      renderPlaceholderItem={renderPlaceholderCell}
      ItemSeparatorComponent={columns === 1 && rowGap > 0 ? () => <View style={{ height: rowGap }} /> : undefined}
      contentContainerSize={{ size: rowHeight, separatorSize: rowGap }}
      ListFooterComponent={footer}
      onEndReached={onEndReached}
      onEndReachedThreshold={onEndReachedThreshold}
    />
  );
};
