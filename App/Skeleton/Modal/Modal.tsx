import { useImperativeHandle, useMemo, useRef, useState } from 'react';
import { Animated, PanResponder, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { usePresence } from 'App/Components/hooks/usePresence';
import { useOverlayFocus } from 'App/Components/Overlays/Overlay/useOverlayFocus';
import { ElevationStyles } from 'App/Components/shared/ElevationStyles';
import { Locales } from 'App/Platform/Locales';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Radius, Spacing } from 'App/Theme/Metrics';

import { PageDots } from '../PageDots';
import type { ModalProps } from './Modal.types';
import { ModalButtons } from './ModalButtons';
import { ModalPageContent } from './ModalPageContent';

const ZOOM = 300;
const LEAST_SWIPE = 40;

const isSideways = ({ dx, dy }: { dx: number; dy: number }) => Math.abs(dx) > 12 && Math.abs(dx) > 2 * Math.abs(dy);

/** Announces features: lies over the whole screen and shows one page at a time. */
export const Modal = ({ content, horizontalButtons, ref }: ModalProps) => {
  const [currentContent, setCurrentContent] = useState(0);
  const [visible, setVisible] = useState(true);
  const onClosed = useRef<() => void>(undefined);
  const { progress } = usePresence(visible, ZOOM, ZOOM, () => onClosed.current?.());
  const focus = useOverlayFocus(visible);
  const { top, bottom } = useSafeAreaInsets();
  const lastPage = content.length - 1;
  const page = content[currentContent];

  useImperativeHandle(ref, () => ({
    onClose: (callback) => {
      if (callback) onClosed.current = callback;
      setVisible(false);
    },
  }));

  const { panHandlers } = useMemo(() => {
    const turn = (step: number) => setCurrentContent((current) => Math.min(Math.max(current + step, 0), lastPage));
    return PanResponder.create({
      onMoveShouldSetPanResponder: (_event, gesture) => isSideways(gesture),
      onPanResponderRelease: (_event, { dx }) => {
        if (Math.abs(dx) < LEAST_SWIPE) return;
        const isForward = Locales.isRightToLeft() ? dx > 0 : dx < 0;
        turn(isForward ? 1 : -1);
      },
    });
  }, [lastPage]);

  if (!page) return null;
  const scale = progress.interpolate({ inputRange: [0, 1], outputRange: [0.3, 1] });
  return (
    <Animated.View
      role="dialog"
      aria-modal
      aria-label={page.titleText}
      style={[
        styles.layer,
        !visible && styles.leaving,
        {
          paddingTop: top + Spacing.md,
          paddingBottom: bottom + Spacing.md,
          backgroundColor: ColorsHelper.withAlpha(ColorsHelper.get('color_layout_overlay_dark'), 0.6),
          opacity: progress,
        },
      ]}
    >
      <Animated.View
        style={[
          styles.card,
          { backgroundColor: ColorsHelper.get('color_dialog_background_light'), transform: [{ scale }] },
        ]}
      >
        <View ref={focus} tabIndex={-1} style={styles.content} {...panHandlers}>
          <ModalPageContent page={page} />
          <ModalButtons
            buttons={page.buttons}
            isRow={horizontalButtons}
            onNext={() => setCurrentContent((current) => Math.min(current + 1, lastPage))}
          />
          {lastPage > 0 && (
            <PageDots
              count={content.length}
              activeIndex={currentContent}
              activeColor="color_icon_accent_secondary"
              onPress={setCurrentContent}
            />
          )}
        </View>
      </Animated.View>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 1, alignItems: 'center', justifyContent: 'center', padding: Spacing.md },
  leaving: { pointerEvents: 'none' },
  card: { flexShrink: 1, width: '100%', maxWidth: 480, borderRadius: Radius.radius_large, ...ElevationStyles.get(6) },
  // The keyboard starts here, but there is nothing to press yet.
  content: { flexShrink: 1, gap: Spacing.lg, padding: Spacing.lg },
});
