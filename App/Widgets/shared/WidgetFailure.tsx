import { StyleSheet, View } from 'react-native';

import { Button } from 'App/Components/Buttons/Button';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { LayoutMetrics, Spacing } from 'App/Theme/Metrics';

/** In the place of what a widget could not show or load. */
export const WidgetFailure = ({ onTryAgain }: { onTryAgain: () => void }) => (
  <View role="alert" style={styles.notice}>
    <TypographyText style={[styles.text, { color: ColorsHelper.get('color_typography_secondary') }]}>
      {t('mobile.OPS_ERROR_OCCURED_PLEASE_TRY_AGAIN')}
    </TypographyText>
    <Button.Text label={t('standard.Try again')} onPress={onTryAgain} />
  </View>
);

const styles = StyleSheet.create({
  notice: {
    alignItems: 'center',
    gap: Spacing.xs,
    paddingHorizontal: LayoutMetrics.MARGIN_HORIZONTAL,
    paddingVertical: Spacing.lg,
  },
  text: { textAlign: 'center', maxWidth: 480 },
});
