import { Animated, StyleSheet, View } from 'react-native';

import { Shimmer } from 'App/Components/Shimmer';
import { usePresence } from 'App/Components/usePresence';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { LayoutMetrics, Spacing } from 'App/Theme/Metrics';

const BOXES = 5;

/** Covers the page with the outlines of widgets until the first of them has something to show. */
export const PageLoader = ({ visible }: { visible: boolean }) => {
  const { progress, present } = usePresence(visible, 0, 150);
  if (!present) return null;
  return (
    <Animated.View style={[styles.cover, { backgroundColor: ColorsHelper.get('color_layout_background'), opacity: progress }]}>
      <Shimmer style={styles.boxes}>
        {Array.from({ length: BOXES }, (_, box) => (
          <View key={box} style={[styles.box, { backgroundColor: ColorsHelper.get('color_shimmer_base') }]} />
        ))}
      </Shimmer>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  boxes: { width: '100%', maxWidth: LayoutMetrics.BOX_LAYOUT_WIDTH, alignSelf: 'center', gap: Spacing.lg, paddingTop: Spacing.lg },
  box: { height: 260, borderRadius: 4 },
});
