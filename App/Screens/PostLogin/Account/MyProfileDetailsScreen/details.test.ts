import { expect, test } from 'vitest';

import type { AdditionalField } from 'App/Mappers/Registration/records';

import { getDetails, getShownValue, needsDesktop } from './details';

const field = (fieldId: string, type: string, value?: string, mandatory = false): AdditionalField => ({
  fieldId,
  title: type,
  type,
  value,
  mandatory,
  invisible: false,
  options: type === 'dropdown' ? [{ id: '7', label: 'Milan' }] : [],
});
const read = (additionalFields: AdditionalField[], only: string[] = []) =>
  getDetails({ firstName: 'Mara', lastName: '', email: '', additionalFields }, { only, areNamesMandatory: true });

test.each([
  ['date', '05-04-2021', '05/04/2021'],
  ['textfield', '05-04-2021', '05-04-2021'],
  ['yesno', '2', 'No'],
  ['dropdown', '7', 'Milan'],
  ['dropdown', '8', ''],
  ['country', 'Italy', 'Italy'],
  ['FreeText', undefined, ''],
])('a %s with %s shows "%s", and is saved as it was', (type, value, shown) => {
  const [detail] = read([field('1', type, value)], ['1']);
  expect(getShownValue(detail!)).toBe(shown);
  expect(detail!.toProfile(detail!.value).additionalFields[0]?.value).toBe(value ?? '');
});

test('files and frames are hidden but saved along, and lock the screen when they are mandatory', () => {
  const fields = [field('1', 'Upload', 'a.pdf'), field('2', 'iframe'), field('3', 'textfield', '', true)];
  const details = read(fields);
  expect(details.map(({ id }) => id)).toEqual(['firstName', 'lastName', 'email', '3']);
  expect(details[1]?.toProfile('Berg')).toMatchObject({
    firstName: 'Mara',
    lastName: 'Berg',
    additionalFields: fields,
  });
  expect(read(fields, ['1'])).toEqual([]);
  expect([needsDesktop(fields), needsDesktop([field('1', 'upload', 'a.pdf', true)])]).toEqual([false, true]);
});
