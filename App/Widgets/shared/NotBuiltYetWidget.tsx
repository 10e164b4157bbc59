import { StyleSheet, View } from 'react-native';

import { BlankSlate } from 'App/Components/Feedback/BlankSlate';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import { LayoutMetrics, Spacing } from 'App/Theme/Metrics';

import type { WidgetPlace } from './Widget.types';
import { WidgetFrame } from './WidgetFrame';

/** Holds the place of a widget that is still to come, and says so. */
export const NotBuiltYetWidget = ({
  widgetTitle,
  canShowLoadMore,
}: WidgetPlace & { widgetTitle?: string | undefined }) => (
  <WidgetFrame title={widgetTitle}>
    <View style={styles.message}>
      {canShowLoadMore ? (
        <TypographyText color="secondary">{t('mobile.Coming soon')}</TypographyText>
      ) : (
        <BlankSlate type="svg" svg="Building" title={t('mobile.Coming soon')} />
      )}
    </View>
  </WidgetFrame>
);

const styles = StyleSheet.create({
  message: { alignItems: 'center', paddingHorizontal: LayoutMetrics.MARGIN_HORIZONTAL, paddingVertical: Spacing.lg },
});
