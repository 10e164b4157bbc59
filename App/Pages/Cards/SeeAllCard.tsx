import { useState } from 'react';
import { View } from 'react-native';

import { RippleTouchable } from 'App/Components/Buttons/RippleTouchable';
import { FontIcon } from 'App/Components/Media/FontIcon';
import { ElevationStyles } from 'App/Components/shared/ElevationStyles';
import { themedStyles } from 'App/Components/shared/themedStyles';
import { t } from 'App/I18n/i18n';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Icons } from 'App/Theme/Icons';
import { LayoutMetrics, Spacing } from 'App/Theme/Metrics';

import { CARD_RADIUS } from './cardMetrics';
import { CardText } from './CardTexts';
import { PressScale } from './PressScale';

/** Ends a row that shows only the first of its cards. */
export const SeeAllCard = ({ width, onPress }: { width: number; onPress: () => void }) => {
  const [pressed, setPressed] = useState(false);
  const styles = getStyles();
  return (
    <PressScale pressed={pressed} style={[styles.place, { width }]}>
      <View style={styles.surface}>
        <RippleTouchable
          testID="see_all_card"
          accessibilityLabel={t('mobile.See all')}
          onPress={onPress}
          onPressIn={() => setPressed(true)}
          onPressOut={() => setPressed(false)}
          rippleOpacity={0.05}
          style={styles.touch}
        >
          <View style={styles.circle}>
            <FontIcon
              name={Icons.get('chevron-right')}
              size={24}
              color={ColorsHelper.get('color_icon_accent_secondary')}
            />
          </View>
          <CardText typography="title_05" color="color_typography_primary">
            {t('mobile.See all')}
          </CardText>
        </RippleTouchable>
      </View>
    </PressScale>
  );
};

const getStyles = themedStyles(() => ({
  place: { paddingBottom: LayoutMetrics.CARD_BOTTOM_PADDING },
  surface: {
    flex: 1,
    borderRadius: CARD_RADIUS,
    backgroundColor: ColorsHelper.get('color_dialog_background_light'),
    ...ElevationStyles.get(LayoutMetrics.CARD_ELEVATION),
  },
  touch: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: Spacing.sm, borderRadius: CARD_RADIUS },
  circle: { padding: Spacing.sm, borderRadius: 24, backgroundColor: ColorsHelper.get('color_accent_soft') },
}));
