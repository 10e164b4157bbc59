import { type PropsWithChildren, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from 'App/Components/Buttons/Button';
import { InlineNotification } from 'App/Components/Feedback/InlineNotification';
import { AboveKeyboard, formColumns, FormScroll } from 'App/Components/Frames/FormScroll';
import { TextInput, type TextInputHandle, type TextInputProps } from 'App/Components/Inputs/TextInput';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import { Spacing } from 'App/Theme/Metrics';

import { PasswordInputValidator } from './PasswordInputValidator';
import type { ChangePasswordModel, PasswordKey } from './useChangePassword';

/** Its children show while the learner types in it. */
const PasswordField = ({ id, children, ...input }: PropsWithChildren<TextInputProps & { id: PasswordKey }>) => {
  const [isHidden, setIsHidden] = useState(true);
  const [isFocused, setIsFocused] = useState(false);
  return (
    <AboveKeyboard isActive={isFocused}>
      <TextInput
        mandatory
        autoCapitalize="none"
        autoComplete="new-password"
        returnKeyType="next"
        {...input}
        secureTextEntry={isHidden}
        icon={isHidden ? 'eye' : 'eye-off'}
        iconAction={() => setIsHidden(!isHidden)}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        testID={`text_field-${id}`}
        errorTestID={`text_field-${id}_password-error_message`}
        iconTestID={`text_field-${id}-icon_button_eye-${isHidden ? 'hidden' : 'visible'}`}
      />
      {isFocused && children}
    </AboveKeyboard>
  );
};

interface ChangePasswordFormProps {
  model: ChangePasswordModel;
  button: { label: string; testID: string };
}

/** Its children stand above everything else. */
export const ChangePasswordForm = ({
  model: { texts, errors, banner, constraints, isLoading, scroll, onChangeText, onChangePassword },
  button,
  children,
}: PropsWithChildren<ChangePasswordFormProps>) => {
  const newField = useRef<TextInputHandle>(null);
  const confirmField = useRef<TextInputHandle>(null);
  const toField = (id: PasswordKey) => ({
    id,
    text: texts[id],
    error: errors[id],
    disabled: isLoading,
    onChangeText: (text: string) => onChangeText(id, text),
  });
  return (
    <FormScroll ref={scroll} contentStyle={[formColumns.narrow, styles.column]}>
      {children}
      {banner ? (
        <InlineNotification
          type="error"
          isInset
          title={t('standard.{count_error} Error - Saving changes not possible', { count_error: 1 })}
          subtitle={banner}
        />
      ) : null}
      <TypographyText>{t('mobile.Choose a strong password and do not reuse it for other accounts')}</TypographyText>
      <PasswordField
        {...toField('CurrentPassword')}
        label={t('standard.Your current password')}
        autoComplete="current-password"
        onSubmitEditing={() => newField.current?.focus()}
      />
      <PasswordField
        {...toField('NewPassword')}
        ref={newField}
        label={t('webapp.New password')}
        onSubmitEditing={() => confirmField.current?.focus()}
      >
        <PasswordInputValidator constraints={constraints} />
      </PasswordField>
      <PasswordField
        {...toField('ConfirmPassword')}
        ref={confirmField}
        label={t('standard.Confirm New Password')}
        returnKeyType="done"
        onSubmitEditing={onChangePassword}
      />
      <View style={styles.end}>
        <Button.Raised fullWidth textStyle="uppercase" loading={isLoading} onPress={onChangePassword} {...button} />
      </View>
    </FormScroll>
  );
};

const styles = StyleSheet.create({
  column: { flexGrow: 1, paddingBottom: Spacing.xl },
  // At the foot of the screen the button stays where it is when the checklist comes and goes.
  end: { flexGrow: 1, justifyContent: 'flex-end', paddingTop: Spacing.xs },
});
