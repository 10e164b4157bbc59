import { afterEach, expect, jest, test } from '@jest/globals';
import { cleanupAsync, fireEvent, screen } from '@testing-library/react-native/pure';
import { Platform } from 'react-native';

import { DateTimePickerInput } from 'App/Components/Inputs/DateTimePickerInput';

import { press, see, until } from './client';
import { draw } from './device/display';
import { nativeModules } from './device/standIns';

const day = new Date(2027, 2, 5, 8, 0).getTime();
const dayAndTime = new Date(2027, 2, 5, 14, 30).getTime();

afterEach(cleanupAsync);

test('a date and time are picked in the way of the system; a picker that is dismissed changes nothing', async () => {
  const onCancel = jest.fn();
  const onConfirm = jest.fn();
  const field = { label: 'Seen on', value: '01/02/2027 08:00', format: 'L HH:mm', onConfirm, onCancel };
  draw(<DateTimePickerInput mode="datetime" {...field} />);

  if (Platform.OS === 'android') {
    const { RNCDatePicker, RNCTimePicker } = nativeModules;
    RNCDatePicker.open.mockResolvedValue({ action: 'dateSetAction', timestamp: day });
    await press('01/02/2027 08:00');
    await until(() => onCancel.mock.calls.length, 'The dismissed time is not told');
    RNCTimePicker.open.mockResolvedValueOnce({ action: 'timeSetAction', timestamp: dayAndTime });
    await press('01/02/2027 08:00');
    await see('03/05/2027 14:30');
    expect(RNCTimePicker.open).toHaveBeenLastCalledWith(expect.objectContaining({ value: day }));
  } else {
    for (const button of ['Cancel', 'Confirm']) {
      await press('01/02/2027 08:00');
      await see(button);
      fireEvent(screen.getByTestId('datetimepicker'), 'change', { nativeEvent: { timestamp: dayAndTime } });
      await press(button);
    }
    await see('03/05/2027 14:30');
  }
  expect(onCancel).toHaveBeenCalledTimes(1);
  expect(onConfirm.mock.calls).toEqual([[new Date(dayAndTime), '03/05/2027 14:30']]);
});
