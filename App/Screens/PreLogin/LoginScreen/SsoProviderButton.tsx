import { StyleSheet, View } from 'react-native';

import { RippleTouchable } from 'App/Components/Buttons/RippleTouchable';
import { FontIcon } from 'App/Components/Media/FontIcon';
import { TypographyText } from 'App/Components/Text/TypographyText';
import type { SsoProviderSettings } from 'App/Mappers/Bootstrap/records';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Radius, Spacing } from 'App/Theme/Metrics';
import { SSO_PROVIDER_AUTH_0, SSO_PROVIDER_GOOGLE_APPS, SSO_PROVIDER_GOOGLE_SSO } from 'App/Utils/Constants/accounts';

import type { LoginViewModel } from './LoginViewModel';

const isGoogle = (id: string) => id === SSO_PROVIDER_GOOGLE_APPS || id === SSO_PROVIDER_GOOGLE_SSO;

interface SsoProviderButtonProps {
  model: LoginViewModel;
  provider: SsoProviderSettings;
  isDisabled: boolean;
  /** The only way in: the whole button has the provider's colour, which among others marks no more than its icon. */
  isProminent?: boolean;
}

export const SsoProviderButton = ({
  model,
  provider: { id, title, color },
  isDisabled,
  isProminent = false,
}: SsoProviderButtonProps) => {
  const providerColor = color || ColorsHelper.get('color_button_background_primary');
  const ground = isProminent ? providerColor : ColorsHelper.get('color_dialog_background_light');
  const press = () => {
    if (isGoogle(id)) model.onGoogleLoginPress();
    else if (id === SSO_PROVIDER_AUTH_0) model.onAuth0LoginPress();
    else model.onSAMLLoginPress(id);
  };
  return (
    <RippleTouchable
      testID={`login-sso-${id}`}
      accessibilityLabel={title}
      disabled={isDisabled}
      onPress={press}
      theme={isProminent ? 'light' : 'dark'}
      style={[
        styles.button,
        { backgroundColor: ground, borderColor: ColorsHelper.get('color_border_neutral') },
        isDisabled && styles.disabled,
      ]}
    >
      <View style={[styles.mark, { backgroundColor: providerColor }]}>
        <FontIcon
          name={isGoogle(id) ? 'google' : 'lock'}
          size={isProminent ? 20 : 16}
          color={ColorsHelper.iconOn(providerColor)}
        />
      </View>
      <TypographyText
        typography="title_05"
        numberOfLines={2}
        style={[styles.title, isProminent && { color: ColorsHelper.readableOn(providerColor) }]}
      >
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
    borderWidth: 1,
    borderRadius: Radius.radius_default,
  },
  mark: { width: 28, height: 28, borderRadius: 6, alignItems: 'center', justifyContent: 'center' },
  title: { flexShrink: 1, textAlign: 'center' },
  disabled: { opacity: 0.5 },
});
