import { Image, StyleSheet, View } from 'react-native';

import halvornLogo from 'App/Assets/Halvorn.png';
import { Button } from 'App/Components/Buttons/Button';
import { FormScroll } from 'App/Components/Frames/FormScroll';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import { Skeleton } from 'App/Skeleton/Skeleton';
import type { OemEnvironment } from 'App/Store/AppConfig/actions';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { ScreenMetrics, Spacing } from 'App/Theme/Metrics';

import { CredentialFields } from '../shared/CredentialFields';

interface LoginOemViewModel {
  environment: OemEnvironment;
  hasSignInForm: boolean;
  hasSso: boolean;
  username: string;
  password: string;
  isLoading: boolean;
  onUsernameChange: (text: string) => void;
  onPasswordChange: (text: string) => void;
  onLoginPress: () => void;
  onSsoPress: () => void;
  onBackPress: () => void;
}

const EnvironmentName = ({ environment }: Pick<LoginOemViewModel, 'environment'>) => {
  if (environment === 'release') return null;
  return (
    <TypographyText color="secondary" style={styles.centred}>
      {`${t('mobile.You are logging into')} `}
      <TypographyText typography="body_semibold">
        {environment === 'test' ? t('tarnwick.Test') : t('tarnwick.Custom')}
      </TypographyText>
    </TypographyText>
  );
};

const SignInForm = ({ model }: { model: LoginOemViewModel }) => (
  <View style={styles.form}>
    <CredentialFields
      username={model.username}
      password={model.password}
      onUsernameChange={model.onUsernameChange}
      onPasswordChange={model.onPasswordChange}
      testIDs={{ username: 'standard.Username', password: 'standard._PASSWORD' }}
      disabled={model.isLoading}
      onSubmit={model.onLoginPress}
    />
    <Button.Raised
      fullWidth
      theme="oemLogin"
      textStyle="uppercase"
      label={t('login.Log in')}
      testID="oem-login"
      loading={model.isLoading}
      onPress={model.onLoginPress}
    />
  </View>
);

const SingleSignOn = ({ model }: { model: LoginOemViewModel }) => (
  <View style={styles.form}>
    <View style={styles.texts}>
      <TypographyText typography="title_04" role="heading" style={styles.centred}>
        {t('tarnwick.Single Sign-On')}
      </TypographyText>
      <TypographyText color="secondary" style={styles.centred}>
        {t(
          'tarnwick.When you tap on the Login button below, your organization login page will open, Then, you will be redirected to this page to continue with the login process',
        )}
      </TypographyText>
    </View>
    <Button.Raised
      fullWidth
      theme="oemLogin"
      textStyle="uppercase"
      label={model.hasSignInForm ? t('tarnwick.Login with SSO') : t('login.Log in')}
      testID="oem-login-sso"
      loading={model.isLoading}
      onPress={model.onSsoPress}
    />
  </View>
);

export const LoginOemView = ({ model }: { model: LoginOemViewModel }) => (
  <Skeleton
    type="Navigation"
    isTransparent
    offlineBannerType="BottomBanner"
    backgroundColor={ColorsHelper.get('color_layout_surface')}
    homeIcon="arrow-left"
    onHomePress={model.onBackPress}
  >
    <FormScroll contentStyle={styles.content}>
      <View style={styles.column}>
        <Image source={halvornLogo} resizeMode="contain" style={styles.logo} testID="image_logo" aria-hidden />
        <EnvironmentName environment={model.environment} />
        {model.hasSignInForm && <SignInForm model={model} />}
        {model.hasSso && <SingleSignOn model={model} />}
      </View>
    </FormScroll>
  </Skeleton>
);

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: Spacing.lg },
  column: { width: '100%', maxWidth: ScreenMetrics.FORM_WIDTH, gap: Spacing.lg },
  logo: { alignSelf: 'center', width: 138, height: 138 },
  form: { gap: Spacing.md },
  texts: { gap: Spacing.xs },
  centred: { textAlign: 'center' },
});
