import { StyleSheet, View } from 'react-native';

import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import { removeUrlScheme } from 'App/Utils/Urls/UrlHelpers';

export const DomainLine = ({ domain }: { domain: string }) => (
  <View role="heading" aria-level={1}>
    <TypographyText typography="subtitle" color="secondary" style={styles.text}>
      {t('mobile.You are logging into')}
    </TypographyText>
    <TypographyText typography="title_05" testID="login-platform_url" style={styles.text}>
      {removeUrlScheme(domain)}
    </TypographyText>
  </View>
);

const styles = StyleSheet.create({ text: { textAlign: 'center' } });
