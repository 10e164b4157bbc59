import { useCallback, useDeferredValue } from 'react';
import type { ReactElement, ReactNode } from 'react';
import { FlatList } from 'react-native';
import type { FlatListProps, ListRenderItem, ListRenderItemInfo } from 'react-native';

/** Entries that are drawn whole from the first. */
export const PLACEHOLDER_ITEMS = 4;
export const UPDATE_CELLS_BATCHING_PERIOD = 50;
/** Screens that are drawn above and below the visible one. */
export const WINDOW_SIZE_RATIO = 2;

type TakenOver =
  | 'data'
  | 'renderItem'
  | 'keyExtractor'
  | 'ItemSeparatorComponent'
  | 'ListHeaderComponent'
  | 'ListFooterComponent'
  | 'numColumns'
  | 'columnWrapperStyle'
  | 'onEndReached'
  | 'onEndReachedThreshold';

export interface PlaceholderListProps<Item> extends Pick<FlatListProps<Item>, TakenOver> {
  renderItem: ListRenderItem<Item>;
  /** Draws an entry that has only just come near, until there is time to draw it whole. */
  renderPlaceholderItem?: ListRenderItem<Item>;
  /** Height of every entry and of the gap between two: the list then knows where each one stands. */
  contentContainerSize?: { size: number; separatorSize: number };
  testID?: string;
}

interface CellProps {
  draw: () => ReactNode;
  drawPlaceholder: () => ReactNode;
}

const DeferredCell = ({ draw, drawPlaceholder }: CellProps) =>
  useDeferredValue(true, false) ? draw() : drawPlaceholder();

export const PlaceholderList = <Item,>({
  renderItem,
  renderPlaceholderItem,
  contentContainerSize,
  testID,
  ...rest
}: PlaceholderListProps<Item>) => {
  const drawCell = useCallback(
    (info: ListRenderItemInfo<Item>): ReactElement | null => {
      if (!renderPlaceholderItem || info.index < PLACEHOLDER_ITEMS) return <>{renderItem(info)}</>;
      return <DeferredCell draw={() => renderItem(info)} drawPlaceholder={() => renderPlaceholderItem(info)} />;
    },
    [renderItem, renderPlaceholderItem],
  );
  const size = contentContainerSize?.size ?? 0;
  const step = size + (contentContainerSize?.separatorSize ?? 0);
  return (
    <FlatList
      {...rest}
      testID={testID}
      renderItem={drawCell}
      getItemLayout={contentContainerSize && ((_, index) => ({ length: size, offset: step * index, index }))}
      initialNumToRender={PLACEHOLDER_ITEMS}
      updateCellsBatchingPeriod={UPDATE_CELLS_BATCHING_PERIOD}
      windowSize={2 * WINDOW_SIZE_RATIO + 1}
      showsVerticalScrollIndicator={false}
    />
  );
};
