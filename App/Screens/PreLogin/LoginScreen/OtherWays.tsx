import { StyleSheet, View } from 'react-native';

import { Button } from 'App/Components/Buttons/Button';
import { t } from 'App/I18n/i18n';
import { Spacing } from 'App/Theme/Metrics';

import { LineWithLabel } from './LineWithLabel';
import type { LoginViewModel } from './LoginViewModel';

export const ExternalLoginSection = ({ model, isDisabled }: { model: LoginViewModel; isDisabled: boolean }) => (
  <View style={styles.external}>
    {model.signInFormEnabled && <LineWithLabel label={t('app5813.or')} />}
    <Button.Raised
      fullWidth
      textStyle="uppercase"
      label={t('mobile.Go to login page')}
      disabled={isDisabled}
      loading={model.loadingByLoginType === 'ExternalLogin'}
      onPress={model.onExternalLoginPress}
    />
  </View>
);

export const RegistrationSection = ({ model }: { model: LoginViewModel }) => (
  <View style={styles.registration}>
    <LineWithLabel label={t('app5813.or')} />
    <Button.Text
      fullWidth
      textStyle="uppercase"
      label={t('standard._REGISTER')}
      testID="login-button-register"
      disabled={model.isLoading}
      onPress={model.onRegisterPress}
    />
  </View>
);

const styles = StyleSheet.create({
  external: { gap: Spacing.md },
  registration: { gap: Spacing.xs },
});
