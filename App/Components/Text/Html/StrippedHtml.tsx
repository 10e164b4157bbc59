import { StyleSheet, View } from 'react-native';

import { t } from 'App/I18n/i18n';
import { Spacing } from 'App/Theme/Metrics';
import type { TypographyName } from 'App/Theme/Typographies';
import { toPlainText } from 'App/Utils/Basics/Html/toPlainText';

import { TypographyText } from '../TypographyText';

export interface StrippedHtmlProps {
  html: string;
  typography?: TypographyName;
  color?: string;
}

/** The words of a text that can't be drawn as it was written. */
export const StrippedHtml = ({ html, typography, color }: StrippedHtmlProps) => (
  <View style={styles.texts}>
    <TypographyText typography={typography} style={color ? { color } : undefined}>
      {toPlainText(html)}
    </TypographyText>
    <TypographyText typography="subtitle" color="error">
      {t(
        'mobile.The HTML tags which are not supported have been removed from the text, to make it compatible with the mobile app, Please contact your Administrator for more information',
      )}
    </TypographyText>
  </View>
);

const styles = StyleSheet.create({ texts: { gap: Spacing.xs } });
