import type { PropsWithChildren } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { ElevationStyles } from 'App/Components/shared/ElevationStyles';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Borders, LayoutMetrics, Radius, Spacing } from 'App/Theme/Metrics';

/** The ground of one entry of a feed, with the room around it. */
export const FeedCard = ({ testID, children }: PropsWithChildren<{ testID: string }>) => (
  <View style={styles.place}>
    <View
      testID={testID}
      style={[
        styles.card,
        ElevationStyles.get(LayoutMetrics.CARD_ELEVATION),
        { backgroundColor: ColorsHelper.get('color_layout_surface') },
      ]}
    >
      <View style={styles.clip}>{children}</View>
    </View>
  </View>
);

/** A part of a card below a line. */
export const FeedCardSection = ({ style, children }: Pick<ViewProps, 'style' | 'children'>) => (
  <View style={[styles.section, { borderColor: ColorsHelper.get('color_border_neutral') }, style]}>{children}</View>
);

const styles = StyleSheet.create({
  place: { paddingHorizontal: LayoutMetrics.MARGIN_HORIZONTAL, paddingBottom: Spacing.md },
  card: { borderRadius: Radius.radius_large },
  clip: { borderRadius: Radius.radius_large, overflow: 'hidden' },
  section: { borderTopWidth: Borders.size_border_sm },
});
