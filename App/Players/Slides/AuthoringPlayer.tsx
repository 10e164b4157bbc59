import { type PropsWithChildren, useEffect, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useDelayedCall } from 'App/Components/hooks/useDelayedCall';
import { nativeDriver } from 'App/Components/hooks/usePresence';
import { useSteady } from 'App/Components/hooks/useSteady';
import { t } from 'App/I18n/i18n';
import { DeviceInfo } from 'App/Platform/DeviceInfo';
import { Orientation } from 'App/Platform/Orientation';
import { Spacing } from 'App/Theme/Metrics';

import { MediaFrame } from '../shared/MediaFrame';
import { type PlayerChrome, PlayerFrame } from '../shared/PlayerFrame';
import { PlayerFailure } from '../shared/PlayerNotice';
import { useOnOpen } from '../shared/useOnOpen';
import { Counter } from './Counter';
import { toPage } from './deckRules';
import { Pager } from './Pager';
import { Slide } from './Slide';
import { Thumbnails } from './Thumbnails';
import { useSlideImages } from './useSlideImages';

interface AuthoringPlayerProps extends PlayerChrome {
  sources: readonly { uri: string }[];
  /** The page to open at, from 0; read once. */
  bookmark: number;
  hideThumbnails?: boolean;
  /** Turning the device on its side takes the bars away, turning it back brings them. */
  barsFollowDevice?: boolean;
  /** The page that it opens at, and each that the learner turns to. */
  onPage?: (page: number) => void;
  /** Has the sources renewed before another try. */
  prepareTry?: (tryAgain: () => void) => void;
}

/** Presses that follow each other faster than this count as one. */
const BURST_MS = 150;

const Footer = ({ isShown, children }: PropsWithChildren<{ isShown: boolean }>) => {
  const [offset] = useState(() => new Animated.Value(0));
  const [height, setHeight] = useState(0);
  const insets = useSafeAreaInsets();
  const toValue = isShown ? 0 : height;
  useEffect(() => {
    const easing = toValue ? Easing.out(Easing.quad) : Easing.ease;
    const movement = Animated.timing(offset, {
      toValue,
      easing,
      delay: 800,
      duration: 195,
      useNativeDriver: nativeDriver,
    });
    movement.start();
    return () => movement.stop();
  }, [offset, toValue]);
  const paddingBottom = Spacing.md + (DeviceInfo.system === 'ios' ? insets.bottom : 0);
  return (
    <Animated.View
      style={[styles.footer, { paddingBottom, transform: [{ translateY: offset }] }]}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
    >
      {children}
    </Animated.View>
  );
};

const useBars = (followDevice: boolean) => {
  const [areShown, setAreShown] = useState(true);
  useEffect(() => {
    // A browser's window that was made wide may never be turned back.
    if (!followDevice || DeviceInfo.system === 'web') return undefined;
    return Orientation.addListener((side) => setAreShown(side === 'PORTRAIT'));
  }, [followDevice]);
  return { areShown, toggle: () => setAreShown((shown) => !shown), show: () => setAreShown(true) };
};

/** The open page. It turns at once; a burst of turns is reported as one. */
const usePage = ({ sources, bookmark, onPage }: AuthoringPlayerProps) => {
  const [open, setOpen] = useState({ page: bookmark, isAnimated: false });
  const page = toPage(open.page, sources.length);
  const steppedAt = useRef(0);
  const report = useDelayedCall((reached: number) => onPage?.(reached), BURST_MS);
  useOnOpen(() => onPage?.(page));

  const turnTo = useSteady((target: number, isAnimated: boolean = false) => {
    if (target === page) return;
    setOpen({ page: target, isAnimated });
    report.call(target);
  });
  const step = (by: number) => {
    if (Date.now() - steppedAt.current < BURST_MS) return;
    steppedAt.current = Date.now();
    turnTo(toPage(page + by, sources.length), DeviceInfo.system === 'ios');
  };
  return { page, isAnimated: open.isAnimated, turnTo, step };
};

const Deck = (props: AuthoringPlayerProps) => {
  const { sources, title, onClose, headerActions, hideThumbnails, barsFollowDevice = false, prepareTry } = props;
  const count = sources.length;
  const window = useWindowDimensions();
  const [size, setSize] = useState({ width: window.width, height: window.height });
  const { page, isAnimated, turnTo, step } = usePage(props);
  const images = useSlideImages(sources, page);
  const bars = useBars(barsFollowDevice);
  const zoomedPage = useRef<number>(undefined);

  const renderPage = (index: number) => (
    <Slide
      key={images.tries}
      uri={images.get(index)}
      accessibilityLabel={`${t('test._TEST_PAGES')} ${index + 1}`}
      size={size}
      isOpen={index === page}
      isGivenUp={images.hasEnded}
      onTap={bars.toggle}
      onTryAgain={() => (prepareTry ? prepareTry(images.tryAgain) : images.tryAgain())}
      onZoomChange={(isZoomed) => {
        if (isZoomed) zoomedPage.current = index;
        else if (zoomedPage.current === index) zoomedPage.current = undefined;
      }}
    />
  );

  return (
    <MediaFrame title={title} onClose={onClose} headerActions={headerActions} showsToolbar={bars.areShown}>
      <View
        style={styles.fill}
        onLayout={({ nativeEvent: { layout } }) =>
          layout.width && setSize({ width: layout.width, height: layout.height })
        }
        // Whoever has no finger on the page gets the bars back by reaching for a control.
        onFocus={bars.show}
      >
        <Pager
          count={count}
          page={page}
          isAnimated={isAnimated}
          width={size.width}
          maySwipe={() => zoomedPage.current !== page}
          onSwipe={(target) => turnTo(target, true)}
          renderPage={renderPage}
        />
        {count > 1 && (
          <Footer isShown={bars.areShown}>
            <Counter current={page + 1} total={count} onPrevPress={() => step(-1)} onNextPress={() => step(1)} />
            {!hideThumbnails && (
              <Thumbnails
                key={images.tries}
                count={count}
                getUri={images.get}
                currentIndex={page}
                maxWidth={size.width - 2 * Spacing.md}
                onThumbnailPress={turnTo}
              />
            )}
          </Footer>
        )}
      </View>
    </MediaFrame>
  );
};

/** Pictures to leaf through: slides, the pages of a document, photos. A tap on one takes the bars away or brings them. */
export const AuthoringPlayer = (props: AuthoringPlayerProps) => {
  const { sources, title, onClose, headerActions } = props;
  if (sources.length) return <Deck {...props} />;
  return (
    <PlayerFrame title={title} onClose={onClose} headerActions={headerActions}>
      <PlayerFailure />
    </PlayerFrame>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  footer: { position: 'absolute', left: 0, right: 0, bottom: 0, gap: Spacing.xs, pointerEvents: 'box-none' },
});
