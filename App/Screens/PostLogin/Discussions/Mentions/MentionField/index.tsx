import { useEffect, useRef, useState } from 'react';
import { Platform, StyleSheet, Text, TextInput } from 'react-native';

import { toTextRuns } from 'App/Mappers/Comments/mentions';
import { DeviceInfo } from 'App/Platform/DeviceInfo';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { BRANDS_NEEDING_WORKAROUND } from 'App/Utils/Constants/platform';

import { fieldStyles } from './styles';
import type { MentionFieldProps } from './types';

/** Some phones fail when they draw the caret of a field that has never had the focus. */
const needsHiddenCaret = () =>
  BRANDS_NEEDING_WORKAROUND.includes(DeviceInfo.brand?.toLowerCase() ?? '') && Number(Platform.Version) > 28;

/** A text control in which mentions stand out. */
export const MentionField = ({
  editor,
  onChangeText,
  onSelect,
  label,
  placeholder,
  fills,
  testID,
}: MentionFieldProps) => {
  const input = useRef<TextInput>(null);
  const [isCaretHidden, setIsCaretHidden] = useState(needsHiddenCaret);

  // The selection is set once and never held: keyboards that compose words lose their place otherwise.
  const { caret } = editor;
  useEffect(() => {
    if (!caret) return input.current?.blur();
    const timer = setTimeout(() => {
      input.current?.focus();
      input.current?.setSelection(caret.position, caret.position);
    });
    return () => clearTimeout(timer);
  }, [caret]);

  return (
    <TextInput
      ref={input}
      testID={testID}
      aria-label={label}
      multiline
      autoCorrect
      enablesReturnKeyAutomatically
      disableFullscreenUI
      textAlignVertical="top"
      caretHidden={isCaretHidden}
      onFocus={() => setIsCaretHidden(false)}
      onChangeText={onChangeText}
      onSelectionChange={({ nativeEvent }) => onSelect(nativeEvent.selection)}
      placeholder={placeholder}
      placeholderTextColor={ColorsHelper.get('color_typography_secondary')}
      selectionColor={ColorsHelper.get('color_border_accent_secondary')}
      style={[
        fieldStyles.text,
        fills ? fieldStyles.filling : fieldStyles.growing,
        { color: ColorsHelper.get('color_typography_primary') },
      ]}
    >
      {toTextRuns(editor).map(({ text, start, isMention }) => (
        <Text key={`${start} ${isMention}`} style={isMention && styles.mention}>
          {text}
        </Text>
      ))}
    </TextInput>
  );
};

const styles = StyleSheet.create({ mention: { fontWeight: '800' } });
