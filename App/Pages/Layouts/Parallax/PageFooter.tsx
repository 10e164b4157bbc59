import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useBottomBar } from 'App/Components/Overlays/Snackbar/useBottomBar';
import { themedStyles } from 'App/Components/shared/themedStyles';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { LayoutMetrics, Spacing } from 'App/Theme/Metrics';

/** Holds the buttons that stay below the page of a course or an asset. Messages stand above it. */
export const PageFooter = ({ children }: PropsWithChildren) => {
  const styles = getStyles();
  const { bottom } = useSafeAreaInsets();
  return (
    <View onLayout={useBottomBar()} style={[styles.footer, { paddingBottom: Spacing.xs + bottom }]}>
      <View style={styles.column}>{children}</View>
    </View>
  );
};

const getStyles = themedStyles(() => ({
  footer: {
    paddingTop: Spacing.xs,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: ColorsHelper.get('color_border_neutral'),
    backgroundColor: ColorsHelper.get('color_layout_surface'),
  },
  column: {
    width: '100%',
    maxWidth: LayoutMetrics.MAX_FLUID_LAYOUT_WIDTH,
    alignSelf: 'center',
    gap: Spacing.xs,
    paddingHorizontal: Spacing.md,
  },
}));
