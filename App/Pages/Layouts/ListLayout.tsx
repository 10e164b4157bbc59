import { memo, useCallback } from 'react';
import { useWindowDimensions } from 'react-native';

import { useSteady } from 'App/Components/hooks/useSteady';
import type { CardData } from 'App/Pages/Cards/CardData.types';
import { getRowHeight } from 'App/Pages/Cards/cardMetrics';
import { ListItem } from 'App/Pages/Cards/ListItem';
import { RowPlaceholder } from 'App/Pages/Cards/RowPlaceholder';

import { LayoutColumn } from './LayoutColumn';
import { listLayoutViewModelAreEqual } from './layoutModelEquality';
import type { ListLayoutModel } from './LayoutModels.types';
import { LoadMoreFooter } from './LoadMoreFooter';
import { RowList } from './RowList';
import { useLayoutParams } from './useLayoutParams';

type RowsProps = Pick<
  ListLayoutModel,
  'listItems' | 'listItemsUUID' | 'loadMoreData' | 'onPressListItem' | 'onEndReached'
>;

const getKey = ({ id }: CardData) => id;

// New records may bring new handlers; a row that looks the same isn't drawn again for them.
const isSameList = (before: RowsProps, after: RowsProps) =>
  before.listItems === after.listItems && listLayoutViewModelAreEqual(before, after);

const Rows = memo(({ listItems, loadMoreData, onPressListItem, onEndReached }: RowsProps) => {
  const { widgetWidth } = useLayoutParams();
  const rowHeight = getRowHeight(widgetWidth, useWindowDimensions().fontScale);
  const renderRow = useCallback(
    (data: CardData) => <ListItem key={data.id} data={data} width={widgetWidth} onPressCard={onPressListItem} />,
    [widgetWidth, onPressListItem],
  );
  const renderPlaceholder = useCallback(
    (data: CardData) => <RowPlaceholder key={data.id} width={widgetWidth} />,
    [widgetWidth],
  );
  return (
    <RowList
      data={listItems}
      keyExtractor={getKey}
      renderItem={renderRow}
      renderPlaceholder={renderPlaceholder}
      rowHeight={rowHeight}
      onEndReached={onEndReached}
      footer={loadMoreData ? <LoadMoreFooter {...loadMoreData} /> : undefined}
    />
  );
}, isSameList);

/** Items below one another, one in each row. */
export const ListLayout = ({
  filterHeaderProps,
  listItems,
  listItemsUUID,
  loadMoreData,
  onPressListItem,
  onEndReached,
  renderEmptySlate,
}: ListLayoutModel) => {
  const press = useSteady(onPressListItem);
  const reachEnd = useSteady(onEndReached);
  return (
    <LayoutColumn filterHeaderProps={filterHeaderProps} hasGround={listItems.length > 0}>
      {listItems.length > 0 ? (
        <Rows
          listItems={listItems}
          listItemsUUID={listItemsUUID}
          loadMoreData={loadMoreData}
          onPressListItem={press}
          onEndReached={reachEnd}
        />
      ) : (
        renderEmptySlate()
      )}
    </LayoutColumn>
  );
};
