import { StyleSheet, View } from 'react-native';

import { Button } from 'App/Components/Buttons/Button';
import { Checkbox } from 'App/Components/Inputs/Checkbox';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import { Spacing } from 'App/Theme/Metrics';

import { CredentialFields } from '../shared/CredentialFields';
import type { LoginViewModel } from './LoginViewModel';

const getBiometricButtonLabel = (biometry: string | undefined) => {
  if (biometry === 'Touch ID') return t('mobile.Sign in with Touch ID');
  return biometry === 'Face ID' ? t('mobile.Sign in with Face ID') : t('mobile.Sign in with biometric credentials');
};

/** Without this tick nobody signs in to the edition for mainland China. */
export const TermsPolicyCheck = ({ model }: { model: LoginViewModel }) => {
  return (
    <View style={styles.consent}>
      <View style={styles.consentBox}>
        <Checkbox
          checked={model.isChineseTermsPolicyChecked}
          onPress={model.onChineseTermsPolicyCheck}
          accessibilityLabel={t('admin_directory._ACCEPT')}
        />
      </View>
      <TypographyText style={styles.consentText}>
        {`${t('admin_directory._ACCEPT')} `}
        <TypographyText color="accent" onPress={model.onChineseTermsPress}>
          {t('mobile.User Agreements')}
        </TypographyText>
        {` ${t('app5813.and')} `}
        <TypographyText color="accent" onPress={model.onChinesePolicyPress}>
          {t('standard.Privacy Policy')}
        </TypographyText>
      </TypographyText>
    </View>
  );
};

interface SignInFormProps {
  model: LoginViewModel;
  isDisabled: boolean;
}

export const SignInForm = ({ model, isDisabled }: SignInFormProps) => {
  const { error, offlineMode, isLoading, loadingByLoginType } = model;
  return (
    <View style={styles.form}>
      <CredentialFields
        username={model.username}
        password={model.password}
        onUsernameChange={model.onUsernameChange}
        onPasswordChange={model.onPasswordChange}
        usernameError={error?.usernameInputErrorMessage}
        passwordError={error?.passwordInputErrorMessage}
        testIDs={{ username: 'login-username', password: 'login-password' }}
        disabled={isLoading}
        onSubmit={isDisabled ? undefined : model.onLoginPress}
      >
        {!offlineMode && (
          <View style={styles.forgotten}>
            <Button.Text
              theme="secondary"
              label={t('webapp.Forgot your password?')}
              testID="login-lost_password"
              disabled={isLoading}
              onPress={model.onForgotPasswordPress}
            />
          </View>
        )}
      </CredentialFields>
      {model.appInChinaEnabled && <TermsPolicyCheck model={model} />}
      <Button.Raised
        fullWidth
        textStyle="uppercase"
        label={offlineMode ? t('mobile.Sign in offline') : t('standard.Sign in')}
        testID="login-button-sign_in"
        disabled={isDisabled}
        loading={loadingByLoginType === 'Credentials'}
        onPress={model.onLoginPress}
      />
      {!offlineMode && model.biometricLoginEnabled && (
        <Button.Outlined
          fullWidth
          textStyle="uppercase"
          label={getBiometricButtonLabel(model.biometry)}
          testID="login-button-biometric_sign_in"
          disabled={isDisabled}
          loading={loadingByLoginType === 'Biometric'}
          onPress={model.onBiometricLoginPress}
        />
      )}
      {!offlineMode && model.demoModeEnabled && (
        <Button.Text
          fullWidth
          textStyle="uppercase"
          label={t('mobile.Demo Sign In')}
          disabled={isDisabled}
          loading={loadingByLoginType === 'Demo'}
          onPress={model.onDemoSignInPress}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  form: { gap: Spacing.md },
  // The text ends where the field does.
  forgotten: { alignItems: 'flex-end', marginTop: Spacing.xxs, marginEnd: -Spacing.sm, marginBottom: -Spacing.xs },
  consent: { flexDirection: 'row', alignItems: 'center' },
  consentBox: { width: 36 },
  consentText: { flex: 1 },
});
