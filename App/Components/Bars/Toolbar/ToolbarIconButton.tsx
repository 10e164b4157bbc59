import { StyleSheet, View } from 'react-native';

import { RippleTouchable } from 'App/Components/Buttons/RippleTouchable';
import { FontIcon } from 'App/Components/Media/FontIcon';
import type { GlyphName } from 'App/Theme/Icons';
import { TOUCH_TARGET } from 'App/Theme/Metrics';

import { getToolbarLook } from './toolbarLook';
import type { ToolbarTheme } from './types';

interface ToolbarIconButtonProps {
  id: string;
  /** What screen readers say. */
  label: string;
  icon: GlyphName;
  theme: ToolbarTheme;
  disabled?: boolean;
  onPress?: () => void;
}

export const ToolbarIconButton = ({ id, label, icon, theme, disabled, onPress }: ToolbarIconButtonProps) => {
  const look = getToolbarLook(theme);
  return (
    <RippleTouchable
      testID={id}
      accessibilityLabel={label}
      disabled={disabled}
      onPress={onPress}
      theme={theme === 'transparent-reverse' ? 'light' : 'dark'}
      style={[styles.button, disabled && styles.disabled]}
    >
      {look.buttonGround && <View style={[styles.ground, { backgroundColor: look.buttonGround }]} />}
      <FontIcon name={icon} size={24} color={look.icon} />
    </RippleTouchable>
  );
};

const styles = StyleSheet.create({
  disabled: { opacity: 0.5 },
  ground: { position: 'absolute', width: 36, height: 36, borderRadius: 18 },
  button: {
    width: TOUCH_TARGET,
    height: TOUCH_TARGET,
    borderRadius: TOUCH_TARGET / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
