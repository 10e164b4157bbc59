import type { PropsWithChildren } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { DefaultToolbar, type ToolbarAction, ToolbarActionType } from 'App/Components/Bars/Toolbar';
import { ProgressRing } from 'App/Components/Feedback/ProgressRing';
import { FontIcon } from 'App/Components/Media/FontIcon';
import { themedStyles } from 'App/Components/shared/themedStyles';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { type GlyphName, Icons } from 'App/Theme/Icons';
import { Radius, ScreenMetrics, Spacing, TOUCH_TARGET } from 'App/Theme/Metrics';

import type { Collapse } from './useCollapse';

const DISC_SIZE = 40;

interface HeaderBarProps extends Pick<Collapse, 'opacity'> {
  title: string;
  actions: readonly ToolbarAction[] | undefined;
  /** With the status bar. */
  height: number;
  onBackPress: () => void;
}

const Disc = ({ id, children }: PropsWithChildren<{ id: string }>) => (
  <View testID={id} style={getStyles().disc}>
    {children}
  </View>
);

const LightGlyph = ({ name, size = 24 }: { name: GlyphName; size?: number }) => (
  <FontIcon name={Icons.get(name)} size={size} color={ColorsHelper.get('color_icon_negative')} />
);

const DownloadSign = ({ actions }: { actions: readonly ToolbarAction[] }) => {
  const progress = actions.find((action) => action.type === ToolbarActionType.DOWNLOAD_ACTION)?.progress ?? 0;
  if (progress > 0) {
    const color = ColorsHelper.get('color_icon_negative');
    return (
      <Disc id="navigation_button_progress">
        <ProgressRing progress={progress} color={color} trackColor={ColorsHelper.withAlpha(color, 0.5)}>
          <LightGlyph name="stop" size={14} />
        </ProgressRing>
      </Disc>
    );
  }
  if (!actions.some(({ type }) => type === ToolbarActionType.DOWNLOADED_ACTION)) return null;
  return (
    <Disc id="navigation_button_phone">
      <LightGlyph name="phone" />
    </Disc>
  );
};

/**
 * The toolbar, which takes the presses also while it is transparent. Until it has faded in, light signs on the picture
 * show where its controls are.
 */
export const HeaderBar = ({ title, actions, height, opacity, onBackPress }: HeaderBarProps) => {
  const styles = getStyles();
  return (
    <View style={[styles.area, { height }]}>
      <View aria-hidden style={styles.signs}>
        <Disc id="icon-button-back">
          <LightGlyph name="arrow-left" />
        </Disc>
        <View style={styles.gap} />
        {actions?.length ? (
          <>
            <DownloadSign actions={actions} />
            <Disc id="navigation_button_more_actions">
              <LightGlyph name="more-vert" />
            </Disc>
          </>
        ) : null}
      </View>
      <Animated.View style={[styles.toolbar, { opacity }]}>
        <DefaultToolbar title={title} homeIcon="arrow-left" onHomePress={onBackPress} actions={actions} />
      </Animated.View>
    </View>
  );
};

const getStyles = themedStyles(() => ({
  area: { position: 'absolute', top: 0, start: 0, end: 0, zIndex: 2, justifyContent: 'flex-end' },
  // The measures of the toolbar's own row.
  signs: {
    height: ScreenMetrics.NAVIGATION_BAR_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.xxs,
    paddingHorizontal: Spacing.xxs,
  },
  gap: { flex: 1 },
  disc: {
    width: DISC_SIZE,
    height: DISC_SIZE,
    margin: (TOUCH_TARGET - DISC_SIZE) / 2,
    borderRadius: Radius.radius_pill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: ColorsHelper.withAlpha(ColorsHelper.get('color_layout_overlay_dark'), 0.5),
  },
  toolbar: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'flex-end',
    backgroundColor: ColorsHelper.get('color_header_background_default'),
  },
}));
