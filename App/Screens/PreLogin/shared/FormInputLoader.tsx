import { StyleSheet, View } from 'react-native';

import { Shimmer } from 'App/Components/Motion/Shimmer';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Radius, ScreenMetrics, Spacing } from 'App/Theme/Metrics';

/** More than any screen holds. */
const BARS = 15;

/** Stands for a column of fields, while a form is prepared. */
export const FormInputLoader = () => (
  <Shimmer style={styles.column}>
    {Array.from({ length: BARS }, (_, index) => (
      <View key={index} style={[styles.bar, { backgroundColor: ColorsHelper.get('color_shimmer_highlight') }]} />
    ))}
  </Shimmer>
);

const styles = StyleSheet.create({
  column: {
    flex: 1,
    alignSelf: 'center',
    width: '100%',
    maxWidth: ScreenMetrics.TABLET_LAYOUT_WIDTH,
    gap: Spacing.lg,
    padding: Spacing.md,
    overflow: 'hidden',
  },
  bar: { height: 56, borderRadius: Radius.radius_default },
});
