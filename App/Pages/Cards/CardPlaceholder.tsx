import { View } from 'react-native';

import { themedStyles } from 'App/Components/shared/themedStyles';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { LayoutMetrics, Spacing } from 'App/Theme/Metrics';

import { CARD_RADIUS } from './cardMetrics';

interface CardPlaceholderProps {
  width: number;
  /** Of the card with the room below it. */
  height: number;
}

/** Stands in for a card that is still to be drawn: the same tile, without anything to read. */
export const CardPlaceholder = ({ width, height }: CardPlaceholderProps) => {
  const styles = getStyles();
  return (
    <View aria-hidden style={[styles.tile, { width, height: height - LayoutMetrics.CARD_BOTTOM_PADDING }]}>
      <View style={[styles.picture, { height: width / 2 }]} />
      <View style={styles.line} />
      <View style={[styles.line, styles.shortLine]} />
    </View>
  );
};

const getStyles = themedStyles(() => {
  const gray = ColorsHelper.get('color_layout_subtle');
  return {
    tile: {
      marginBottom: LayoutMetrics.CARD_BOTTOM_PADDING,
      borderRadius: CARD_RADIUS,
      overflow: 'hidden',
      backgroundColor: ColorsHelper.get('color_dialog_background_light'),
    },
    picture: { backgroundColor: gray },
    line: { height: 12, marginTop: Spacing.sm, marginHorizontal: Spacing.sm, borderRadius: 6, backgroundColor: gray },
    shortLine: { width: '50%', marginTop: Spacing.xs },
  };
});
