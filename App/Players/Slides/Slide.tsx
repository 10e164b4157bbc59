import { type ComponentProps, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { TextButton } from 'App/Components/Buttons/Button';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import { Spacing } from 'App/Theme/Metrics';

import { ZoomableImage } from '../shared/ZoomableImage';

interface SlideProps extends Omit<ComponentProps<typeof ZoomableImage>, 'onFail'> {
  isOpen: boolean;
  /** Its picture is not on its way any more. */
  isGivenUp: boolean;
  onTryAgain: () => void;
}

/** One page of a deck: its picture, or why there is none. A page that is left loses its zoom. */
export const Slide = ({ isOpen, isGivenUp, onTryAgain, ...image }: SlideProps) => {
  const [brokenUri, setBrokenUri] = useState<string>();
  const [zoom, setZoom] = useState({ isZoomed: false, resets: 0 });
  if (zoom.isZoomed && !isOpen) setZoom({ isZoomed: false, resets: zoom.resets + 1 });
  const followZoom = (isZoomed: boolean) => {
    if (isZoomed !== zoom.isZoomed) setZoom({ ...zoom, isZoomed });
    image.onZoomChange?.(isZoomed);
  };

  const hasFailed = image.uri ? image.uri === brokenUri : isGivenUp;
  if (!hasFailed)
    return (
      <ZoomableImage key={zoom.resets} {...image} onZoomChange={followZoom} onFail={() => setBrokenUri(image.uri)} />
    );
  return (
    <View style={styles.failure}>
      <Pressable accessible={false} tabIndex={-1} style={StyleSheet.absoluteFill} onPress={image.onTap} />
      <TypographyText color="negative" style={styles.text}>
        {t('mobile.OPS_ERROR_OCCURED_PLEASE_TRY_AGAIN')}
      </TypographyText>
      <TextButton theme="negative" label={t('standard.Try again')} disabled={!isOpen} onPress={onTryAgain} />
    </View>
  );
};

const styles = StyleSheet.create({
  failure: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: Spacing.xs, padding: Spacing.lg },
  text: { textAlign: 'center', pointerEvents: 'none' },
});
