import type { ReactNode } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { getGlyphName } from 'App/Components/Accessibility/glyphNames';
import { usePresence } from 'App/Components/hooks/usePresence';
import { useSwitch } from 'App/Components/hooks/useSwitch';
import { FontIcon } from 'App/Components/Media/FontIcon';
import { Glide } from 'App/Components/Motion/Glide';
import { useBackKey } from 'App/Components/Overlays/Overlay/useBackKey';
import { useSnackbarState } from 'App/Components/Overlays/Snackbar/context';
import { ElevationStyles } from 'App/Components/shared/ElevationStyles';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import type { GlyphName } from 'App/Theme/Icons';
import { Radius, Spacing, TOUCH_TARGET } from 'App/Theme/Metrics';

import { RippleTouchable } from '../RippleTouchable';

/** Sizes of the icon; the button is 24 larger, the smallest one 16. */
export const FAB_SIZES = { sm: 24, md: 24, lg: 32, xl: 40, xxl: 56 } as const;

interface FabBaseProps {
  size?: keyof typeof FAB_SIZES;
  theme?: 'primary' | 'secondary';
  icon: GlyphName;
  onPress?: () => void;
  testID?: string;
  /** What screen readers say; the usual glyphs have a name of their own. */
  accessibilityLabel?: string;
}

export interface FabItemProps extends FabBaseProps {
  /** For a button that opens others. */
  expanded?: boolean;
  /** Turns the icon. */
  turn?: Animated.AnimatedInterpolation<string>;
}

export const FabItem = ({
  size = 'md',
  theme = 'primary',
  icon,
  onPress,
  testID,
  accessibilityLabel,
  expanded,
  turn,
}: FabItemProps) => {
  const width = FAB_SIZES[size] + (size === 'sm' ? 16 : 24);
  const primary = theme === 'primary';
  const glyph = (
    <FontIcon
      name={icon}
      size={FAB_SIZES[size]}
      color={ColorsHelper.get(primary ? 'color_button_label_primary' : 'color_typography_accent')}
    />
  );
  return (
    <RippleTouchable
      testID={testID ?? icon}
      accessibilityLabel={accessibilityLabel ?? getGlyphName(icon)}
      aria-expanded={expanded}
      onPress={onPress}
      theme={primary ? 'light' : 'dark'}
      hitSlop={Math.max(0, (TOUCH_TARGET - width) / 2)}
      style={[
        styles.button,
        {
          width,
          height: width,
          borderRadius: width / 2,
          backgroundColor: ColorsHelper.get(
            primary ? 'color_button_background_primary' : 'color_dialog_background_light',
          ),
        },
        ElevationStyles.get(4),
      ]}
    >
      {turn ? <Animated.View style={{ transform: [{ rotate: turn }] }}>{glyph}</Animated.View> : glyph}
    </RippleTouchable>
  );
};

export interface FabGroupProps extends FabBaseProps {
  active: boolean;
  fabButtonsData: readonly { label: string; icon: GlyphName; onPress: () => void }[];
}

/** A floating button that opens a few more above it. */
export const FabGroup = ({ active, fabButtonsData, ...main }: FabGroupProps) => {
  const { progress, present } = usePresence(active, 200, 150);
  const turn = useSwitch(active, 400);
  return (
    <View style={styles.group}>
      <FabItem
        {...main}
        expanded={active}
        turn={turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '315deg'] })}
      />
      {present && (
        <Animated.View
          style={[
            styles.actions,
            !active && styles.leaving,
            {
              opacity: progress,
              transform: [{ translateY: progress.interpolate({ inputRange: [0, 1], outputRange: [16, 0] }) }],
            },
          ]}
        >
          {fabButtonsData.map(({ label, icon, onPress }) => (
            <View key={label} style={styles.action}>
              <RippleTouchable
                // The button beside it is called the same.
                accessible={false}
                onPress={onPress}
                style={[
                  styles.label,
                  { backgroundColor: ColorsHelper.get('color_dialog_background_light') },
                  ElevationStyles.get(2),
                ]}
              >
                <TypographyText typography="title_05" aria-hidden>
                  {label}
                </TypographyText>
              </RippleTouchable>
              <FabItem
                size="sm"
                theme="secondary"
                icon={icon}
                onPress={onPress}
                testID={label}
                accessibilityLabel={label}
              />
            </View>
          ))}
        </Animated.View>
      )}
    </View>
  );
};

interface FabOverlay {
  /** A `FabItem` or a `FabGroup`. */
  fabGroup: ReactNode;
  /** From the corner of the screen's safe area. A message lifts it. */
  fabGroupPosition: { bottom: number; end: number };
  active: boolean;
  onPressOverlay?: () => void;
}

const FabPlace = ({ fabGroup, fabGroupPosition, active, onPressOverlay }: FabOverlay) => {
  const { progress, present } = usePresence(active, 200, 150);
  useBackKey(active, () => onPressOverlay?.());
  const { bottom } = useSafeAreaInsets();
  const { snackbarHeight } = useSnackbarState();
  return (
    <View style={styles.place}>
      {present && (
        <Animated.View style={[StyleSheet.absoluteFill, !active && styles.leaving, { opacity: progress }]}>
          <Pressable
            onPress={onPressOverlay}
            accessible={false}
            tabIndex={-1}
            aria-hidden
            testID="fab-overlay"
            style={[
              StyleSheet.absoluteFill,
              { backgroundColor: ColorsHelper.withAlpha(ColorsHelper.get('color_layout_overlay_dark'), 0.6) },
            ]}
          />
        </Animated.View>
      )}
      <Glide translateY={-Math.max(bottom, snackbarHeight)} duration={200} style={[styles.corner, fabGroupPosition]}>
        {fabGroup}
      </Glide>
    </View>
  );
};

/** Places a floating button or group over a whole screen, beside its `Skeleton`, and dims it while `active`; what it dims belongs in a `Coverable`. */
export const withOverlay = (overlay: FabOverlay) => <FabPlace {...overlay} />;

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center' },
  // The keyboard goes from the main button on to those that it has opened.
  group: { flexDirection: 'column-reverse', alignItems: 'flex-end' },
  actions: { alignItems: 'flex-end', gap: Spacing.md, paddingBottom: Spacing.md, paddingEnd: Spacing.xxs },
  action: { flexDirection: 'row', alignItems: 'center', gap: Spacing.sm },
  label: { paddingHorizontal: Spacing.sm, paddingVertical: Spacing.xs, borderRadius: Radius.radius_default },
  leaving: { pointerEvents: 'none' },
  place: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  corner: { position: 'absolute', pointerEvents: 'box-none' },
});
