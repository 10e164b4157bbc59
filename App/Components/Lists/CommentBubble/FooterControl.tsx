import { useState } from 'react';
import { Animated, StyleSheet, Vibration, View } from 'react-native';

import { RippleTouchable } from 'App/Components/Buttons/RippleTouchable';
import { useSwitch } from 'App/Components/hooks/useSwitch';
import { FontIcon } from 'App/Components/Media/FontIcon';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import type { GlyphName } from 'App/Theme/Icons';
import { Radius, Spacing } from 'App/Theme/Metrics';

interface FooterControlProps {
  id: string;
  icon?: GlyphName;
  text?: string;
  /** What screen readers say. */
  spoken: string;
  color?: string;
  /** For controls that stay on. */
  isOn?: boolean;
  onPress?: () => void;
}

/** A small control below a comment, which gives way while it is held. Without a handler it only informs. */
export const FooterControl = ({
  id,
  icon,
  text,
  spoken,
  color = ColorsHelper.get('color_typography_secondary'),
  isOn,
  onPress,
}: FooterControlProps) => {
  const [held, setHeld] = useState(false);
  const progress = useSwitch(held, 150);
  const content = (
    <Animated.View
      style={[
        styles.content,
        { transform: [{ scale: progress.interpolate({ inputRange: [0, 1], outputRange: [1, 0.8] }) }] },
      ]}
    >
      {icon ? <FontIcon name={icon} size={16} color={color} /> : null}
      {text ? (
        <TypographyText typography="link_02" style={{ color }}>
          {text}
        </TypographyText>
      ) : null}
    </Animated.View>
  );
  if (!onPress) {
    return (
      <View accessible role="img" aria-label={spoken} testID={id} style={styles.control}>
        {content}
      </View>
    );
  }
  return (
    <RippleTouchable
      testID={id}
      accessibilityLabel={spoken}
      aria-selected={isOn}
      onPressIn={() => setHeld(true)}
      onPressOut={() => setHeld(false)}
      onPress={() => {
        Vibration.vibrate(100);
        onPress();
      }}
      hitSlop={{ top: 4, bottom: 4 }}
      style={styles.control}
    >
      {content}
    </RippleTouchable>
  );
};

const styles = StyleSheet.create({
  control: {
    minHeight: 36,
    minWidth: 36,
    paddingHorizontal: Spacing.xs,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Radius.radius_pill,
  },
  content: { flexDirection: 'row', alignItems: 'center', gap: Spacing.xxs },
});
