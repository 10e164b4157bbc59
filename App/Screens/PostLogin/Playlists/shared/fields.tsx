import { useState } from 'react';

import { FormTextInput } from 'App/Components/Inputs/FormTextInput';
import { RadioButton } from 'App/Components/Inputs/RadioButton';
import type { TextInputProps } from 'App/Components/Inputs/TextInput';
import { t } from 'App/I18n/i18n';
import type { PlaylistForm } from 'App/Mappers/Playlist/records';
import { Section } from 'App/Pages/Layouts/Parallax/sections';

export type PlaylistTexts = Pick<PlaylistForm, 'title' | 'description'>;

export const areFilled = ({ title, description }: PlaylistTexts): boolean => title !== '' && description !== '';

interface TextFieldsProps {
  texts: PlaylistTexts;
  onChange: (change: Partial<PlaylistTexts>) => void;
  disabled: boolean;
  /** A field that nobody has typed in yet is no fault. */
  isNew?: boolean;
}

const RequiredField = ({ isNew, onChangeText, ...input }: TextInputProps & Pick<TextFieldsProps, 'isNew'>) => {
  const [isTouched, setIsTouched] = useState(!isNew);
  return (
    <FormTextInput
      {...input}
      mandatory
      error={isTouched && !input.text ? t('standard.This field is required') : undefined}
      onChangeText={(text) => {
        setIsTouched(true);
        onChangeText?.(text);
      }}
    />
  );
};

export const TextFields = ({ texts, onChange, ...field }: TextFieldsProps) => (
  <>
    <RequiredField
      {...field}
      label={t('standard.Title')}
      text={texts.title}
      onChangeText={(title) => onChange({ title })}
      testID="playlist-title"
    />
    <RequiredField
      {...field}
      multiline
      useAutoHeight
      label={t('standard._DESCRIPTION')}
      text={texts.description}
      onChangeText={(description) => onChange({ description })}
      testID="playlist-description"
    />
  </>
);

interface OptionsProps<Value> {
  title: string;
  options: readonly { value: Value; label: string; description: string }[];
  value: Value;
  onSelect: (value: Value) => void;
  disabled: boolean;
}

export const Options = <Value extends string>({ title, options, value, onSelect, disabled }: OptionsProps<Value>) => (
  <Section title={title}>
    <RadioButton.Group value={value} disabled={disabled}>
      {options.map((option) => (
        <RadioButton
          key={option.value}
          {...option}
          onPressRadio={() => onSelect(option.value)}
          testID={[title, option.label, option.value === value ? 'selected' : 'unselected'].join('-')}
        />
      ))}
    </RadioButton.Group>
  </Section>
);
