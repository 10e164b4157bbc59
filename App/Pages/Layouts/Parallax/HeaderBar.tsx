import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { isReachedByKey } from 'App/Components/Accessibility/isReachedByKey';
import { DefaultToolbar, type ToolbarAction } from 'App/Components/Bars/Toolbar';
import { themedStyles } from 'App/Components/shared/themedStyles';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { ScreenMetrics, Spacing } from 'App/Theme/Metrics';

import { Disc, DownloadSign, LightGlyph } from './signs';
import type { Collapse } from './useCollapse';

interface HeaderBarProps extends Pick<Collapse, 'opacity'> {
  title: string;
  actions: readonly ToolbarAction[] | undefined;
  /** With the status bar. */
  height: number;
  onBackPress: () => void;
}

/**
 * The toolbar, which takes the presses also while it is transparent. Until it has faded in, light signs on the picture
 * show where its controls are. Under the keyboard it shows at once, as the ring of its controls would be transparent too.
 */
export const HeaderBar = ({ title, actions, height, opacity, onBackPress }: HeaderBarProps) => {
  const styles = getStyles();
  const [hasKeyboard, setHasKeyboard] = useState(false);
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
      <Animated.View
        onFocus={() => setHasKeyboard(isReachedByKey())}
        onBlur={() => setHasKeyboard(false)}
        style={[styles.toolbar, { opacity: hasKeyboard ? 1 : opacity }]}
      >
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
  toolbar: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'flex-end',
    backgroundColor: ColorsHelper.get('color_header_background_default'),
  },
}));
