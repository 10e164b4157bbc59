import { Animated, Platform, Pressable, StyleSheet, View } from 'react-native';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { ColorsHelper } from 'App/Theme/ColorsHelper';

import { usePresence } from '../usePresence';

import { OverlayWindow } from './OverlayWindow';
import { useBackKey } from './useBackKey';
import { useOverlayFocus } from './useOverlayFocus';

interface OverlayFrameProps {
  open: boolean;
  enterMs: number;
  exitMs: number;
  backdropOpacity: number;
  /** A press on the dimmed part, or the back key. */
  onRequestClose: () => void;
  label?: string;
  style?: StyleProp<ViewStyle>;
  /** What the overlay lies on; out of reach while it is open. */
  behind: ReactNode;
  children: (progress: Animated.Value) => ReactNode;
}

/** Draws its overlay above the app and keeps fingers, keys and screen readers inside it while it is open. */
export const OverlayFrame = ({ open, enterMs, exitMs, backdropOpacity, onRequestClose, label, style, behind, children }: OverlayFrameProps) => {
  const { progress, present } = usePresence(open, enterMs, exitMs);
  const ref = useOverlayFocus(open);
  useBackKey(open, onRequestClose);
  return (
    <View style={styles.fill}>
      <View style={styles.fill} aria-hidden={open} {...(Platform.OS === 'web' && { inert: open })}>
        {behind}
      </View>
      {present && (
        <OverlayWindow>
          <View style={[StyleSheet.absoluteFill, !open && styles.leaving]}>
            <Animated.View
              style={[
                StyleSheet.absoluteFill,
                { backgroundColor: ColorsHelper.get('color_layout_overlay_dark'), opacity: progress.interpolate({ inputRange: [0, 1], outputRange: [0, backdropOpacity] }) },
              ]}
            />
            <Pressable style={StyleSheet.absoluteFill} onPress={onRequestClose} accessible={false} tabIndex={-1} aria-hidden testID="overlay-backdrop" />
            <View ref={ref} role="dialog" aria-modal aria-label={label} tabIndex={-1} onAccessibilityEscape={onRequestClose} style={[styles.fill, styles.content, style]}>
              {children(progress)}
            </View>
          </View>
        </OverlayWindow>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { pointerEvents: 'box-none' },
  leaving: { pointerEvents: 'none' },
});
