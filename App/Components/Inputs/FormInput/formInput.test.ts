import { afterEach, expect, it, vi } from 'vitest';

import { getFirstReport } from './fieldKinds';
import { FieldValidator } from './FieldValidator';

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllEnvs();
});

const REQUIRED = 'This field is required';
const refuse = () => ' ';

it.each([
  [{ value: '  ', mandatory: true }, REQUIRED],
  [{ value: '', type: 'password' }, undefined],
  [{ value: '', mandatory: true, type: 'email' }, REQUIRED],
  [{ value: 'mara@example.org ', type: 'email' }, undefined],
  [{ value: '', type: 'email' }, expect.stringMatching(/valid email/i)],
  [{ value: 'see example.org/guide for more', type: 'url' }, undefined],
  [{ value: 'no address', type: 'url' }, expect.stringMatching(/not a valid url/i)],
  [{ value: '', mandatory: true, type: 'custom', customValidator: refuse }, REQUIRED],
  [{ value: '', type: 'custom', customValidator: refuse }, ' '],
] as const)('checks %o', (field, objection) => expect(FieldValidator.check(field)).toEqual(objection));

const options = [
  { id: '7', label: '1' },
  { id: '1', label: 'Two' },
];

it.each([
  [{ fieldType: 'textfield', mandatory: true }, { isValid: false }],
  [{ fieldType: 'country' }, { isValid: true }],
  [
    { fieldType: 'freetext', defaultValue: 'Kept', visible: false },
    { value: 'Kept', isValid: true },
  ],
  [
    { fieldType: 'dropdown', options, defaultValue: '1' },
    { value: '1', isValid: true },
  ],
  [
    { fieldType: 'dropdown', options, defaultValue: 'Two' },
    { value: '1', isValid: true },
  ],
  [
    { fieldType: 'yesno', defaultValue: 'No' },
    { value: '2', isValid: true },
  ],
  [
    { fieldType: 'date', mandatory: true },
    { value: '03-04-2027', isValid: true },
  ],
  [{ fieldType: 'date', mandatory: true, visible: false }, {}],
  [{ fieldType: 'date', mandatory: true, prefillMandatoryDate: false }, {}],
  [{ fieldType: 'upload', defaultValue: 'cv.pdf' }, { isValid: true }],
  [{ fieldType: 'iframe', mandatory: true, defaultValue: 'x' }, {}],
])('starts %o', (field, report) => {
  // Still the evening before on this device.
  vi.stubEnv('TZ', 'America/Los_Angeles');
  vi.setSystemTime('2027-03-05T02:00:00Z');
  expect(getFirstReport(field)).toEqual(report);
});
