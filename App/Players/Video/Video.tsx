import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Spinner } from 'App/Components/Feedback/Spinner';
import { RemoteImage } from 'App/Components/Media/RemoteImage';
import { Glide } from 'App/Components/Motion/Glide';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { DeviceInfo } from 'App/Platform/DeviceInfo';
import { useViewableUri } from 'App/Platform/Files/useViewableUri';
import { SystemBars } from 'App/Platform/SystemBars';
import { VideoPlayer } from 'App/Platform/VideoPlayer';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Spacing } from 'App/Theme/Metrics';

import { getCaption } from './captions';
import { useCaptions } from './useCaptions';
import { FADE_IN_MS, FADE_OUT_MS, useOverlay } from './useOverlay';
import { type PlaybackProps, usePlayback } from './usePlayback';
import { usePlayKey } from './usePlayKey';
import { FOOTER_HEIGHT, VideoController } from './VideoController';

export interface VideoProps extends PlaybackProps {
  /** An address or a stored file. Another one begins anew, at `initialPosition`. */
  source: { uri: string };
  captions?: { uri: string };
  title?: string;
  description?: string;
  /** Shows until the video plays; over a sound it stays. */
  thumbnail?: string;
  isAudio?: boolean;
  /** It may play on in the background. */
  playbackEnabled?: boolean;
  /** It sits inside a screen, away from the bottom edge. */
  isInline?: boolean;
  /** The host turns the screen and lays the video out; `useFullscreen` gives both. */
  fullscreen: boolean;
  onFullscreen: () => void;
  /** The video itself says nothing of it. */
  onError?: () => void;
}

const COMPACT_HEIGHT = 400;
/** Of most videos. Captions keep to the picture's lower edge where the room around it is higher. */
const USUAL_RATIO = 16 / 9;

const Caption = ({ text, bottom }: { text: string; bottom: number }) => (
  <View style={[styles.captionPlace, { bottom }]}>
    <TypographyText color="negative" testID="video_caption_text" style={styles.caption}>
      {text}
    </TypographyText>
  </View>
);

const VideoOfSource = (props: VideoProps) => {
  const { source, title, description, thumbnail, isAudio, isInline, fullscreen, onFullscreen } = props;
  const overlay = useOverlay(props.paused ?? false);
  const captions = useCaptions(props.captions?.uri);
  const poster = useViewableUri(thumbnail);
  const [hasPlayed, setHasPlayed] = useState(false);
  const [size, setSize] = useState({ width: 0, height: 0 });
  const { native, ...playback } = usePlayback({
    ...props,
    onProgress(progress) {
      setHasPlayed(true);
      props.onProgress?.(progress);
    },
    onPlayPause(paused) {
      overlay.show({ fades: !paused || hasPlayed });
      props.onPlayPause?.(paused);
    },
    onEnd(progress) {
      overlay.show({ fades: false });
      props.onEnd?.(progress);
    },
  });
  // In the middle of a page it scrolls.
  usePlayKey(!isInline || fullscreen, playback.hasEnded ? playback.playAgain : playback.playPause);
  useEffect(() => {
    if (!fullscreen) return undefined;
    SystemBars.setNavigationBarHidden(true);
    return () => SystemBars.setNavigationBarHidden(false);
  }, [fullscreen]);

  const keepingOverlay =
    <Args extends unknown[]>(use: (...args: Args) => void, fades = true) =>
    (...args: Args) => {
      use(...args);
      overlay.keep({ fades });
    };
  const insets = useSafeAreaInsets();
  const bottomInset = !isInline && DeviceInfo.system === 'ios' ? insets.bottom : 0;
  const { isShown, hasCentre } = overlay;
  const caption = captions.cues && getCaption(captions.cues, playback.currentPosition);
  const belowPicture = (size.height - size.width / USUAL_RATIO) / 2;
  // Until the first picture there is nothing else to see.
  const isWaiting = playback.isWaiting || (!hasPlayed && !playback.paused);

  return (
    <View
      testID="video_controller"
      style={styles.ground}
      onLayout={({ nativeEvent: { layout } }) => setSize({ width: layout.width, height: layout.height })}
    >
      <VideoPlayer
        {...native}
        uri={source.uri}
        title={title}
        thumbnail={thumbnail}
        playsInBackground={props.playbackEnabled}
        style={StyleSheet.absoluteFill}
        onError={props.onError}
      />
      {(isAudio || !hasPlayed) && (
        <RemoteImage source={{ uri: poster }} contentFit="contain" style={StyleSheet.absoluteFill} />
      )}
      {/* A screen reader or a keyboard reaches the controls without it: they only fade. */}
      <Pressable
        testID="video_area"
        accessible={false}
        tabIndex={-1}
        style={[StyleSheet.absoluteFill, !isShown && styles.onTop]}
        onPress={() => overlay.tap(!playback.paused)}
      />
      <Glide
        opacity={isShown ? 1 : 0}
        duration={isShown ? FADE_IN_MS : FADE_OUT_MS}
        style={styles.overlay}
        onFocus={() => overlay.keep({ fades: !playback.paused })}
      >
        <VideoController
          playback={{
            ...playback,
            replay: keepingOverlay(playback.replay),
            startSliding: keepingOverlay(playback.startSliding, false),
            endSliding: keepingOverlay(playback.endSliding),
          }}
          title={title}
          description={description}
          mainControl={hasCentre}
          isCompact={size.height < COMPACT_HEIGHT}
          captions={props.captions?.uri ? { isOn: captions.isOn, toggle: keepingOverlay(captions.toggle) } : undefined}
          fullscreen={fullscreen}
          onFullscreenPress={keepingOverlay(onFullscreen)}
          bottomInset={bottomInset}
        />
      </Glide>
      {isWaiting && !(isShown && hasCentre) && (
        <View style={styles.spinner}>
          <Spinner relative color={ColorsHelper.get('color_icon_negative')} />
        </View>
      )}
      {!!caption && (
        <Caption
          text={caption}
          bottom={Math.max(bottomInset + (isShown ? FOOTER_HEIGHT : Spacing.md), belowPicture - FOOTER_HEIGHT)}
        />
      )}
    </View>
  );
};

/** A video or a sound with the client's own controls. It fills its parent, and its ticks redraw nothing else. */
export const Video = (props: VideoProps) => <VideoOfSource key={props.source.uri} {...props} />;

const styles = StyleSheet.create({
  ground: { flex: 1, overflow: 'hidden', backgroundColor: '#000' },
  overlay: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  // A tap where a faded control lies only brings the controls back.
  onTop: { zIndex: 1 },
  spinner: { ...StyleSheet.absoluteFill, justifyContent: 'center', pointerEvents: 'none' },
  captionPlace: {
    position: 'absolute',
    left: Spacing.md,
    right: Spacing.md,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  caption: {
    textAlign: 'center',
    paddingHorizontal: Spacing.xs,
    paddingVertical: Spacing.xxs,
    borderRadius: Spacing.xxs,
    overflow: 'hidden',
    backgroundColor: '#000C',
  },
});
