import { useWindowDimensions, View } from 'react-native';

import { themedStyles } from 'App/Components/shared/themedStyles';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { LayoutMetrics, Radius, Spacing } from 'App/Theme/Metrics';

import { getRowHeight, getRowPicture } from './cardMetrics';

/** Stands in for a row that is still to be drawn. */
export const RowPlaceholder = ({ width }: { width: number }) => {
  const styles = getStyles();
  const height = getRowHeight(width, useWindowDimensions().fontScale);
  return (
    <View aria-hidden style={[styles.row, { width, height }]}>
      <View style={[styles.picture, getRowPicture(width)]} />
      <View style={styles.line} />
    </View>
  );
};

const getStyles = themedStyles(() => {
  const gray = ColorsHelper.get('color_layout_subtle');
  return {
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: Spacing.sm,
      paddingHorizontal: LayoutMetrics.MARGIN_HORIZONTAL,
    },
    picture: { borderRadius: Radius.radius_default, backgroundColor: gray },
    line: { flex: 1, height: 14, borderRadius: 7, backgroundColor: gray },
  };
});
