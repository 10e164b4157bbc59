import { useState } from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';

import { FIELD_START } from 'App/Components/Text/textSides';
import { DeviceInfo } from 'App/Platform/DeviceInfo';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Typographies } from 'App/Theme/Typographies';
import { BRANDS_NEEDING_WORKAROUND } from 'App/Utils/Constants/platform';

/** These makers' systems fail on a caret in a field that has not had the focus yet. */
const needsXiaomiWorkaround = () =>
  BRANDS_NEEDING_WORKAROUND.includes(DeviceInfo.brand?.toLowerCase() ?? '') && (DeviceInfo.apiLevel ?? 0) > 28;

/** A field without frame or label that takes the focus as it appears. */
export const BareTextInput = ({ style, ...props }: Omit<TextInputProps, 'onFocus'>) => {
  const [isCaretHidden, setIsCaretHidden] = useState(needsXiaomiWorkaround);
  return (
    <TextInput
      {...props}
      autoFocus
      disableFullscreenUI
      caretHidden={isCaretHidden}
      onFocus={() => setIsCaretHidden(false)}
      placeholderTextColor={ColorsHelper.get('color_typography_secondary')}
      selectionColor={ColorsHelper.get('color_accent_primary')}
      style={[Typographies.body, styles.input, { color: ColorsHelper.get('color_typography_primary') }, style]}
    />
  );
};

const styles = StyleSheet.create({
  input: { flex: 1, minWidth: 0, textAlign: FIELD_START, outlineStyle: 'solid', outlineWidth: 0 },
});
