import { useRef, useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';

import { IconButton } from 'App/Components/Buttons/IconButton';
import { RemoteImage } from 'App/Components/Media/RemoteImage';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import { toPage } from 'App/Players/Slides/deckRules';
import { Pager } from 'App/Players/Slides/Pager';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Icons } from 'App/Theme/Icons';
import { Borders, LayoutMetrics, Radius, Spacing, TOUCH_TARGET } from 'App/Theme/Metrics';

import { MEDIA_SHAPE } from './CardPicture';

interface SlidesCarouselProps {
  /** At least one. */
  images: readonly string[];
  onPress: () => void;
  onPressFullScreen: (index: number) => void;
}

interface PaginationProps {
  index: number;
  count: number;
  onTurn: (index: number) => void;
}

/** Cards are drawn anew when they come back into view, and must have their height at once, or the feed would jump. */
const uprightPictures = new Set<string | undefined>();

const CarouselPagination = ({ index, count, onTurn }: PaginationProps) => (
  <View
    testID="container-pagination"
    style={[styles.pagination, { borderColor: ColorsHelper.get('color_border_neutral') }]}
  >
    <IconButton
      name={Icons.get('chevron-left')}
      accessibilityLabel={t('standard.Prev page')}
      disabled={index === 0}
      onPress={() => onTurn(index - 1)}
    />
    <TypographyText typography="subtitle" color="secondary" aria-live="polite">
      {`${index + 1} ${t('standard.of')} ${count}`}
    </TypographyText>
    <IconButton
      name={Icons.get('chevron-right')}
      accessibilityLabel={t('standard.Next page')}
      disabled={index === count - 1}
      onPress={() => onTurn(index + 1)}
    />
  </View>
);

/** The pages of a document, or one picture, within a card. The first one decides how high they all are. */
export const SlidesCarousel = ({ images, onPress, onPressFullScreen }: SlidesCarouselProps) => {
  const window = useWindowDimensions();
  const width = Math.min(LayoutMetrics.BOX_LAYOUT_WIDTH, window.width) - 2 * LayoutMetrics.MARGIN_HORIZONTAL;
  const [isUpright, setIsUpright] = useState(() => uprightPictures.has(images[0]));
  const [turn, setTurn] = useState({ index: 0, isAnimated: false });
  const index = toPage(turn.index, images.length);
  const turnTo = (next: number) => setTurn({ index: next, isAnimated: true });
  // A swipe with the mouse ends in a click.
  const hasSwiped = useRef(false);

  const measure = (size: { width: number; height: number }) => {
    if (size.height <= size.width) return;
    uprightPictures.add(images[0]);
    setIsUpright(true);
  };
  const drawSlide = (page: number) => (
    <Pressable
      accessible={false}
      tabIndex={-1}
      style={StyleSheet.absoluteFill}
      onPointerDown={() => (hasSwiped.current = false)}
      onTouchStart={() => (hasSwiped.current = false)}
      onPress={() => hasSwiped.current || onPress()}
    >
      <View style={styles.picture}>
        <RemoteImage
          source={{ uri: images[page] }}
          contentFit="contain"
          onLoad={page === 0 ? measure : undefined}
          style={StyleSheet.absoluteFill}
        />
      </View>
    </Pressable>
  );

  return (
    <View testID="container-carousel">
      <View style={[styles.slides, { height: isUpright ? window.height / 2 : width / MEDIA_SHAPE }]}>
        <Pager
          count={images.length}
          page={index}
          isAnimated={turn.isAnimated}
          width={width}
          maySwipe={() => (hasSwiped.current = images.length > 1)}
          onSwipe={turnTo}
          renderPage={drawSlide}
        />
        <View testID="container-fullscreen-icon" style={styles.fullScreen}>
          <IconButton
            name="fullscreen"
            theme="light"
            testID="video_fullscreen"
            accessibilityLabel={t('standard.Full screen')}
            onPress={() => {
              onPressFullScreen(index);
              setTurn({ index: 0, isAnimated: false });
            }}
          />
        </View>
      </View>
      {images.length > 1 && <CarouselPagination index={index} count={images.length} onTurn={turnTo} />}
    </View>
  );
};

const styles = StyleSheet.create({
  slides: { overflow: 'hidden', backgroundColor: 'black' },
  // Out of the mouse's reach, or a browser would drag the picture itself.
  picture: { flex: 1, pointerEvents: 'none' },
  fullScreen: {
    position: 'absolute',
    top: Spacing.xs,
    end: Spacing.xs,
    width: TOUCH_TARGET,
    height: TOUCH_TARGET,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Radius.radius_pill,
    backgroundColor: '#00000080',
  },
  pagination: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: Spacing.xxs,
    borderBottomWidth: Borders.size_border_sm,
  },
});
