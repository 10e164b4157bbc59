import { StyleSheet } from 'react-native';

import { RippleTouchable } from 'App/Components/Buttons/RippleTouchable';
import { FontIcon } from 'App/Components/Media/FontIcon';
import { ZoomVisibilityView } from 'App/Components/Motion/ZoomVisibilityView';
import { ElevationStyles } from 'App/Components/shared/ElevationStyles';
import { t } from 'App/I18n/i18n';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Icons } from 'App/Theme/Icons';
import { LayoutMetrics } from 'App/Theme/Metrics';

export const STEP_BUTTON_SIZE = 48;

interface StepButtonProps {
  isForward: boolean;
  visible: boolean;
  onPress: () => void;
}

/** Moves a row of cards by nearly its own width, for those who have no finger on it. */
export const StepButton = ({ isForward, visible, onPress }: StepButtonProps) => (
  <ZoomVisibilityView visible={visible}>
    <RippleTouchable
      testID={isForward ? 'stream-next' : 'stream-previous'}
      accessibilityLabel={isForward ? t('standard.Next') : t('standard._PREV')}
      onPress={onPress}
      style={[
        styles.button,
        { backgroundColor: ColorsHelper.get('color_layout_surface') },
        ElevationStyles.get(LayoutMetrics.CARD_ELEVATION_ACTIVITY_LAYOUT),
      ]}
    >
      <FontIcon
        name={Icons.get(isForward ? 'chevron-right' : 'chevron-left')}
        size={28}
        color={ColorsHelper.get('color_typography_secondary')}
      />
    </RippleTouchable>
  </ZoomVisibilityView>
);

const styles = StyleSheet.create({
  button: {
    width: STEP_BUTTON_SIZE,
    height: STEP_BUTTON_SIZE,
    borderRadius: STEP_BUTTON_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
