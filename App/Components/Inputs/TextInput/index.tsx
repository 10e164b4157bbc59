import { useId, useImperativeHandle, useRef, useState } from 'react';
import type { Ref } from 'react';
import { Platform, Pressable, TextInput as NativeTextInput, StyleSheet, View } from 'react-native';
import type { TextInputProps as NativeTextInputProps, TextStyle } from 'react-native';

import { getGlyphName } from 'App/Components/Accessibility/glyphNames';
import { IconButton } from 'App/Components/Buttons/IconButton';
import { useOwnCopy } from 'App/Components/hooks/useOwnCopy';
import { FIELD_START } from 'App/Components/Text/textSides';
import { t } from 'App/I18n/i18n';
import type { GlyphName } from 'App/Theme/Icons';
import { Typographies } from 'App/Theme/Typographies';

import { FieldFrame, getFieldLabel, getFieldLook } from './FieldFrame';
import { cutText } from './textLimits';

type NativeProps = Pick<
  NativeTextInputProps,
  | 'keyboardType'
  | 'returnKeyType'
  | 'autoCapitalize'
  | 'autoComplete'
  | 'secureTextEntry'
  | 'multiline'
  | 'onFocus'
  | 'onBlur'
  | 'onSubmitEditing'
>;

export interface TextInputHandle {
  focus: () => void;
}

export interface TextInputProps extends NativeProps {
  label?: string;
  text?: string;
  onChangeText?: (text: string) => void;
  /** A line under the field; a single blank only marks it. */
  error?: string;
  /** A hint under the field. */
  suggestion?: string;
  mandatory?: boolean;
  disabled?: boolean;
  /** A field of several lines grows with its text. */
  useAutoHeight?: boolean;
  /** Above 0: counted, and exceeding it is an error. */
  maxLength?: number;
  /** Takes no more than `maxLength`. */
  stopAtMax?: boolean;
  /** For dark grounds. */
  reverseTheme?: boolean;
  /** A button only together with `iconAction`. */
  icon?: GlyphName;
  iconAction?: () => void;
  testID?: string;
  errorTestID?: string;
  iconTestID?: string;
  /** What the icon's button does; the usual glyphs have a name of their own. */
  iconAccessibilityLabel?: string;
  ref?: Ref<TextInputHandle>;
}

export const TextInput = ({
  label = '',
  text = '',
  onChangeText,
  error = '',
  suggestion,
  mandatory = false,
  disabled = false,
  multiline = false,
  useAutoHeight = false,
  maxLength = 0,
  stopAtMax = false,
  reverseTheme = false,
  icon,
  iconAction,
  testID,
  errorTestID,
  iconTestID,
  iconAccessibilityLabel,
  onFocus,
  onBlur,
  ref,
  ...rest
}: TextInputProps) => {
  const field = useRef<NativeTextInput>(null);
  useImperativeHandle(ref, () => ({ focus: () => field.current?.focus() }), []);
  const [focused, setFocused] = useState(false);
  const [value, setValue] = useOwnCopy(text);

  const change = (typed: string) => {
    const next = stopAtMax && maxLength > 0 ? cutText(typed, maxLength) : typed;
    setValue(next);
    onChangeText?.(next);
  };

  const lineId = useId();
  const look = getFieldLook(reverseTheme);
  const shownError =
    error || (maxLength > 0 && value.length > maxLength ? t('mobile.The text entered exceeds the maximum length') : '');
  return (
    <Pressable
      onPress={() => field.current?.focus()}
      disabled={disabled}
      accessible={false}
      tabIndex={-1}
      style={styles.pressable}
    >
      <FieldFrame
        label={getFieldLabel(label, mandatory, disabled)}
        raised={focused || value !== ''}
        focused={focused}
        disabled={disabled}
        error={shownError}
        errorTestID={errorTestID}
        suggestion={suggestion}
        lineId={lineId}
        counter={maxLength > 0 ? `${value.length}/${maxLength}` : undefined}
        reverseTheme={reverseTheme}
        end={
          icon && iconAction ? (
            <View style={multiline && styles.besideFirstLine}>
              <IconButton
                name={icon}
                size="sm"
                theme={reverseTheme ? 'light' : 'dark'}
                disabled={disabled}
                onPress={iconAction}
                testID={iconTestID ?? `${label}_icon_button_${icon}`}
                accessibilityLabel={[iconAccessibilityLabel ?? getGlyphName(icon), label].filter(Boolean).join(', ')}
              />
            </View>
          ) : null
        }
      >
        <NativeTextInput
          {...rest}
          {...(Platform.OS === 'web' && {
            'aria-invalid': shownError !== '',
            'aria-required': mandatory,
            'aria-describedby': shownError.trim() || suggestion ? lineId : undefined,
          })}
          ref={field}
          testID={testID}
          aria-label={getFieldLabel(label, mandatory, false) || undefined}
          value={value}
          onChangeText={change}
          onFocus={(event) => {
            setFocused(true);
            onFocus?.(event);
          }}
          onBlur={(event) => {
            setFocused(false);
            onBlur?.(event);
          }}
          editable={!disabled}
          // What takes no capitals is a name, an address or a password: keyboards must not turn it into words, nor learn it.
          autoCorrect={rest.autoCapitalize === 'none' ? false : undefined}
          multiline={multiline}
          selectionColor={look.focus}
          style={[
            Typographies.body,
            styles.input,
            { color: look.text },
            multiline && (useAutoHeight ? styles.growing : styles.severalLines),
          ]}
        />
      </FieldFrame>
    </Pressable>
  );
};

// Browsers let a field grow with its text only when told to; phones do so by themselves.
const growing = { fieldSizing: 'content', minHeight: 22 };

const styles = StyleSheet.create({
  pressable: { width: '100%' },
  input: {
    width: '100%',
    minHeight: 22,
    padding: 0,
    borderWidth: 0,
    textAlign: FIELD_START,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  besideFirstLine: { alignSelf: 'flex-start', paddingTop: 3 },
  severalLines: { height: 88, textAlignVertical: 'top' },
  growing: growing as TextStyle,
});
