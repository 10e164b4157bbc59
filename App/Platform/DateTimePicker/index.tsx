import NativePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useState } from 'react';
import { Platform } from 'react-native';

import { Locales } from '../Locales';
import type { DateTimePicker as Contract, PickerControlProps, PickerMode } from './types';

const ask = (mode: 'date' | 'time', value: Date) =>
  new Promise<Date | undefined>((resolve) => {
    DateTimePickerAndroid.open({
      mode,
      value,
      is24Hour: Locales.uses24HourClock(),
      onValueChange: (_event, date) => resolve(date),
      onDismiss: () => resolve(undefined),
      onError: () => resolve(undefined),
    });
  });

/** Android has no dialog for both: it asks for the day, and then for the time on that day. */
const askOnAndroid = async (mode: PickerMode, initial: Date) => {
  if (mode !== 'datetime') return ask(mode, initial);
  const day = await ask('date', initial);
  return day && ask('time', day);
};

const Control = ({ mode, initial, onChange, languageTag, colors }: PickerControlProps) => {
  const [value, setValue] = useState(initial);
  return (
    <NativePicker
      testID="datetimepicker"
      mode={mode}
      value={value}
      display={mode === 'date' ? 'inline' : 'spinner'}
      locale={languageTag}
      themeVariant="light"
      accentColor={colors.accent}
      onValueChange={(_event, date) => {
        setValue(date);
        onChange(date);
      }}
    />
  );
};

export const DateTimePicker: Contract = {
  askInSystemDialog: Platform.OS === 'android' ? askOnAndroid : undefined,
  Control,
};
