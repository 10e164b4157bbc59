import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from 'App/Components/Button';
import { Checkbox } from 'App/Components/Checkbox';
import { TextInput, type TextInputHandle } from 'App/Components/TextInput';
import { TypographyText } from 'App/Components/TypographyText';
import { t } from 'App/I18n/i18n';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Spacing } from 'App/Theme/Metrics';

import type { LoginViewModel } from './LoginViewModel';

const getBiometricButtonLabel = (biometry: string | undefined) => {
  if (biometry === 'Touch ID') return t('mobile.Sign in with Touch ID');
  return biometry === 'Face ID' ? t('mobile.Sign in with Face ID') : t('mobile.Sign in with biometric credentials');
};

/** Without this tick nobody signs in to the edition for mainland China. */
export const TermsPolicyCheck = ({ model }: { model: LoginViewModel }) => {
  const link = { color: ColorsHelper.get('color_typography_accent') };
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
        <TypographyText style={link} onPress={model.onChineseTermsPress}>
          {t('mobile.User Agreements')}
        </TypographyText>
        {` ${t('app5813.and')} `}
        <TypographyText style={link} onPress={model.onChinesePolicyPress}>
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
  const passwordField = useRef<TextInputHandle>(null);
  const [isPasswordShown, setIsPasswordShown] = useState(false);

  return (
    <View style={styles.form}>
      <TextInput
        label={t('standard.Username')}
        accessibilityLabel="login-username"
        text={model.username}
        onChangeText={model.onUsernameChange}
        error={error?.usernameInputErrorMessage}
        autoCapitalize="none"
        autoComplete="username"
        returnKeyType="next"
        onSubmitEditing={() => passwordField.current?.focus()}
        disabled={isLoading}
      />
      <View>
        <TextInput
          ref={passwordField}
          label={t('standard._PASSWORD')}
          accessibilityLabel="login-password"
          text={model.password}
          onChangeText={model.onPasswordChange}
          error={error?.passwordInputErrorMessage}
          autoCapitalize="none"
          autoComplete="current-password"
          secureTextEntry={!isPasswordShown}
          returnKeyType="done"
          onSubmitEditing={isDisabled ? undefined : model.onLoginPress}
          icon={isPasswordShown ? 'eye-off' : 'eye'}
          iconAction={() => setIsPasswordShown((isShown) => !isShown)}
          disabled={isLoading}
        />
        {!offlineMode && (
          <View style={styles.forgotten}>
            <Button.Text
              theme="secondary"
              label={t('webapp.Forgot your password?')}
              accessibilityLabel="login-lost_password"
              disabled={isLoading}
              onPress={model.onForgotPasswordPress}
            />
          </View>
        )}
      </View>
      {model.appInChinaEnabled && <TermsPolicyCheck model={model} />}
      <Button.Raised
        fullWidth
        textStyle="uppercase"
        label={offlineMode ? t('mobile.Sign in offline') : t('standard.Sign in')}
        accessibilityLabel="login-button-sign_in"
        disabled={isDisabled}
        loading={loadingByLoginType === 'Credentials'}
        onPress={model.onLoginPress}
      />
      {!offlineMode && model.biometricLoginEnabled && (
        <Button.Outlined
          fullWidth
          textStyle="uppercase"
          label={getBiometricButtonLabel(model.biometry)}
          accessibilityLabel="login-button-biometric_sign_in"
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
  forgotten: { alignItems: 'flex-end', marginTop: Spacing.xxs, marginRight: -Spacing.sm, marginBottom: -Spacing.xs },
  consent: { flexDirection: 'row', alignItems: 'center' },
  consentBox: { width: 36 },
  consentText: { flex: 1 },
});
