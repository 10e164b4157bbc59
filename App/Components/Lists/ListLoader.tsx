import { Dimensions, StyleSheet, View } from 'react-native';
import type { DimensionValue } from 'react-native';

import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Spacing } from 'App/Theme/Metrics';

import { Shimmer } from '../Motion/Shimmer';

export interface ListLoaderProps {
  width?: number;
  /** Without it the rows fill the area they get. */
  rows?: number;
  rowHeight?: number;
}

/** Lengths of the two lines, in turn, so that the rows look like texts. */
const lines: readonly (readonly [DimensionValue, DimensionValue])[] = [
  ['72%', '44%'],
  ['56%', '64%'],
  ['84%', '36%'],
];

/** Rows without content, while a list loads. */
export const ListLoader = ({ width, rows, rowHeight = 48 }: ListLoaderProps) => {
  if (width === 0) return null;
  const count = rows ?? Math.ceil(Dimensions.get('window').height / rowHeight);
  const circle = Math.min(48, rowHeight - 16);
  const bar = { backgroundColor: ColorsHelper.get('color_shimmer_highlight') };
  return (
    <Shimmer style={[{ width }, rows === undefined && styles.filling]}>
      {Array.from({ length: count }, (_, row) => (
        <View key={row} style={[styles.row, { height: rowHeight }]}>
          <View style={[bar, { width: circle, height: circle, borderRadius: circle / 2 }]} />
          <View style={styles.lines}>
            <View style={[styles.title, bar, { width: lines[row % 3]?.[0] }]} />
            <View style={[styles.description, bar, { width: lines[row % 3]?.[1] }]} />
          </View>
        </View>
      ))}
    </Shimmer>
  );
};

const styles = StyleSheet.create({
  // More rows than any screen holds, cut off at the end of the area.
  filling: { flexShrink: 1, overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.md, paddingHorizontal: Spacing.md },
  lines: { flex: 1, gap: 6 },
  title: { height: 12, borderRadius: 6 },
  description: { height: 8, borderRadius: 4, opacity: 0.7 },
});
