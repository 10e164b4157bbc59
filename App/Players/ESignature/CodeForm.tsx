import { type PropsWithChildren, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { type ButtonProps, RaisedButton, TextButton } from 'App/Components/Buttons/Button';
import { FormScroll } from 'App/Components/Frames/FormScroll';
import { TextInput } from 'App/Components/Inputs/TextInput';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import { LayoutMetrics, Spacing } from 'App/Theme/Metrics';

import { checkLength, OTP_LENGTH, RECOVERY_KEY_LENGTH } from './rules';

const kinds = {
  otp: {
    length: OTP_LENGTH,
    label: 'two_factor_auth.One Time Password',
    button: 'esignature.Complete the course',
    field: { testID: 'one time password', keyboardType: 'number-pad', autoComplete: 'one-time-code' },
  },
  recovery: {
    length: RECOVERY_KEY_LENGTH,
    label: 'esignature.Recovery Key',
    button: 'esignature.Validate recovery key',
    field: { testID: 'recovery key', autoCapitalize: 'characters', autoComplete: 'off' },
  },
} as const;

interface CodeFormProps {
  kind: keyof typeof kinds;
  title: string;
  text: string;
  isBusy: boolean;
  /** Gets a code of the right length, and the function that puts a refusal under the field. */
  onSubmit: (code: string, showError: (error: string) => void) => void;
}

/** Asks for one code; its children are the links to the other ways. */
export const CodeForm = ({ kind, title, text, isBusy, onSubmit, children }: PropsWithChildren<CodeFormProps>) => {
  const { length, label, button, field } = kinds[kind];
  const [code, setCode] = useState('');
  const [error, setError] = useState('');
  const type = (typed: string) => {
    setCode(typed.toUpperCase());
    setError('');
  };
  const submit = () => {
    Keyboard.dismiss();
    if (isBusy) return;
    const fault = checkLength(code, length);
    setError(fault);
    if (!fault) onSubmit(code, setError);
  };

  return (
    <FormScroll contentStyle={styles.column}>
      <View style={styles.texts}>
        <TypographyText typography="title_03" role="heading">
          {title}
        </TypographyText>
        <TypographyText color="secondary">{text}</TypographyText>
      </View>
      <TextInput
        {...field}
        label={t(label)}
        mandatory
        maxLength={length}
        stopAtMax
        text={code}
        error={error}
        onChangeText={type}
        onSubmitEditing={submit}
      />
      <RaisedButton
        label={t(button)}
        textStyle="uppercase"
        fullWidth
        loading={isBusy}
        testID="validate_code_button"
        onPress={submit}
      />
      <View>{children}</View>
    </FormScroll>
  );
};

export const FormLink = (props: Pick<ButtonProps, 'label' | 'testID' | 'disabled' | 'onPress'>) => (
  <TextButton {...props} textStyle="uppercase" fullWidth />
);

const styles = StyleSheet.create({
  column: {
    width: '100%',
    maxWidth: LayoutMetrics.BOX_LAYOUT_WIDTH,
    alignSelf: 'center',
    gap: Spacing.md,
    paddingHorizontal: Spacing.md,
    paddingVertical: Spacing.lg,
  },
  texts: { gap: Spacing.xs, marginBottom: Spacing.xs },
});
