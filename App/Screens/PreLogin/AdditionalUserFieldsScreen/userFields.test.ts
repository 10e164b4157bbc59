import { expect, test } from 'vitest';

import type { AdditionalField } from 'App/Mappers/Registration/records';

import { getMissingFields, getRecordedEntries, getStepFields, toFieldValues, toUpdate } from './userFields';

const toField = (more: Partial<AdditionalField>): AdditionalField => ({
  fieldId: '1',
  title: 'Field',
  type: 'textfield',
  mandatory: true,
  invisible: false,
  options: [{ id: '7', label: 'Seven' }],
  ...more,
});

test.each<[string, Partial<AdditionalField>, boolean, string[]]>([
  ['an empty text', {}, true, []],
  ['a blank', { value: ' ' }, true, [' ']],
  ['a hidden field without a value', { invisible: true }, false, []],
  ['a hidden field with one', { invisible: true, value: 'CC' }, false, ['CC']],
  ['a choice', { type: 'dropdown', value: '7' }, false, ['7']],
  ['a choice that is offered no more', { type: 'country', value: '8' }, true, []],
  ['a file', { type: 'upload', value: '1f3a.pdf' }, false, ['1f3a.pdf']],
  ['what was filled in at a desktop', { type: 'iframe', value: 'x' }, false, []],
  ['what only a desktop can fill in', { type: 'image' }, true, []],
])('%s on record', (_case, more, isMissing, sent) => {
  const fields = [toField(more)];
  const { values } = getRecordedEntries(fields);
  expect(getMissingFields(fields, values)).toHaveLength(Number(isMissing));
  expect(toFieldValues(fields, values).map(({ value }) => value)).toEqual(sent);
});

test('a missing name is asked first, and saved apart from the other fields', () => {
  const step = { firstnameMandatory: false, lastnameMandatory: true, fieldsMandatory: true };
  const fields = getStepFields(step, [toField({ type: 'upload' })]);
  expect(fields.map(({ fieldId }) => fieldId)).toEqual(['lastname', '1']);
  expect(toUpdate(toFieldValues(fields, { lastname: 'Aziz', 1: '', 2: 'of another branch' }), 'a@b.example')).toEqual({
    additionalFields: [{ id: '1', type: 'upload', value: '' }],
    lastname: 'Aziz',
    email: 'a@b.example',
  });
});
