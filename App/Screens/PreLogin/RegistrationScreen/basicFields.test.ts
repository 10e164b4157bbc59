import { expect, test } from 'vitest';

import type { RegistrationSettings } from 'App/Mappers/Bootstrap/records';

import { getBasicFields } from './basicFields';

const getFields = (settings: Partial<RegistrationSettings>) =>
  getBasicFields({ options: {}, codeUsage: { type: 'none' }, ...settings }, { languages: [], branches: [] });

test.each<[Partial<RegistrationSettings>, string]>([
  [{}, 'userid* email* firstname lastname password* confirmPassword* language*'],
  [
    { useEmailAsUsername: true, options: { fistnameLastnameMandatory: true }, codeUsage: { type: 'tree_man' } },
    'email* firstname* lastname* password* confirmPassword* language* branch_code',
  ],
  [{ options: { allowQuickRegistration: true }, codeUsage: { type: 'tree_drop', mandatory: true } }, 'email*'],
])('%j asks for %s', (settings, expected) => {
  expect(
    getFields(settings)
      .map(({ id, mandatory }) => (mandatory ? `${id}*` : id))
      .join(' '),
  ).toBe(expected);
});

test('a course code has 20 characters or none', () => {
  const validator = getFields({ codeUsage: { type: 'tree_course' } }).at(-1)?.validator;
  expect([0, 19, 20].map((length) => validator?.('x'.repeat(length)))).toEqual([undefined, ' ', undefined]);
});
