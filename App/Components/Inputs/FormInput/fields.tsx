import { useRef, useState } from 'react';

import { AboveKeyboard } from 'App/Components/Frames/FormScroll';
import { readPickerDay, toPickerDay } from 'App/I18n/DateHelper';

import { DateTimePickerInput } from '../DateTimePickerInput';
import { InputSelect, type SelectOption } from '../InputSelect';
import { TextInput } from '../TextInput';
import { UploadFileHookComponent } from '../Uploader/UploadFileHookComponent';
import { findOption } from './fieldKinds';
import { FieldValidator } from './FieldValidator';
import type { DateFieldProps, FieldProps, TextFieldProps, UploadFieldProps } from './types';

/** What `FormInput` holds for the field of any kind. */
interface Held {
  value: string;
  holdValue: (value: string) => void;
  /** Shows the text, or none, and tells the form. */
  reportError: (text: string | undefined) => void;
}

export const TextField = (field: TextFieldProps & Held & { multiline: boolean }) => {
  const { id, value, mandatory, type, validator } = field;
  const isPassword = type === 'password';
  const [isHidden, setIsHidden] = useState(isPassword);
  const [isFocused, setIsFocused] = useState(false);

  const validate = (text: string) => {
    const objection = FieldValidator.check({
      value: text,
      mandatory,
      type: validator ? 'custom' : type,
      customValidator: validator,
    });
    field.reportError(objection);
    field.validated(id, !objection);
  };
  return (
    <AboveKeyboard isActive={isFocused}>
      <TextInput
        label={field.label}
        text={value}
        error={field.error}
        mandatory={mandatory}
        multiline={field.multiline}
        maxLength={field.maxLength}
        stopAtMax
        keyboardType={field.keyboardType}
        returnKeyType="done"
        autoCapitalize={type ? 'none' : field.autoCapitalize}
        autoComplete={field.autoComplete}
        secureTextEntry={isHidden}
        icon={isPassword ? (isHidden ? 'eye' : 'eye-off') : undefined}
        iconAction={() => setIsHidden(!isHidden)}
        testID={field.testID}
        onChangeText={(text) => {
          field.setValue(id, text);
          field.holdValue(text);
          validate(text);
        }}
        onFocus={() => {
          setIsFocused(true);
          field.onFocus?.();
        }}
        onBlur={() => {
          setIsFocused(false);
          validate(value);
          field.onBlur?.();
        }}
      />
      {isFocused && field.whileFocused}
    </AboveKeyboard>
  );
};

export const SelectField = (field: FieldProps & Held & { entries: readonly SelectOption[] }) => {
  const { id, value, mandatory, entries } = field;
  // The list closes in the same press that chooses, before the choice has been drawn.
  const chosen = useRef(value);
  return (
    <InputSelect
      labelText={field.label}
      options={entries}
      currentId={value ? findOption(entries, value)?.idOption : undefined}
      required={mandatory}
      errorMessage={field.error}
      testID={field.testID}
      onPressChoice={({ idOption }) => {
        chosen.current = idOption;
        field.setValue(id, idOption);
        field.holdValue(idOption);
        field.validated(id, true);
      }}
      onBlur={() => field.reportError(FieldValidator.check({ value: chosen.current || value, mandatory }))}
    />
  );
};

export const DateField = (field: DateFieldProps & Held) => {
  const { id, value, mandatory } = field;
  return (
    <DateTimePickerInput
      mode="date"
      format="L"
      value={readPickerDay(value)}
      label={field.label}
      required={mandatory}
      error={field.error}
      testID={field.testID}
      onConfirm={(date) => {
        const text = toPickerDay(date);
        field.holdValue(text);
        field.setValue(id, field.customDateFormat?.(text) ?? text);
        field.validated(id, true);
        field.reportError(undefined);
      }}
      onCancel={() => field.reportError(FieldValidator.check({ value, mandatory }))}
    />
  );
};

/** A form that cannot upload has no such field. */
export const UploadField = ({ uploadActions, setFileValue, ...field }: UploadFieldProps) =>
  uploadActions && setFileValue ? (
    <UploadFileHookComponent
      {...uploadActions}
      id={field.id}
      title={field.label}
      required={field.mandatory}
      error={field.error}
      file={field.file}
      maxFileSize={field.maxFileSize}
      fileExtensions={field.fileExtensions}
      validateField={field.validated}
      onChangeValue={setFileValue}
    />
  ) : null;
