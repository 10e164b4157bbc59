import type { PropsWithChildren } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Borders, Spacing } from 'App/Theme/Metrics';

/** The widest bubble with its margins, so that replies end where their thread does. */
const COLUMN_WIDTH = 600 + 2 * Spacing.md;

interface SectionProps extends PropsWithChildren {
  /** A line across the whole screen above it. */
  hasLine?: boolean;
  fills?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A part of a screen; on a wide one it keeps to a column in the middle. */
export const Section = ({ hasLine, fills, style, children }: SectionProps) => (
  <View
    style={[fills && styles.fill, hasLine && [styles.line, { borderColor: ColorsHelper.get('color_border_neutral') }]]}
  >
    <View style={[styles.column, fills && styles.fill, style]}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  line: { borderTopWidth: Borders.size_border_sm },
  column: { width: '100%', maxWidth: COLUMN_WIDTH, alignSelf: 'center' },
});
