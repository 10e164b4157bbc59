import { StyleSheet } from 'react-native';

import { t } from 'App/I18n/i18n';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { TOUCH_TARGET } from 'App/Theme/Metrics';

import { ProgressRing } from '../Feedback/ProgressRing';
import { FontIcon } from '../Media/FontIcon';
import { RippleTouchable } from './RippleTouchable';

export interface DownloadActionButtonProps {
  /** From 0 to 1. */
  progress?: number;
  disabled?: boolean;
  onPress?: () => void;
  theme?: string;
  testID?: string;
}

/** A ring that fills while something is downloaded; a press stops it. */
export const DownloadActionButton = ({
  progress = 0,
  disabled,
  onPress,
  theme,
  testID = 'navigation_button_stop',
}: DownloadActionButtonProps) => {
  const color = ColorsHelper.get(theme === 'light' ? 'color_icon_negative' : 'color_header_accent');
  return (
    <RippleTouchable
      testID={testID}
      accessibilityLabel={t('standard.Cancel')}
      disabled={disabled}
      onPress={onPress}
      theme={theme === 'light' ? 'light' : 'dark'}
      style={styles.button}
    >
      <ProgressRing progress={progress} color={color} trackColor={ColorsHelper.withAlpha(color, 0.5)}>
        <FontIcon name="stop" size={14} color={color} />
      </ProgressRing>
    </RippleTouchable>
  );
};

const styles = StyleSheet.create({
  button: {
    width: TOUCH_TARGET,
    height: TOUCH_TARGET,
    borderRadius: TOUCH_TARGET / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
