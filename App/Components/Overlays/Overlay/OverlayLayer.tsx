import type { ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { inertInBrowser } from 'App/Components/Accessibility/Coverable';
import { usePresence } from 'App/Components/hooks/usePresence';
import { ColorsHelper } from 'App/Theme/ColorsHelper';

import { Backdrop } from './Backdrop';
import { OverlayWindow } from './OverlayWindow';
import { useBackKey } from './useBackKey';
import { useOverlayFocus } from './useOverlayFocus';

export interface OverlayLayerProps {
  open: boolean;
  enterMs: number;
  exitMs: number;
  backdropOpacity: number;
  /** A press on the dimmed part, or the back key. */
  onRequestClose: () => void;
  label?: string;
  style?: StyleProp<ViewStyle>;
  children: (progress: Animated.Value) => ReactNode;
}

/** The backdrop with the overlay on it, from its entrance to the end of its exit. */
export const OverlayLayer = ({
  open,
  enterMs,
  exitMs,
  backdropOpacity,
  onRequestClose,
  label,
  style,
  children,
}: OverlayLayerProps) => {
  const { progress, present } = usePresence(open, enterMs, exitMs);
  const ref = useOverlayFocus(open);
  useBackKey(open, onRequestClose);
  if (!present) return null;
  return (
    <OverlayWindow>
      <View {...inertInBrowser(!open)} style={[StyleSheet.absoluteFill, !open && styles.leaving]}>
        <Animated.View
          style={[
            StyleSheet.absoluteFill,
            {
              backgroundColor: ColorsHelper.get('color_layout_overlay_dark'),
              opacity: progress.interpolate({ inputRange: [0, 1], outputRange: [0, backdropOpacity] }),
            },
          ]}
        />
        <Backdrop onPress={onRequestClose} testID="overlay-backdrop" />
        <View
          ref={ref}
          role="dialog"
          aria-modal
          aria-label={label}
          tabIndex={-1}
          onAccessibilityEscape={onRequestClose}
          style={[styles.content, style]}
        >
          {children(progress)}
        </View>
      </View>
    </OverlayWindow>
  );
};

const styles = StyleSheet.create({
  content: { flex: 1, pointerEvents: 'box-none' },
  leaving: { pointerEvents: 'none' },
});
