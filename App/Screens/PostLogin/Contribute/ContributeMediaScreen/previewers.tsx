import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { IconButton, type IconButtonProps } from 'App/Components/Buttons/IconButton';
import { RemoteImage } from 'App/Components/Media/RemoteImage';
import { TopLayer } from 'App/Components/Overlays/Overlay/TopLayer';
import { useBackKey } from 'App/Components/Overlays/Overlay/useBackKey';
import { t } from 'App/I18n/i18n';
import { Pictures } from 'App/Platform/Pictures';
import { SystemBars } from 'App/Platform/SystemBars';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Spacing } from 'App/Theme/Metrics';

import { PREVIEW_HEIGHT } from '../shared/ContributeLayout';

const ButtonOnPicture = (props: IconButtonProps) => (
  <View style={[styles.round, { backgroundColor: ColorsHelper.get('color_layout_overlay_dark') }]}>
    <IconButton {...props} theme="light" />
  </View>
);

const Lightbox = ({ uri, onClose }: { uri: string; onClose: () => void }) => {
  const { top } = useSafeAreaInsets();
  useBackKey(true, onClose);
  useEffect(() => {
    SystemBars.setNavigationBarHidden(true);
    return () => SystemBars.setNavigationBarHidden(false);
  }, []);
  return (
    <TopLayer label={t('app5813.Image')} onRequestClose={onClose}>
      <View style={styles.lightbox}>
        <RemoteImage source={{ uri }} contentFit="contain" style={StyleSheet.absoluteFill} />
        <View style={[styles.close, { top: top + Spacing.xs }]}>
          <ButtonOnPicture name="close" testID="media_fullscreen_close" onPress={onClose} />
        </View>
      </View>
    </TopLayer>
  );
};

export const ImagePreviewer = ({ uri }: { uri: string }) => {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={styles.image}>
      <RemoteImage source={{ uri }} style={StyleSheet.absoluteFill} />
      <View style={styles.corner}>
        <ButtonOnPicture
          name="go-fullscreen"
          size="sm"
          testID="media_fullscreen_open"
          accessibilityLabel={t('standard.View')}
          onPress={() => setIsOpen(true)}
        />
      </View>
      {isOpen && <Lightbox uri={uri} onClose={() => setIsOpen(false)} />}
    </View>
  );
};

export const VideoPreviewer = ({ uri, onFullScreen }: { uri: string; onFullScreen: () => void }) => {
  const [still, setStill] = useState<string>();
  useEffect(() => {
    // Without a still the box stays dark, and the video can be played all the same.
    Pictures.getVideoThumbnail(uri).then(
      (picture) => setStill(picture.uri),
      () => undefined,
    );
  }, [uri]);
  return (
    <View style={styles.video}>
      <RemoteImage source={{ uri: still }} style={StyleSheet.absoluteFill} />
      <View style={styles.veil}>
        <IconButton
          name="play-circle-full"
          size="xxxl"
          theme="light"
          testID="media_fullscreen_open"
          accessibilityLabel={t('standard.View')}
          onPress={onFullScreen}
        />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  round: { borderRadius: 22 },
  image: { width: '100%', aspectRatio: 2 },
  corner: { position: 'absolute', end: Spacing.xs, bottom: Spacing.xs },
  lightbox: { flex: 1, backgroundColor: 'black' },
  close: { position: 'absolute', start: Spacing.xs },
  video: { height: PREVIEW_HEIGHT, backgroundColor: 'black' },
  veil: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.5)' },
});
