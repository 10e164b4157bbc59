import { type PropsWithChildren, useDeferredValue, useMemo, useState } from 'react';
import { Animated, Platform, StyleSheet } from 'react-native';

import { Coverable, inertInBrowser } from 'App/Components/Accessibility/Coverable';
import { usePresence } from 'App/Components/hooks/usePresence';
import { DrawerContextProvider } from 'App/Components/Overlays/DrawerContext';
import { Backdrop } from 'App/Components/Overlays/Overlay/Backdrop';
import { useBackKey } from 'App/Components/Overlays/Overlay/useBackKey';
import { useOverlayFocus } from 'App/Components/Overlays/Overlay/useOverlayFocus';
import { ElevationStyles } from 'App/Components/shared/ElevationStyles';
import { Locales } from 'App/Platform/Locales';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { useAppSelector } from 'App/Store/hooks';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { ScreenMetrics } from 'App/Theme/Metrics';

import { DrawerMenuScreen } from '../Menu/DrawerMenuScreen';

const SLIDE_MS = 300;
const isBrowser = Platform.OS === 'web';

/** The side menu of the signed-in client, above all of its screens. */
export const DrawerProvider = ({ children }: PropsWithChildren) => {
  const [isOpen, setIsOpen] = useState(false);
  // A link that arrives leads somewhere else.
  const link = useAppSelector(AppConfigReducerSelectors.getDeepLinkData);
  const [lastLink, setLastLink] = useState(link);
  if (link !== lastLink) {
    setLastLink(link);
    if (link) setIsOpen(false);
  }
  const { progress, present } = usePresence(isOpen, SLIDE_MS, SLIDE_MS);
  const panel = useOverlayFocus(isOpen);
  // The first page comes first: until the loader has gone, the menu is drawn only for whoever opens it.
  const isStarting = useAppSelector(AppConfigReducerSelectors.isInitialLottieVisible);
  const isMenuReady = useDeferredValue(!isStarting, false);

  const drawer = useMemo(() => ({ toggleDrawer: () => setIsOpen((wasOpen) => !wasOpen) }), []);
  // On phones nothing but its own buttons moves the drawer; in a browser the keyboard needs a way out.
  useBackKey(isBrowser && isOpen, drawer.toggleDrawer);

  const width = ScreenMetrics.drawerWidth;
  const hiddenAt = Locales.isRightToLeft() ? width : -width;
  return (
    <DrawerContextProvider value={drawer}>
      <Coverable isCovered={isOpen}>{children}</Coverable>
      {present && (
        <Animated.View
          style={[
            StyleSheet.absoluteFill,
            !isOpen && styles.leaving,
            {
              backgroundColor: ColorsHelper.withAlpha(ColorsHelper.get('color_layout_overlay_dark'), 0.8),
              opacity: progress.interpolate({ inputRange: [0, 1], outputRange: [0, 0.8] }),
            },
          ]}
        >
          <Backdrop onPress={drawer.toggleDrawer} testID="drawer-overlay" />
        </Animated.View>
      )}
      <Animated.View
        ref={panel}
        {...inertInBrowser(!isOpen)}
        tabIndex={-1}
        onAccessibilityEscape={drawer.toggleDrawer}
        testID="drawer"
        style={[
          styles.panel,
          !isOpen && styles.leaving,
          !present && styles.closed,
          ElevationStyles.get(6),
          {
            width,
            transform: [{ translateX: progress.interpolate({ inputRange: [0, 1], outputRange: [hiddenAt, 0] }) }],
          },
        ]}
      >
        {(isMenuReady || present) && <DrawerMenuScreen drawerIsOpen={present} toggleDrawer={drawer.toggleDrawer} />}
      </Animated.View>
    </DrawerContextProvider>
  );
};

const styles = StyleSheet.create({
  panel: { position: 'absolute', top: 0, bottom: 0, start: 0 },
  leaving: { pointerEvents: 'none' },
  // Kept, so that it need not be built again; but out of reach of keys and screen readers.
  closed: { display: 'none' },
});
