import dayjs from 'dayjs';
import type { CSSProperties } from 'react';

import type { DateTimePicker as Contract, PickerControlProps } from './types';

const WHOLE = 'YYYY-MM-DDTHH:mm';

/** Each kind of input holds one stretch of the whole date and time. The limits refuse a year that is half typed. */
const inputs = {
  date: { from: 0, to: 10, type: 'date', min: '1000-01-01', max: '9999-12-31' },
  time: { from: 11, to: 16, type: 'time' },
  datetime: { from: 0, to: 16, type: 'datetime-local', min: '1000-01-01T00:00', max: '9999-12-31T23:59' },
};

const focus = (input: HTMLInputElement | null) => void requestAnimationFrame(() => input?.focus());

const Control = ({ mode, initial, onChange, onSubmit, label, colors }: PickerControlProps) => {
  const { from, to, ...kind } = inputs[mode];
  const whole = dayjs(initial).format(WHOLE);
  return (
    <input
      {...kind}
      ref={focus}
      required
      data-testid="datetimepicker"
      aria-label={label}
      defaultValue={whole.slice(from, to)}
      onChange={({ target: { value, validity } }) =>
        onChange(validity.valid ? new Date(whole.slice(0, from) + value + whole.slice(to)) : undefined)
      }
      onKeyDown={(event) => {
        if (event.key !== 'Enter') return;
        event.preventDefault();
        onSubmit();
      }}
      style={{ ...style, color: colors.text, borderColor: colors.border, outlineColor: colors.accent }}
    />
  );
};

const style: CSSProperties = {
  boxSizing: 'border-box',
  width: 'calc(100% - 48px)',
  height: 56,
  padding: '0 12px',
  borderWidth: 1,
  borderStyle: 'solid',
  borderRadius: 8,
  background: 'none',
  font: '16px system-ui, sans-serif',
};

export const DateTimePicker: Contract = { Control };
