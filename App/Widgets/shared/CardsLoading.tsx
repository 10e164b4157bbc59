import { StyleSheet, View } from 'react-native';

import { Shimmer } from 'App/Components/Motion/Shimmer';
import { CardPlaceholder } from 'App/Pages/Cards/CardPlaceholder';
import { RowPlaceholder } from 'App/Pages/Cards/RowPlaceholder';
import { useLayoutParams } from 'App/Pages/Layouts/useLayoutParams';
import { LayoutMetrics, Spacing } from 'App/Theme/Metrics';
import { DISPLAY_MODE } from 'App/Utils/Constants/pages';

const ROWS = 3;

const repeat = <Item,>(count: number, make: (place: number) => Item): Item[] =>
  Array.from({ length: count }, (_, place) => make(place));

/** Holds the place of the first cards, so that what stands below them doesn't jump when they come. */
export const CardsLoading = ({ displayMode }: { displayMode: string }) => {
  const { widgetWidth, card, grid } = useLayoutParams();
  if (displayMode === DISPLAY_MODE.LIST) {
    return (
      <Shimmer>
        {repeat(ROWS, (row) => (
          <RowPlaceholder key={row} width={widgetWidth} />
        ))}
      </Shimmer>
    );
  }
  return (
    <Shimmer style={styles.grid}>
      {repeat(ROWS - 1, (row) => (
        <View key={row} style={[styles.row, { columnGap: card.separator.width }]}>
          {repeat(grid.cardsForColumn, (column) => (
            <CardPlaceholder key={column} width={card.width} height={card.height} />
          ))}
        </View>
      ))}
    </Shimmer>
  );
};

const styles = StyleSheet.create({
  grid: { gap: Spacing.xxs, paddingHorizontal: LayoutMetrics.MARGIN_HORIZONTAL },
  row: { flexDirection: 'row' },
});
