import { StyleSheet, TextInput, type TextInputProps } from 'react-native';

import { useHiddenCaret } from 'App/Components/Inputs/useHiddenCaret';
import { FIELD_START } from 'App/Components/Text/textSides';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Typographies } from 'App/Theme/Typographies';

/** A field without frame or label that takes the focus as it appears. */
export const BareTextInput = ({ style, ...props }: Omit<TextInputProps, 'onFocus'>) => {
  const caret = useHiddenCaret();
  return (
    <TextInput
      {...props}
      {...caret}
      autoFocus
      disableFullscreenUI
      placeholderTextColor={ColorsHelper.get('color_typography_secondary')}
      selectionColor={ColorsHelper.get('color_accent_primary')}
      style={[Typographies.body, styles.input, { color: ColorsHelper.get('color_typography_primary') }, style]}
    />
  );
};

const styles = StyleSheet.create({
  input: { flex: 1, minWidth: 0, textAlign: FIELD_START, outlineStyle: 'solid', outlineWidth: 0 },
});
