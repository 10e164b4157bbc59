import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from 'App/Components/Buttons/Button';
import type { ButtonProps } from 'App/Components/Buttons/Button/BaseButton';
import { TextInput, type TextInputProps } from 'App/Components/Inputs/TextInput';
import { Toggle } from 'App/Components/Inputs/Toggle';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { AppLinks } from 'App/Platform/AppLinks';
import { BuildSettings } from 'App/Platform/BuildSettings';
import { Spacing } from 'App/Theme/Metrics';

import type { DevelopmentHost } from './useDevelopmentHost';
import type { ServiceResult } from './useServiceResult';

export const Section = ({ title, children }: PropsWithChildren<{ title: string }>) => (
  <View style={styles.section} role="group" aria-label={title}>
    <TypographyText typography="title_02" role="heading">
      {title}
    </TypographyText>
    {children}
  </View>
);

export const Input = (props: TextInputProps) => <TextInput mandatory autoCapitalize="none" {...props} />;

export const Action = (props: Pick<ButtonProps, 'label' | 'loading' | 'onPress'>) => (
  <Button.Raised fullWidth theme="primary" textStyle="uppercase" {...props} />
);

const HOST_SWITCH = 'Use Firebase Dev Project';

export const HostSwitch = ({ host }: { host: DevelopmentHost }) => (
  <View style={styles.switch}>
    <Toggle on={host.isOn} onPress={host.toggle} accessibilityLabel={HOST_SWITCH} />
    <TypographyText typography="title_05">{HOST_SWITCH}</TypographyText>
  </View>
);

const openDocumentation = async ({ isOn }: DevelopmentHost) => {
  const address = `${isOn ? BuildSettings.FIREBASE_HOST_NAME_DEV : BuildSettings.FIREBASE_HOST_NAME_PROD}/apidoc/`;
  if (await AppLinks.canOpen(address)) await AppLinks.open(address);
};

export const Result = ({ title, result, host }: { title: string; result: ServiceResult; host: DevelopmentHost }) => (
  <>
    <TypographyText typography="title_03" role="heading" aria-level={3}>
      {title}
    </TypographyText>
    <TypographyText typography="title_04" selectable aria-live="polite">
      {result.text}
    </TypographyText>
    {result.hasDocumentationLink && (
      <Button.Text
        fullWidth
        theme="primary"
        textStyle="uppercase"
        label="Open Api Documentation"
        onPress={() => void openDocumentation(host).catch(() => undefined)}
      />
    )}
  </>
);

const styles = StyleSheet.create({
  section: { gap: Spacing.md },
  switch: { flexDirection: 'row', alignItems: 'center', gap: Spacing.sm },
});
