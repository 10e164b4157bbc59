import { useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';

import { t } from 'App/I18n/i18n';
import { Radius, Spacing, TOUCH_TARGET } from 'App/Theme/Metrics';
import { Typographies } from 'App/Theme/Typographies';

import { IconButton } from '../Buttons/IconButton';
import { SpinnerRing } from '../Feedback/Spinner';
import { FIELD_START } from '../Text/textSides';
import { getFieldLook } from './TextInput/FieldFrame';

export interface SearchInputProps {
  /** Owned by the caller: the field shows nothing else. */
  text?: string;
  onChangeText?: (text: string) => void;
  onSubmitEditing?: (text: string) => void;
  placeholder?: string;
  onFocus?: () => void;
  onBlur?: () => void;
  disabled?: boolean;
  loading?: boolean;
  testID?: string;
}

export const SearchInput = ({
  text = '',
  onChangeText,
  onSubmitEditing,
  placeholder,
  onFocus,
  onBlur,
  disabled = false,
  loading = false,
  testID,
}: SearchInputProps) => {
  const [focused, setFocused] = useState(false);
  const look = getFieldLook();
  return (
    <View
      style={[
        styles.box,
        { backgroundColor: look.ground, borderColor: focused ? look.focus : look.border },
        disabled && styles.disabled,
      ]}
    >
      {loading ? (
        <View style={styles.spinner}>
          <SpinnerRing size={20} thickness={2} />
        </View>
      ) : (
        <IconButton name="search" size="sm" disabled={disabled} onPress={() => onSubmitEditing?.(text)} />
      )}
      <TextInput
        testID={testID ?? 'search-input'}
        aria-label={placeholder ?? t('standard.Search')}
        value={text}
        onChangeText={onChangeText}
        onSubmitEditing={(event) => onSubmitEditing?.(event.nativeEvent.text)}
        onFocus={() => {
          setFocused(true);
          onFocus?.();
        }}
        onBlur={() => {
          setFocused(false);
          onBlur?.();
        }}
        placeholder={placeholder}
        placeholderTextColor={look.quiet}
        selectionColor={look.focus}
        editable={!disabled}
        autoCorrect={false}
        returnKeyType="done"
        style={[Typographies.body, styles.input, { color: look.text }]}
      />
      {text !== '' && (
        <IconButton
          name="close"
          size="sm"
          disabled={disabled}
          accessibilityLabel={t('standard.Clear')}
          onPress={() => onChangeText?.('')}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    minHeight: 48,
    paddingHorizontal: Spacing.xxs,
    borderWidth: 1,
    borderRadius: Radius.radius_default,
  },
  disabled: { opacity: 0.5 },
  spinner: { width: 36, alignItems: 'center' },
  input: {
    flex: 1,
    minWidth: 0,
    height: TOUCH_TARGET,
    paddingVertical: 0,
    paddingHorizontal: Spacing.xs,
    lineHeight: undefined,
    textAlign: FIELD_START,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
