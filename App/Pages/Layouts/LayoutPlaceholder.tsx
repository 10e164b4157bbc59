import { StyleSheet, View } from 'react-native';

import { Shimmer } from 'App/Components/Shimmer';
import { CardPlaceholder } from 'App/Pages/Cards/CardPlaceholder';
import { RowPlaceholder } from 'App/Pages/Cards/RowPlaceholder';
import { getRowHeight } from 'App/Pages/Cards/cardMetrics';
import { Spacing } from 'App/Theme/Metrics';

import { useLayoutParams } from './useLayoutParams';

const ROWS = 4;

interface LayoutPlaceholderProps {
  /** Of the layout that will take its place. */
  displayMode: 'grid' | 'list';
}

/** What a widget shows while its first answer is on its way: the outlines of what will come. */
export const LayoutPlaceholder = ({ displayMode }: LayoutPlaceholderProps) => {
  const { card, grid, widgetWidth } = useLayoutParams();
  if (displayMode === 'list') {
    const height = getRowHeight(1);
    return (
      <Shimmer>
        {Array.from({ length: ROWS }, (_, row) => (
          <View key={row} style={[styles.row, { height }]}>
            <RowPlaceholder width={widgetWidth} />
          </View>
        ))}
      </Shimmer>
    );
  }
  return (
    <Shimmer style={[styles.grid, { width: grid.width, columnGap: card.separator.width }]}>
      {Array.from({ length: grid.cardsForColumn * 2 }, (_, place) => (
        <CardPlaceholder key={place} width={card.width} height={card.height} />
      ))}
    </Shimmer>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  grid: { alignSelf: 'center', flexDirection: 'row', flexWrap: 'wrap', rowGap: Spacing.xxs },
});
