import { useIsFocused } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { StatusBar, StyleSheet, useWindowDimensions, View } from 'react-native';

import { DefaultToolbar } from 'App/Components/Bars/Toolbar';
import { SafeArea } from 'App/Components/Frames/SafeArea';
import { useBackKey } from 'App/Components/Overlays/Overlay/useBackKey';
import { DeviceInfo } from 'App/Platform/DeviceInfo';
import { ColorsHelper } from 'App/Theme/ColorsHelper';

import type { PlayerChrome } from './PlayerFrame';

export interface MediaChrome extends PlayerChrome {
  isArrowBack?: boolean;
}

/** The dark frame of videos and slides. Its toolbar lies over them, so nothing moves when it comes and goes. */
export const MediaFrame = ({
  title,
  onClose,
  headerActions,
  isArrowBack,
  showsToolbar,
  children,
}: PropsWithChildren<MediaChrome & { showsToolbar: boolean }>) => {
  // While a film plays there is no toolbar with a way out.
  const isFocused = useIsFocused();
  useBackKey(isFocused && DeviceInfo.system === 'web', onClose);
  const { width, height } = useWindowDimensions();
  const isUpright = height >= width;
  const hasDarkEdges = !showsToolbar || !isUpright;
  const dark = ColorsHelper.get('color_layout_overlay_dark');
  return (
    <SafeArea
      safeAreaColor={hasDarkEdges ? dark : undefined}
      contentColor={dark}
      // Android draws the app under its bar with back and home.
      enabledEdges={DeviceInfo.system === 'android' ? ['bottom'] : undefined}
    >
      {hasDarkEdges && <StatusBar barStyle="light-content" hidden={!isUpright} />}
      {showsToolbar && (
        <View style={styles.toolbar}>
          <DefaultToolbar
            title={title}
            homeIcon={isArrowBack ? 'arrow-left' : 'close'}
            onHomePress={onClose}
            actions={headerActions}
          />
        </View>
      )}
      <View style={styles.body}>{children}</View>
    </SafeArea>
  );
};

const styles = StyleSheet.create({
  toolbar: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
  body: { flex: 1, overflow: 'hidden' },
});
