import { StyleSheet, View } from 'react-native';

import { formColumns } from 'App/Components/Frames/FormScroll';
import { Shimmer } from 'App/Components/Motion/Shimmer';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Radius, Spacing } from 'App/Theme/Metrics';

/** More than any screen holds. */
const BARS = 15;

/** Stands for a column of fields, while a form is prepared. */
export const FormInputLoader = () => (
  <Shimmer style={[formColumns.narrow, styles.column]}>
    {Array.from({ length: BARS }, (_, index) => (
      <View key={index} style={[styles.bar, { backgroundColor: ColorsHelper.get('color_shimmer_highlight') }]} />
    ))}
  </Shimmer>
);

const styles = StyleSheet.create({
  column: { flex: 1, gap: Spacing.lg, overflow: 'hidden' },
  bar: { height: 56, borderRadius: Radius.radius_default },
});
