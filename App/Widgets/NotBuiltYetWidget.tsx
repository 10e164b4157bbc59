import { StyleSheet } from 'react-native';

import { TypographyText } from 'App/Components/TypographyText';
import { t } from 'App/I18n/i18n';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { LayoutMetrics, Spacing } from 'App/Theme/Metrics';

import type { WidgetPlace } from './Widget.types';
import { WidgetFrame } from './WidgetFrame';

/** Holds the place of a widget that is still to come, and says so. */
export const NotBuiltYetWidget = ({ widgetTitle }: WidgetPlace & { widgetTitle?: string | undefined }) => (
  <WidgetFrame title={widgetTitle}>
    <TypographyText style={[styles.text, { color: ColorsHelper.get('color_typography_secondary') }]}>{t('mobile.Coming soon')}</TypographyText>
  </WidgetFrame>
);

const styles = StyleSheet.create({
  text: { paddingHorizontal: LayoutMetrics.MARGIN_HORIZONTAL, paddingVertical: Spacing.lg, textAlign: 'center' },
});
