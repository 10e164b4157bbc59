import { StyleSheet, View } from 'react-native';

import { ProgressBar } from 'App/Components/Feedback/ProgressBar';
import { ElevationStyles } from 'App/Components/shared/ElevationStyles';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { ScreenMetrics, Spacing } from 'App/Theme/Metrics';

import { getToolbarLook } from './toolbarLook';
import type { ToolbarFrameProps } from './types';

/** Ground, edge and progress bar that all toolbars share. */
export const ToolbarFrame = ({
  theme = 'color',
  enableShadow = false,
  isLoading = false,
  progress,
  children,
}: ToolbarFrameProps) => {
  const look = getToolbarLook(theme);
  const hasShadow = enableShadow && !theme.startsWith('transparent');
  const hasBorder = theme === 'color' && !enableShadow;
  return (
    <View
      style={[
        styles.frame,
        look.ground ? { backgroundColor: look.ground } : null,
        hasShadow && [styles.raised, ElevationStyles.get(2)],
        hasBorder && { borderBottomWidth: 1, borderBottomColor: ColorsHelper.withAlpha(look.title, 0.12) },
      ]}
    >
      <View style={styles.row}>{children}</View>
      {(isLoading || progress !== undefined) && (
        <ProgressBar
          progress={isLoading ? undefined : progress}
          color={look.accent}
          trackColor={ColorsHelper.withAlpha(look.accent, 0.2)}
          style={styles.progress}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  frame: { height: ScreenMetrics.NAVIGATION_BAR_HEIGHT },
  // Its shadow falls on what comes after it.
  raised: { zIndex: 1 },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: Spacing.xxs, paddingHorizontal: Spacing.xxs },
  progress: { position: 'absolute', left: 0, right: 0, bottom: 0, borderRadius: 0 },
});
