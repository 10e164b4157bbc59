import { StyleSheet } from 'react-native';

import { ElevationStyles } from 'App/Components/ElevationStyles';
import { FontIcon } from 'App/Components/FontIcon';
import { RippleTouchable } from 'App/Components/RippleTouchable';
import { TypographyText } from 'App/Components/TypographyText';
import type { SsoProviderSettings } from 'App/Mappers/BootstrapMappers';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Radius, Spacing } from 'App/Theme/Metrics';
import { SSO_PROVIDER_AUTH_0, SSO_PROVIDER_GOOGLE_APPS, SSO_PROVIDER_GOOGLE_SSO } from 'App/Utils/AppConstants';

import type { LoginViewModel } from './LoginViewModel';

const isGoogle = (id: string) => id === SSO_PROVIDER_GOOGLE_APPS || id === SSO_PROVIDER_GOOGLE_SSO;

interface SsoProviderButtonProps {
  model: LoginViewModel;
  provider: SsoProviderSettings;
  isDisabled: boolean;
}

/** A provider in its own colour. */
export const SsoProviderButton = ({ model, provider: { id, title, color }, isDisabled }: SsoProviderButtonProps) => {
  const ground = color || ColorsHelper.get('color_button_background_primary');
  const ink = ColorsHelper.readableOn(ground);
  const press = () => {
    if (isGoogle(id)) model.onGoogleLoginPress();
    else if (id === SSO_PROVIDER_AUTH_0) model.onAuth0LoginPress();
    else model.onSAMLLoginPress(id);
  };
  return (
    <RippleTouchable
      accessibilityLabel={`login-sso-${id}`}
      spokenLabel={title}
      disabled={isDisabled}
      onPress={press}
      theme="light"
      style={[styles.button, ElevationStyles.get(1), { backgroundColor: ground }, isDisabled && styles.disabled]}
    >
      <FontIcon name={isGoogle(id) ? 'google' : 'lock'} size={20} color={ink} />
      <TypographyText typography="title_05" numberOfLines={2} style={[styles.title, { color: ink }]}>
        {title}
      </TypographyText>
    </RippleTouchable>
  );
};

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.xs,
    minHeight: 48,
    paddingHorizontal: Spacing.md,
    paddingVertical: Spacing.xs,
    borderRadius: Radius.radius_default,
  },
  title: { flexShrink: 1, textAlign: 'center' },
  disabled: { opacity: 0.5 },
});
