import { Component, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from 'App/Components/Button';
import { TypographyText } from 'App/Components/TypographyText';
import { t } from 'App/I18n/i18n';
import { CrashReports } from 'App/Platform/CrashReports';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { LayoutMetrics, Spacing } from 'App/Theme/Metrics';
import { WidgetFrame } from 'App/Widgets/WidgetFrame';

/** A widget that breaks costs its own place, not the page. */
export class WidgetBoundary extends Component<PropsWithChildren<{ title: string | undefined }>, { isBroken: boolean }> {
  override state = { isBroken: false };

  static getDerivedStateFromError() {
    return { isBroken: true };
  }

  override componentDidCatch(error: unknown) {
    CrashReports.recordError(error);
  }

  private readonly tryAgain = () => this.setState({ isBroken: false });

  override render() {
    if (!this.state.isBroken) return this.props.children;
    return (
      <WidgetFrame title={this.props.title}>
        <View role="alert" style={styles.notice}>
          <TypographyText style={[styles.text, { color: ColorsHelper.get('color_typography_secondary') }]}>
            {t('mobile.OPS_ERROR_OCCURED_PLEASE_TRY_AGAIN')}
          </TypographyText>
          <Button.Text label={t('standard.Try again')} onPress={this.tryAgain} />
        </View>
      </WidgetFrame>
    );
  }
}

const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: Spacing.xs, paddingHorizontal: LayoutMetrics.MARGIN_HORIZONTAL, paddingVertical: Spacing.lg },
  text: { textAlign: 'center', maxWidth: 480 },
});
