import { memo, useCallback } from 'react';
import { StyleSheet, View } from 'react-native';

import { PlaceholderList } from 'App/Components/PlaceholderList';
import { Card } from 'App/Pages/Cards/Card';
import type { CardData } from 'App/Pages/Cards/CardData.types';
import { CardPlaceholder } from 'App/Pages/Cards/CardPlaceholder';
import { useSteady } from 'App/Pages/Cards/useSteady';
import { LayoutMetrics } from 'App/Theme/Metrics';

import { FilterHeader } from './FilterHeader';
import type { GridLayoutModel } from './LayoutModels.types';
import { LoadMoreFooter } from './LoadMoreFooter';
import { gridLayoutViewModelAreEqual } from './layoutModelEquality';
import { useLayoutParams } from './useLayoutParams';

type GridProps = Pick<GridLayoutModel, 'cards' | 'cardsUUID' | 'loadMoreData' | 'onPressCard' | 'onEndReached'>;

const getKey = ({ id }: CardData) => id;

const Grid = memo(({ cards, loadMoreData, onPressCard, onEndReached }: GridProps) => {
  const { card, grid } = useLayoutParams();
  const { width, height } = card;
  const renderCard = useCallback(({ item }: { item: CardData }) => <Card data={item} width={width} onPressCard={onPressCard} />, [width, onPressCard]);
  const renderPlaceholder = useCallback(() => <CardPlaceholder width={width} height={height} />, [width, height]);
  const rowHeight = height + LayoutMetrics.CARD_BOTTOM_PADDING;
  return (
    <View style={[styles.grid, { width: grid.width }]}>
      <PlaceholderList
        // The number of columns is fixed for the life of a list.
        key={grid.cardsForColumn}
        data={cards}
        keyExtractor={getKey}
        numColumns={grid.cardsForColumn}
        columnWrapperStyle={grid.cardsForColumn > 1 ? { height: rowHeight, gap: card.separator.width } : undefined}
        renderItem={renderCard}
        renderPlaceholderItem={renderPlaceholder}
        contentContainerSize={{ size: rowHeight, separatorSize: 0 }}
        onEndReached={onEndReached}
        onEndReachedThreshold={0.5}
        ListFooterComponent={loadMoreData ? <LoadMoreFooter {...loadMoreData} /> : undefined}
      />
    </View>
  );
}, gridLayoutViewModelAreEqual);

/** Cards in columns. */
export const GridLayout = ({ filterHeaderProps, cards, cardsUUID, loadMoreData, onPressCard, onEndReached, renderEmptySlate }: GridLayoutModel) => {
  const { widgetWidth } = useLayoutParams();
  const press = useSteady(onPressCard);
  const reachEnd = useSteady(onEndReached);
  return (
    <View style={[styles.layout, { width: widgetWidth }]}>
      {filterHeaderProps ? <FilterHeader {...filterHeaderProps} /> : null}
      {cards.length > 0 ? <Grid cards={cards} cardsUUID={cardsUUID} loadMoreData={loadMoreData} onPressCard={press} onEndReached={reachEnd} /> : renderEmptySlate()}
    </View>
  );
};

const styles = StyleSheet.create({
  layout: { alignSelf: 'center' },
  grid: { alignSelf: 'center' },
});
