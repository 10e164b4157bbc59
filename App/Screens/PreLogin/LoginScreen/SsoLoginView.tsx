import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { BlankSlate } from 'App/Components/Feedback/BlankSlate';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import type { SsoProviderSettings } from 'App/Mappers/Bootstrap/records';
import { Spacing } from 'App/Theme/Metrics';
import { removeUrlScheme } from 'App/Utils/Urls/UrlHelpers';

import type { LoginViewModel } from './LoginViewModel';
import { SsoProviderButton } from './SsoProviderButton';

interface SsoLoginViewProps {
  model: LoginViewModel;
  provider: SsoProviderSettings;
  logo: ReactNode;
  isDisabled: boolean;
}

/** The only way into an edition whose platform signs its learners in through one provider. */
export const SsoLoginView = ({ model, provider, logo, isDisabled }: SsoLoginViewProps) => {
  const title = t('mobile.Log in with Single Sign On');
  const text = t(
    'mobile.Tap on the button to log into your platform {platformdomain} with the Single Sign On provider configured by your Administrator',
    { platformdomain: removeUrlScheme(model.domain ?? '') },
  );
  return (
    <View style={styles.body}>
      {logo ? (
        <View style={styles.texts}>
          {logo}
          <TypographyText typography="title_03" role="heading" aria-level={1} style={styles.title}>
            {title}
          </TypographyText>
          <TypographyText style={styles.text}>{text}</TypographyText>
        </View>
      ) : (
        <BlankSlate type="svg" svg="Password" size="large" title={title} subtitle={text} />
      )}
      <SsoProviderButton model={model} provider={provider} isDisabled={isDisabled} isProminent />
    </View>
  );
};

const styles = StyleSheet.create({
  body: { flexGrow: 1, justifyContent: 'center', gap: Spacing.lg },
  texts: { alignItems: 'center', gap: Spacing.xs },
  title: { marginTop: Spacing.lg, textAlign: 'center' },
  text: { textAlign: 'center' },
});
