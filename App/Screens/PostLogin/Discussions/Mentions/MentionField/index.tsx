import { useEffect, useRef } from 'react';
import { StyleSheet, Text, TextInput } from 'react-native';

import { useHiddenCaret } from 'App/Components/Inputs/useHiddenCaret';
import { toTextRuns } from 'App/Mappers/Comments/mentions';
import { ColorsHelper } from 'App/Theme/ColorsHelper';

import { fieldStyles } from './styles';
import type { MentionFieldProps } from './types';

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
  const hiddenCaret = useHiddenCaret();

  // The selection is set once and never held: keyboards that compose words lose their place otherwise.
  // For each new record, also when it says the same: the learner may have tapped on the control in between.
  const { caret } = editor;
  useEffect(() => {
    const { position } = caret;
    if (position === undefined) return input.current?.blur();
    const timer = setTimeout(() => {
      input.current?.focus();
      input.current?.setSelection(position, position);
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
      {...hiddenCaret}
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
