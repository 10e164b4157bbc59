import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { DefaultToolbar, type ToolbarAction } from 'App/Components/Bars/Toolbar';
import { SafeArea } from 'App/Components/Frames/SafeArea';
import { DeviceInfo } from 'App/Platform/DeviceInfo';
import { ColorsHelper } from 'App/Theme/ColorsHelper';

/** What a host gives every player for its toolbar. */
export interface PlayerChrome {
  title: string;
  /** May be called any number of times; the host leaves once. */
  onClose: () => void;
  headerActions?: readonly ToolbarAction[];
}

interface PlayerFrameProps extends PlayerChrome {
  /** An arrow where `onClose` leads back within the player. */
  homeIcon?: 'close' | 'arrow-left';
  /** "upright" gives a phone that lies on its side the whole screen; a browser's window may never be turned back. */
  toolbar?: 'always' | 'upright' | 'hidden';
  /** "dark" lies behind pages and pictures, "light" behind the client's own texts. */
  ground?: 'dark' | 'light';
  /** A `BottomAction`, which keeps clear of the system's bar by itself. */
  bottomBar?: ReactNode;
}

/** Safe area and toolbar around a player. */
export const PlayerFrame = ({
  title,
  onClose,
  headerActions,
  homeIcon = 'close',
  toolbar = 'always',
  ground = 'light',
  bottomBar,
  children,
}: PropsWithChildren<PlayerFrameProps>) => {
  const { width, height } = useWindowDimensions();
  const isUpright = height >= width;
  const hasToolbar = toolbar === 'always' || (toolbar === 'upright' && (isUpright || DeviceInfo.system === 'web'));
  const hasDarkEdges = !hasToolbar || (ground === 'dark' && !isUpright);
  const dark = ColorsHelper.get('color_layout_overlay_dark');
  return (
    <SafeArea
      safeAreaColor={hasDarkEdges ? dark : undefined}
      contentColor={ground === 'dark' ? dark : ColorsHelper.get('color_layout_background')}
      // Android draws the app under its bar with back and home.
      enabledEdges={DeviceInfo.system === 'android' && !bottomBar ? ['bottom'] : undefined}
    >
      {hasToolbar && <DefaultToolbar title={title} homeIcon={homeIcon} onHomePress={onClose} actions={headerActions} />}
      <View style={styles.body}>{children}</View>
      {bottomBar}
    </SafeArea>
  );
};

const styles = StyleSheet.create({ body: { flex: 1 } });
