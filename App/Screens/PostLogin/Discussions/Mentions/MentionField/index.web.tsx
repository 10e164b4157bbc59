import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { StyleSheet, Text, TextInput, View } from 'react-native';

import { toTextRuns } from 'App/Mappers/Comments/mentions';
import { ColorsHelper } from 'App/Theme/ColorsHelper';

import { fieldStyles } from './styles';
import type { MentionFieldProps } from './types';

// In the browser a view is an element.
const toTextArea = (input: TextInput | null) => input as unknown as HTMLTextAreaElement | null;
const toElement = (view: View | null) => view as unknown as HTMLElement | null;

/**
 * A text control in which mentions stand out. A browser's own has one style for all of its text, so an unseen copy of
 * the text lies behind it: the copy gives the field its height, and marks the mentions.
 */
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
  const copy = useRef<View>(null);

  const followScroll = () => {
    const behind = toElement(copy.current);
    if (behind) behind.scrollTop = toTextArea(input.current)?.scrollTop ?? 0;
  };
  useLayoutEffect(followScroll);

  // For each new record, also when it says the same: the learner may have tapped on the control in between.
  const { caret } = editor;
  useLayoutEffect(() => {
    const area = toTextArea(input.current);
    const { position } = caret;
    if (position === undefined) return area?.blur();
    // A phone's keyboard would cover the field.
    area?.focus({ preventScroll: navigator.maxTouchPoints === 0 });
    area?.setSelectionRange(position, position);
  }, [caret]);

  // The usual report of a selection may come only after the next key.
  const reportSelection = useEffectEvent((area: HTMLTextAreaElement) =>
    onSelect({ start: area.selectionStart, end: area.selectionEnd }),
  );
  useEffect(() => {
    const area = toTextArea(input.current);
    const report = () => area && reportSelection(area);
    area?.addEventListener('beforeinput', report);
    return () => area?.removeEventListener('beforeinput', report);
  }, []);

  const color = ColorsHelper.get('color_typography_primary');
  // A heavier type would be wider than the letters in front of it.
  const mention: object = {
    WebkitTextStroke: `0.7px ${color}`,
    backgroundColor: ColorsHelper.withAlpha(ColorsHelper.get('color_accent_primary'), 0.14),
  };
  return (
    <View style={fills ? fieldStyles.filling : fieldStyles.growing}>
      <View ref={copy} aria-hidden style={[styles.copy, fills && StyleSheet.absoluteFill]}>
        <Text style={[fieldStyles.text, styles.unseen]}>
          {toTextRuns(editor).map(({ text, start, isMention }) => (
            <Text key={`${start} ${isMention}`} style={isMention && mention}>
              {text}
            </Text>
          ))}
          {/* Keeps an empty last line open, and makes room for the placeholder. */}
          {editor.text ? '\u200b' : (placeholder ?? '\u200b')}
        </Text>
      </View>
      <TextInput
        ref={input}
        testID={testID}
        aria-label={label}
        multiline
        value={editor.text}
        onChangeText={onChangeText}
        onSelectionChange={({ nativeEvent }) => onSelect(nativeEvent.selection)}
        onScroll={followScroll}
        placeholder={placeholder}
        placeholderTextColor={ColorsHelper.get('color_typography_secondary')}
        style={[fieldStyles.text, StyleSheet.absoluteFill, styles.input, { color }]}
      />
    </View>
  );
};

// A scroll bar would take width from the field, and its lines would break elsewhere than those of the copy.
const input: object = { scrollbarWidth: 'none', outlineStyle: 'solid', outlineWidth: 0 };
const styles = StyleSheet.create({
  copy: { flexShrink: 1, overflow: 'hidden' },
  unseen: { color: 'transparent', userSelect: 'none' },
  input,
});
