import { useState } from 'react';

import { AboveKeyboard } from '../Frames/FormScroll';
import { TextInput, type TextInputProps } from './TextInput';

/** A `TextInput` for a `FormScroll`: while it has the focus, all of it stays above the keyboard. */
export const FormTextInput = ({ onFocus, onBlur, ...input }: TextInputProps) => {
  const [isFocused, setIsFocused] = useState(false);
  return (
    <AboveKeyboard isActive={isFocused}>
      <TextInput
        {...input}
        onFocus={(event) => {
          setIsFocused(true);
          onFocus?.(event);
        }}
        onBlur={(event) => {
          setIsFocused(false);
          onBlur?.(event);
        }}
      />
    </AboveKeyboard>
  );
};
