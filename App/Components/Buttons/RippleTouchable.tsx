import type { ReactNode, Ref } from 'react';
import { Platform, Pressable, StyleSheet, View } from 'react-native';
import type { PressableProps, StyleProp, ViewStyle } from 'react-native';

import { ColorsHelper } from 'App/Theme/ColorsHelper';

import { isReachedByKey } from '../Accessibility/isReachedByKey';
import { reachableProperties, selectionProperties } from '../Accessibility/properties';
import { pressKeys } from './pressKeys';

type AriaState = Pick<
  PressableProps,
  | 'aria-checked'
  | 'aria-selected'
  | 'aria-expanded'
  | 'aria-busy'
  | 'role'
  | 'hitSlop'
  | 'onLayout'
  | 'onPressIn'
  | 'tabIndex'
>;

export interface RippleTouchableProps extends AriaState {
  /** Gets no event: a handler whose inputs are optional would take it for one of them. */
  onPress?: () => void;
  onPressOut?: () => void;
  onLongPress?: () => void;
  disabled?: boolean;
  /** "dark": a dark tint, for light grounds; anything else: a light one. */
  theme?: string;
  rippleOpacity?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /** For a control without a text. One with texts needs none: screen readers say all that it shows. */
  accessibilityLabel?: string;
  /** Id of a text that tells more, such as its error: browsers know of it, phones read on. */
  describedBy?: string | undefined;
  /** Of the ways that a menu offers, this is the one that was taken. */
  isCurrent?: boolean;
  /** The keyboard stops here also while it is disabled: it has something to tell, or is only busy. Takes no `ref`. */
  staysReachable?: boolean;
  accessible?: boolean;
  ref?: Ref<View>;
  children?: ReactNode;
}

interface PressState {
  pressed: boolean;
  /** Known in browsers only, as is the next. */
  hovered?: boolean;
  focused?: boolean;
}

const isAndroid = Platform.OS === 'android';

const getRadius = (style: StyleProp<ViewStyle>): number => Number(StyleSheet.flatten(style)?.borderRadius ?? 0);

/** Shows where the keyboard is, within the control's own corners. Of its two colours one stands out on any ground. */
const FocusRing = ({ borderRadius }: { borderRadius: number }) => (
  <View aria-hidden style={[styles.ring, { borderRadius, borderColor: ColorsHelper.get('color_accent_primary') }]}>
    <View
      style={[
        styles.innerRing,
        { borderRadius: Math.max(0, borderRadius - 2), borderColor: ColorsHelper.get('color_layout_surface') },
      ]}
    />
  </View>
);

/** The touch area of every control: answers a press with the platform's ripple, or with a tint where there is none. */
export const RippleTouchable = ({
  onPress,
  onLongPress,
  disabled = false,
  theme = 'dark',
  rippleOpacity = 0.1,
  style,
  testID,
  accessibilityLabel,
  accessible = true,
  role = 'button',
  'aria-selected': isSelected,
  isCurrent,
  describedBy,
  staysReachable = false,
  children,
  ...rest
}: RippleTouchableProps) => {
  const tint = ColorsHelper.get(theme === 'dark' ? 'color_interaction_hover_dark' : 'color_typography_negative');
  const content = ({ pressed, hovered, focused }: PressState) => (
    <>
      {children}
      {!isAndroid && !disabled && (pressed || hovered) && (
        <View
          aria-hidden
          style={[
            styles.tint,
            {
              backgroundColor: tint,
              opacity: pressed ? rippleOpacity : rippleOpacity / 2,
              borderRadius: getRadius(style),
            },
          ]}
        />
      )}
      {focused && isReachedByKey() && <FocusRing borderRadius={getRadius(style)} />}
    </>
  );
  return (
    <Pressable
      {...(accessible && pressKeys(role, disabled ? undefined : onPress))}
      {...rest}
      {...(describedBy && { 'aria-describedby': describedBy })}
      {...selectionProperties(role, isSelected, isCurrent)}
      {...(disabled && staysReachable && reachableProperties)}
      {...(!accessible && { tabIndex: -1 as const })}
      testID={testID || undefined}
      aria-label={(accessible && accessibilityLabel) || undefined}
      accessible={accessible}
      role={accessible ? role : undefined}
      disabled={disabled}
      aria-disabled={disabled || undefined}
      onPress={onPress && (() => onPress())}
      onLongPress={onLongPress && (() => onLongPress())}
      android_ripple={isAndroid ? { color: ColorsHelper.withAlpha(tint, rippleOpacity), foreground: true } : undefined}
      style={[style, isAndroid ? styles.clipped : styles.withoutOutline]}
    >
      {content}
    </Pressable>
  );
};

const styles = StyleSheet.create({
  tint: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  clipped: { overflow: 'hidden' },
  ring: { ...StyleSheet.absoluteFill, pointerEvents: 'none', borderWidth: 2 },
  innerRing: { flex: 1, borderWidth: 2 },
  withoutOutline: { outlineStyle: 'solid', outlineWidth: 0 },
});
