import { useCallback, useMemo } from 'react';
import type { ReactElement } from 'react';
import { View } from 'react-native';

import { END_THRESHOLD } from 'App/Components/Lists/FlowList/types';
import { PlaceholderList } from 'App/Components/Lists/PlaceholderList';

import type { RowListProps } from './RowList.types';

/** Rows of equal height within a page: only those near the screen are drawn. */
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
  const isGrid = columns > 1;
  const rowStyle = useMemo(
    () => ({ height: rowHeight, marginBottom: rowGap, columnGap }),
    [rowHeight, rowGap, columnGap],
  );
  const place = useCallback(
    (view: ReactElement) => (isGrid ? view : <View style={rowStyle}>{view}</View>),
    [isGrid, rowStyle],
  );
  const renderCell = useCallback(({ item }: { item: Item }) => place(renderItem(item)), [place, renderItem]);
  const renderPlaceholderCell = useCallback(
    ({ item }: { item: Item }) => place(renderPlaceholder(item)),
    [place, renderPlaceholder],
  );
  return (
    <PlaceholderList
      // A list keeps its number of columns for life.
      key={columns}
      data={data}
      keyExtractor={keyExtractor}
      numColumns={columns}
      columnWrapperStyle={isGrid ? rowStyle : undefined}
      renderItem={renderCell}
      renderPlaceholderItem={renderPlaceholderCell}
      contentContainerSize={{ size: rowHeight + rowGap, separatorSize: 0 }}
      ListFooterComponent={footer}
      onEndReached={onEndReached}
      onEndReachedThreshold={END_THRESHOLD}
    />
  );
};
