import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { RippleTouchable, type RippleTouchableProps } from 'App/Components/Buttons/RippleTouchable';
import { FontIcon } from 'App/Components/Media/FontIcon';
import { MAX_BAR_FONT_SCALE, TypographyText } from 'App/Components/Text/TypographyText';
import { t, toCapitals } from 'App/I18n/i18n';
import { Slider } from 'App/Platform/Slider';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import type { GlyphName } from 'App/Theme/Icons';
import { Radius, Spacing, TOUCH_TARGET } from 'App/Theme/Metrics';

import { formatTime } from './playback';
import type { Playback } from './usePlayback';

export const FOOTER_HEIGHT = 64;

interface VideoControllerProps {
  playback: Omit<Playback, 'native'>;
  title?: string;
  description?: string;
  /** Whether the large button shows, with the texts below it. */
  mainControl: boolean;
  /** The video is too low for a description. */
  isCompact: boolean;
  /** Absent for a video without captions. */
  captions?: { isOn: boolean; toggle: () => void };
  fullscreen: boolean;
  onFullscreenPress: () => void;
  /** The height of the system's bar that lies over the bottom edge. */
  bottomInset: number;
}

const Control = ({ glyph, size = 24, style, ...props }: RippleTouchableProps & { glyph: GlyphName; size?: number }) => (
  <RippleTouchable theme="light" style={[styles.control, style]} {...props}>
    <FontIcon name={glyph} size={size} color={ColorsHelper.get('color_icon_negative')} />
  </RippleTouchable>
);

const MainButton = ({ playback: { hasEnded, paused, playPause } }: Pick<VideoControllerProps, 'playback'>) => {
  const look = { size: 40, style: styles.mainButton };
  if (hasEnded) {
    return (
      <Control
        {...look}
        glyph="check"
        testID="video_control-completed_check"
        accessibilityLabel={t('standard._COMPLETED')}
        disabled
      />
    );
  }
  const glyph = paused ? 'play' : 'pause';
  return (
    <Control
      {...look}
      glyph={glyph}
      testID={`video_control-${glyph}`}
      accessibilityLabel={paused ? t('standard.START') : t('standard.Pause')}
      onPress={playPause}
    />
  );
};

const Centre = ({ playback, title, description, isCompact }: VideoControllerProps) => (
  <View style={styles.centre}>
    <MainButton playback={playback} />
    {!!title && (
      <View style={styles.texts}>
        <TypographyText typography="title_04" color="negative" numberOfLines={isCompact ? 1 : 2} style={styles.text}>
          {title}
        </TypographyText>
        {!!description && !isCompact && (
          <TypographyText typography="subtitle" color="negative" numberOfLines={6} style={styles.text}>
            {description}
          </TypographyText>
        )}
      </View>
    )}
    {playback.hasEnded && (
      <RippleTouchable theme="light" testID="video_play_again" style={styles.playAgain} onPress={playback.playAgain}>
        <FontIcon name="play-circle-full" size={16} color={ColorsHelper.get('color_icon_negative')} />
        <TypographyText typography="link_02" color="negative">
          {toCapitals(t('mobile.Play Again'))}
        </TypographyText>
      </RippleTouchable>
    )}
  </View>
);

const Time = ({ seconds }: { seconds: number }) => (
  <TypographyText
    typography="subtitle"
    color="negative"
    maxFontSizeMultiplier={MAX_BAR_FONT_SCALE}
    style={styles.time}
    aria-hidden
  >
    {formatTime(seconds)}
  </TypographyText>
);

const Footer = ({ playback, captions, fullscreen, onFullscreenPress, bottomInset }: VideoControllerProps) => {
  const { currentPosition, duration } = playback;
  return (
    <View style={[styles.footer, { bottom: bottomInset }]}>
      <View style={styles.slider}>
        <Time seconds={currentPosition} />
        <Slider
          testID="slider"
          value={currentPosition}
          maximum={duration}
          isDisabled={!playback.canSlide}
          color={ColorsHelper.get('color_typography_accent_negative')}
          trackColor={ColorsHelper.withAlpha(ColorsHelper.get('color_icon_negative'), 0.4)}
          accessibilityLabel={t('standard.Duration')}
          spokenValue={`${formatTime(currentPosition)} ${t('standard.of')} ${formatTime(duration)}`}
          onSlidingStart={playback.startSliding}
          onSlide={playback.slide}
          onSlidingComplete={playback.endSliding}
        />
        <Time seconds={duration} />
      </View>
      <Control
        glyph="replay-10"
        testID="video_replay_10"
        accessibilityLabel={`−10 ${t('standard._SECONDS')}`}
        onPress={playback.replay}
      />
      {captions && (
        <Control
          glyph="view-subtitles"
          testID="video_captions"
          accessibilityLabel={t('standard.Subtitles')}
          aria-selected={captions.isOn}
          style={!captions.isOn && styles.off}
          onPress={captions.toggle}
        />
      )}
      <Control
        glyph={fullscreen ? 'fullscreen-exit' : 'fullscreen'}
        testID="video_fullscreen"
        accessibilityLabel={t('standard.Full screen')}
        aria-selected={fullscreen}
        onPress={onFullscreenPress}
      />
    </View>
  );
};

/** The controls that lie over a video. Whatever is no control lets a tap through. */
export const VideoController = (props: VideoControllerProps) => (
  <>
    <LinearGradient
      colors={props.mainControl ? ['#0008', '#0008', '#000A'] : ['#0000', '#0000', '#000A']}
      locations={props.mainControl ? [0, 0.9, 1] : [0, 0.6, 1]}
      style={styles.shade}
    />
    {props.mainControl && <Centre {...props} />}
    <Footer {...props} />
  </>
);

const styles = StyleSheet.create({
  shade: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  centre: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.xs,
    paddingHorizontal: Spacing.lg,
    pointerEvents: 'box-none',
  },
  // The picture below may have words of its own.
  texts: {
    maxWidth: 480,
    gap: Spacing.xxs,
    paddingHorizontal: Spacing.md,
    paddingVertical: Spacing.xs,
    borderRadius: Radius.radius_large,
    backgroundColor: '#000B',
    pointerEvents: 'none',
  },
  text: { textAlign: 'center' },
  control: {
    width: TOUCH_TARGET,
    height: TOUCH_TARGET,
    borderRadius: Radius.radius_pill,
    alignItems: 'center',
    justifyContent: 'center',
  },
  mainButton: { width: 72, height: 72, backgroundColor: '#000B' },
  off: { opacity: 0.5 },
  playAgain: {
    minHeight: TOUCH_TARGET,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.xs,
    paddingHorizontal: Spacing.md,
    borderRadius: Radius.radius_pill,
    backgroundColor: '#000B',
  },
  // Time runs to the right in every language.
  footer: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: FOOTER_HEIGHT,
    direction: 'ltr',
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: Spacing.xxs,
  },
  slider: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: Spacing.xs, paddingHorizontal: Spacing.xs },
  time: { minWidth: 36, textAlign: 'center', fontVariant: ['tabular-nums'] },
});
