import type { PropsWithChildren } from 'react';
import { View } from 'react-native';

import type { ToolbarAction } from 'App/Components/Bars/Toolbar';
import { ToolbarActionType } from 'App/Components/Bars/Toolbar/ToolbarActionType';
import { ProgressRing } from 'App/Components/Feedback/ProgressRing';
import { FontIcon } from 'App/Components/Media/FontIcon';
import { themedStyles } from 'App/Components/shared/themedStyles';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { type GlyphName, Icons } from 'App/Theme/Icons';
import { Radius, TOUCH_TARGET } from 'App/Theme/Metrics';

// Light signs on dark discs, which can be seen on any picture or video.

const DISC_SIZE = 40;

export const Disc = ({ id, children }: PropsWithChildren<{ id: string }>) => (
  <View testID={id} style={getStyles().disc}>
    {children}
  </View>
);

export const LightGlyph = ({ name, size = 24 }: { name: GlyphName; size?: number }) => (
  <FontIcon name={Icons.get(name)} size={size} color={ColorsHelper.get('color_icon_negative')} />
);

export const DownloadSign = ({ actions }: { actions: readonly ToolbarAction[] }) => {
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

const getStyles = themedStyles(() => ({
  disc: {
    width: DISC_SIZE,
    height: DISC_SIZE,
    margin: (TOUCH_TARGET - DISC_SIZE) / 2,
    borderRadius: Radius.radius_pill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: ColorsHelper.withAlpha(ColorsHelper.get('color_layout_overlay_dark'), 0.5),
  },
}));
