import { LinearGradient } from 'expo-linear-gradient';
import { StatusBar, StyleSheet } from 'react-native';

import { DefaultToolbar, type HomeIcon, type ToolbarAction } from 'App/Components/Bars/Toolbar';
import { SafeArea } from 'App/Components/Frames/SafeArea';
import { DeviceInfo } from 'App/Platform/DeviceInfo';
import { PlayerFailure } from 'App/Players/shared/PlayerNotice';
import { useFullscreen } from 'App/Players/Video/useFullscreen';
import { useRecovery } from 'App/Players/Video/useRecovery';
import { Video } from 'App/Players/Video/Video';
import { Skeleton } from 'App/Skeleton/Skeleton';

import { usePlayerScreen } from './usePlayerScreen';

interface VideoFileViewProps {
  uri: string;
  homeIcon: HomeIcon;
  actions?: ToolbarAction[];
}

/** A video file on the whole screen, outside any course. Its way out always shows. */
export const VideoFileView = ({ uri, homeIcon, actions }: VideoFileViewProps) => {
  const close = usePlayerScreen();
  const fullscreen = useFullscreen();
  const { hasFailed, tryAgain, ...recovery } = useRecovery();
  const toolbar = { homeIcon, onHomePress: close, actions };
  return (
    <Skeleton type="Hidden" safeAreaDisable disableLockOrientation onHomePress={close}>
      {hasFailed ? (
        <SafeArea>
          <DefaultToolbar {...toolbar} />
          <PlayerFailure onTryAgain={tryAgain} />
        </SafeArea>
      ) : (
        <SafeArea safeAreaColor="#000" enabledEdges={DeviceInfo.system === 'android' ? ['bottom'] : undefined}>
          <StatusBar barStyle="light-content" hidden={fullscreen.fullscreen} />
          <LinearGradient colors={['#000A', '#0000']} style={styles.toolbar}>
            <DefaultToolbar {...toolbar} theme="transparent-reverse" />
          </LinearGradient>
          <Video source={{ uri }} {...recovery} {...fullscreen} />
        </SafeArea>
      )}
    </Skeleton>
  );
};

const styles = StyleSheet.create({ toolbar: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 } });
