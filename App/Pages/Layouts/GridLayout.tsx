import { memo, useCallback } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSteady } from 'App/Components/hooks/useSteady';
import { Card } from 'App/Pages/Cards/Card';
import type { CardData } from 'App/Pages/Cards/CardData.types';
import { CardPlaceholder } from 'App/Pages/Cards/CardPlaceholder';
import { Spacing } from 'App/Theme/Metrics';

import { LayoutColumn } from './LayoutColumn';
import { gridLayoutViewModelAreEqual } from './layoutModelEquality';
import type { GridLayoutModel } from './LayoutModels.types';
import { LoadMoreFooter } from './LoadMoreFooter';
import { RowList } from './RowList';
import { useLayoutParams } from './useLayoutParams';

type GridProps = Pick<GridLayoutModel, 'cards' | 'cardsUUID' | 'loadMoreData' | 'onPressCard' | 'onEndReached'>;

const getKey = ({ id }: CardData) => id;

const Grid = memo(({ cards, loadMoreData, onPressCard, onEndReached }: GridProps) => {
  const { card, grid } = useLayoutParams();
  const { width, height } = card;
  const renderCard = useCallback(
    (data: CardData) => <Card key={data.id} data={data} width={width} onPressCard={onPressCard} />,
    [width, onPressCard],
  );
  const renderPlaceholder = useCallback(
    (data: CardData) => <CardPlaceholder key={data.id} width={width} height={height} />,
    [width, height],
  );
  return (
    <View style={[styles.grid, { width: grid.width }]}>
      <RowList
        data={cards}
        keyExtractor={getKey}
        renderItem={renderCard}
        renderPlaceholder={renderPlaceholder}
        rowHeight={height}
        rowGap={Spacing.xxs}
        columns={grid.cardsForColumn}
        columnGap={card.separator.width}
        onEndReached={onEndReached}
        footer={loadMoreData ? <LoadMoreFooter {...loadMoreData} isInset={false} /> : undefined}
      />
    </View>
  );
}, gridLayoutViewModelAreEqual);

/** Cards in columns. */
export const GridLayout = ({
  filterHeaderProps,
  cards,
  cardsUUID,
  loadMoreData,
  onPressCard,
  onEndReached,
  renderEmptySlate,
}: GridLayoutModel) => {
  const press = useSteady(onPressCard);
  const reachEnd = useSteady(onEndReached);
  return (
    <LayoutColumn filterHeaderProps={filterHeaderProps}>
      {cards.length > 0 ? (
        <Grid
          cards={cards}
          cardsUUID={cardsUUID}
          loadMoreData={loadMoreData}
          onPressCard={press}
          onEndReached={reachEnd}
        />
      ) : (
        renderEmptySlate()
      )}
    </LayoutColumn>
  );
};

const styles = StyleSheet.create({ grid: { alignSelf: 'center' } });
