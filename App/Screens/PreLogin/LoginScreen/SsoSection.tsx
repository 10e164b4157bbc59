import { StyleSheet, View } from 'react-native';

import { t } from 'App/I18n/i18n';
import { Spacing } from 'App/Theme/Metrics';

import { LineWithLabel } from './LineWithLabel';
import type { LoginViewModel } from './LoginViewModel';
import { SsoProviderButton } from './SsoProviderButton';

/** Below this width two providers don't fit side by side. */
const MIN_BUTTON_WIDTH = 210;

export const SsoSection = ({ model, isDisabled }: { model: LoginViewModel; isDisabled: boolean }) => {
  const isOnlyWay = !model.signInFormEnabled && model.ssoProviders.length === 1;
  return (
    <View style={styles.section}>
      <LineWithLabel label={model.signInFormEnabled ? t('login.or sign in with:') : t('login._LOGIN_WITH')} />
      <View style={styles.providers}>
        {model.ssoProviders.map((provider) => (
          <View key={`${provider.id}_${provider.title}`} style={styles.provider}>
            <SsoProviderButton model={model} provider={provider} isDisabled={isDisabled} isProminent={isOnlyWay} />
          </View>
        ))}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  section: { gap: Spacing.md },
  providers: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacing.sm },
  provider: { flexGrow: 1, flexBasis: MIN_BUTTON_WIDTH },
});
