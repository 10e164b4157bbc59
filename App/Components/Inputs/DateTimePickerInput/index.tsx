import { useRef, useState } from 'react';
import { Keyboard, type View } from 'react-native';

import { useSteady } from 'App/Components/hooks/useSteady';
import { focusInBrowser } from 'App/Components/Overlays/Overlay/focusInBrowser';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { dayjs } from 'App/I18n/dates';
import { DateTimePicker } from 'App/Platform/DateTimePicker';
import type { PickerMode } from 'App/Platform/DateTimePicker/types';

import { ChoiceField } from '../ChoiceField';
import { PickerDialog } from './PickerDialog';

export interface DateTimePickerInputProps {
  /** What the field starts with: a date, or a text in `format`. Afterwards it keeps what was picked. */
  value?: Date | string | undefined;
  /** Of the text that is shown and handed to `onConfirm`, such as "L HH:mm". */
  format: string;
  mode: PickerMode;
  label?: string;
  required?: boolean | undefined;
  error?: string | undefined;
  disabled?: boolean | undefined;
  onConfirm: (date: Date, text: string) => void;
  onCancel?: () => void;
  testID?: string | undefined;
}

const readValue = (value: Date | string | undefined, format: string): Date | undefined => {
  const date = typeof value === 'string' ? dayjs(value, format) : dayjs(value ?? NaN);
  return date.isValid() ? date.toDate() : undefined;
};

/** A field that shows a date or a time in the device's zone, and opens a picker when it is pressed. */
export const DateTimePickerInput = ({
  value,
  format,
  mode,
  label = '',
  required = false,
  error,
  disabled = false,
  onConfirm,
  onCancel,
  testID = 'datetimepickerinput-pressable',
}: DateTimePickerInputProps) => {
  const field = useRef<View>(null);
  const [picked, setPicked] = useState(() => readValue(value, format));
  /** The date at which the picker has opened, while it is open. */
  const [openAt, setOpenAt] = useState<Date>();
  const { askInSystemDialog } = DateTimePicker;

  const close = useSteady((date: Date | undefined) => {
    setOpenAt(undefined);
    focusInBrowser(field.current);
    if (date) {
      setPicked(date);
      onConfirm(date, dayjs(date).format(format));
    } else onCancel?.();
  });
  const open = () => {
    const initial = picked ?? new Date();
    Keyboard.dismiss();
    setOpenAt(initial);
    void askInSystemDialog?.(mode, initial).then(close);
  };

  return (
    <>
      <ChoiceField
        ref={field}
        label={label}
        icon={mode === 'time' ? 'time' : 'calendar'}
        hasValue={!!picked}
        isOpen={!!openAt}
        required={required}
        disabled={disabled}
        error={error}
        onPress={open}
        testID={testID}
      >
        <TypographyText testID="datetimepickerinput-input">
          {picked ? dayjs(picked).format(format) : ' '}
        </TypographyText>
      </ChoiceField>
      {openAt && !askInSystemDialog && <PickerDialog label={label} mode={mode} initial={openAt} onClose={close} />}
    </>
  );
};
