import { useEffect, useRef, useState } from 'react';
import {
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';

import { ToolbarActionType } from 'App/Components/Bars/Toolbar/ToolbarActionType';
import { Button } from 'App/Components/Buttons/Button';
import { Lottie, type LottieHandle, type LottieName } from 'App/Components/Media/Lottie';
import { Glide } from 'App/Components/Motion/Glide';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import { getDistance, scrollToDistance } from 'App/Pages/Layouts/stripScroll';
import { DeviceInfo } from 'App/Platform/DeviceInfo';
import { Locales } from 'App/Platform/Locales';
import { PageDots } from 'App/Skeleton/PageDots';
import { Skeleton } from 'App/Skeleton/Skeleton';
import { LayoutMetrics, ScreenMetrics, Spacing } from 'App/Theme/Metrics';
import { afterNextFrame } from 'App/Utils/Basics/afterNextFrame';

export interface IntroPage {
  animation: LottieName;
  title: string;
  subtitle: string;
}

interface AppIntroScreenViewProps {
  pages: readonly IntroPage[];
  /** The start-up loader still lies over the screen. */
  isCovered: boolean;
  onPressSkipOrDone: () => void;
}

const NUDGE = 30;
const NUDGE_DURATION = 200;
const FOOTER_HEIGHT = 120;
/** What a page holds beside its picture. */
const TEXTS_HEIGHT = 402;
const ANIMATION_RATIO = 300 / 204;

/** True from the second drawing on: the first page's texts come first; the pager, the other pages and the pictures follow. */
const useHasDrawn = () => {
  const [hasDrawn, setHasDrawn] = useState(false);
  useEffect(() => afterNextFrame(() => setHasDrawn(true)), []);
  return hasDrawn;
};

/** While a finger rests on a page, the page moves a little to show that more follows. */
const useNudge = (isLastPage: boolean) => {
  const [offset, setOffset] = useState(0);
  const towardsNext = Locales.isRightToLeft() ? NUDGE : -NUDGE;
  return { offset, start: () => setOffset(isLastPage ? 0 : towardsNext), end: () => setOffset(0) };
};

export const AppIntroScreenView = ({ pages, isCovered, onPressSkipOrDone }: AppIntroScreenViewProps) => {
  const window = useWindowDimensions();
  const [width, setWidth] = useState(window.width);
  const [activeIndex, setActiveIndex] = useState(0);
  const [pageHeight, setPageHeight] = useState(0);
  const [contentHeights, setContentHeights] = useState<Record<number, number>>({});
  const list = useRef<ScrollView>(null);
  const animations = useRef<(LottieHandle | null)[]>([]);
  const isLastPage = activeIndex === pages.length - 1;
  const hasDrawn = useHasDrawn();
  const nudge = useNudge(isLastPage);

  useEffect(() => {
    if (!isCovered && hasDrawn) animations.current[activeIndex]?.play();
  }, [activeIndex, isCovered, hasDrawn]);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // A window that changes its size moves the row before the pages know their new width; nobody has turned a page.
    if (Math.abs(nativeEvent.layoutMeasurement.width - width) > 1) return;
    const index = Math.round(getDistance(nativeEvent) / width);
    if (index !== activeIndex && pages[index]) setActiveIndex(index);
  };

  const scrollToPage = (index: number, layoutMeasurement: { width: number; height: number }, isAnimated: boolean) => {
    const contentSize = { width: pages.length * layoutMeasurement.width, height: layoutMeasurement.height };
    const sizes = { contentSize, layoutMeasurement };
    if (list.current) scrollToDistance(list.current, index * layoutMeasurement.width, sizes, isAnimated);
  };

  // Keeps the page in place when the window is turned or resized.
  const onLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    setPageHeight(layout.height);
    if (layout.width === width) return;
    setWidth(layout.width);
    setTimeout(() => scrollToPage(activeIndex, layout, false), 10);
  };

  const onContentLayout = (index: number, { nativeEvent: { layout } }: LayoutChangeEvent) =>
    setContentHeights((known) => ({ ...known, [index]: layout.height }));
  // The dots stay where they are while the pages turn.
  const contentHeight = Math.max(0, ...Object.values(contentHeights));

  // In the animations' own proportions, or heads and feet would be cut off.
  const animationHeight = Math.min(
    window.height * 0.4,
    window.height - TEXTS_HEIGHT,
    Math.min(DeviceInfo.isTablet ? 550 : ScreenMetrics.screenWidth, width) / ANIMATION_RATIO,
  );
  const animationStyle = { width: animationHeight * ANIMATION_RATIO, height: animationHeight };
  const skip = {
    type: ToolbarActionType.SIMPLE_ACTION,
    label: t('mobile.Skip'),
    disabled: false,
    onPress: onPressSkipOrDone,
    testID: 'appintro-skip',
  } as const;

  const drawPage = ({ animation, title, subtitle }: IntroPage, index: number) => (
    <View key={animation} style={[styles.page, { width }]}>
      <View style={styles.content} onLayout={(event) => onContentLayout(index, event)}>
        <View style={animationStyle}>
          {hasDrawn && (
            <Lottie
              ref={(handle) => {
                animations.current[index] = handle;
              }}
              file={animation}
              autoPlay={false}
              loop={activeIndex === 0}
              resizeMode="cover"
              style={animationStyle}
            />
          )}
        </View>
        <View style={styles.texts}>
          <TypographyText typography="title_03" role="heading" aria-level={1} style={styles.title}>
            {title}
          </TypographyText>
          <TypographyText style={styles.subtitle}>{subtitle}</TypographyText>
        </View>
        <View style={styles.footerRoom} />
      </View>
    </View>
  );

  return (
    <Skeleton
      type="Navigation"
      isTransparent
      backgroundColor="white"
      actions={isLastPage ? [] : [skip]}
      onLayout={onLayout}
    >
      <Glide
        translateX={nudge.offset}
        duration={NUDGE_DURATION}
        style={styles.fill}
        onTouchStart={nudge.start}
        onTouchEnd={nudge.end}
        onTouchCancel={nudge.end}
      >
        {hasDrawn ? (
          <ScrollView
            ref={list}
            // The arrow keys turn the pages.
            tabIndex={0}
            horizontal
            pagingEnabled
            showsHorizontalScrollIndicator={false}
            scrollEventThrottle={16}
            onScroll={onScroll}
            onScrollBeginDrag={nudge.end}
          >
            {pages.map(drawPage)}
          </ScrollView>
        ) : (
          pages.slice(0, 1).map(drawPage)
        )}
      </Glide>
      {contentHeight > 0 && (
        <View style={[styles.footer, { bottom: Math.max(0, (pageHeight - contentHeight) / 2) }]}>
          <PageDots
            count={pages.length}
            activeIndex={activeIndex}
            activeColor="color_icon_dark"
            onPress={(index) => scrollToPage(index, { width, height: 0 }, true)}
          />
          {isLastPage && (
            <View style={styles.button}>
              <Button.Raised
                fullWidth
                textStyle="uppercase"
                label={t('standard.Next')}
                testID="appintro-next_button"
                onPress={onPressSkipOrDone}
              />
            </View>
          )}
        </View>
      )}
    </Skeleton>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  content: { alignItems: 'center' },
  texts: { maxWidth: LayoutMetrics.BOX_LAYOUT_WIDTH, marginTop: 40, paddingHorizontal: Spacing.lg, gap: Spacing.sm },
  title: { textAlign: 'center' },
  // Three lines, also where one is enough: else the pages' titles would stand at different heights.
  subtitle: { textAlign: 'center', minHeight: 66 },
  footerRoom: { height: FOOTER_HEIGHT, marginTop: 40 },
  footer: {
    position: 'absolute',
    alignSelf: 'center',
    width: '100%',
    maxWidth: LayoutMetrics.BOX_LAYOUT_WIDTH,
    height: FOOTER_HEIGHT,
    pointerEvents: 'box-none',
  },
  button: { marginTop: 40, marginHorizontal: Spacing.lg },
});
