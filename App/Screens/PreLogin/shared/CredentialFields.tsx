import { type ReactNode, useRef, useState } from 'react';
import { View } from 'react-native';

import { TextInput, type TextInputHandle } from 'App/Components/Inputs/TextInput';
import { t } from 'App/I18n/i18n';

interface CredentialFieldsProps {
  username: string;
  password: string;
  onUsernameChange: (text: string) => void;
  onPasswordChange: (text: string) => void;
  usernameError?: string | undefined;
  passwordError?: string | undefined;
  testIDs: { username: string; password: string };
  disabled: boolean;
  onSubmit: (() => void) | undefined;
  /** Stands close below the password. */
  children?: ReactNode;
}

export const CredentialFields = ({ testIDs, disabled, onSubmit, children, ...props }: CredentialFieldsProps) => {
  const passwordField = useRef<TextInputHandle>(null);
  const [isPasswordShown, setIsPasswordShown] = useState(false);
  return (
    <>
      <TextInput
        label={t('standard.Username')}
        testID={testIDs.username}
        text={props.username}
        onChangeText={props.onUsernameChange}
        error={props.usernameError}
        autoCapitalize="none"
        autoComplete="username"
        returnKeyType="next"
        onSubmitEditing={() => passwordField.current?.focus()}
        disabled={disabled}
      />
      <View>
        <TextInput
          ref={passwordField}
          label={t('standard._PASSWORD')}
          testID={testIDs.password}
          text={props.password}
          onChangeText={props.onPasswordChange}
          error={props.passwordError}
          autoCapitalize="none"
          autoComplete="current-password"
          secureTextEntry={!isPasswordShown}
          returnKeyType="done"
          onSubmitEditing={onSubmit}
          icon={isPasswordShown ? 'eye-off' : 'eye'}
          iconAction={() => setIsPasswordShown((isShown) => !isShown)}
          disabled={disabled}
        />
        {children}
      </View>
    </>
  );
};
