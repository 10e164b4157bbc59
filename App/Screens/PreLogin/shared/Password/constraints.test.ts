import { expect, test } from 'vitest';

import { validatePasswordConstraints } from './constraints';

const passwordConstraints = {
  shouldHaveAlphaNums: true,
  shouldHaveMinChars: true,
  minChars: 8,
  shouldNotBeUsername: true,
  shouldNotBeLastPassword: true,
  numberOfLastPasswords: 5,
  shouldCheckDictionary: false,
};

test.each([
  ['', 'neutral', 'neutral', 'neutral'],
  ['coffee12', 'success', 'success', 'success'],
  ['coffee1', 'success', 'failure', 'success'],
  ['1234567é', 'failure', 'success', 'success'],
  ['MARA2026', 'success', 'success', 'failure'],
  ['mara2026!', 'success', 'success', 'success'],
])('"%s": letters and digits %s, length %s, not the username %s', (text, alphaNum, minChars, notUsername) => {
  const { constraintsValidated, error } = validatePasswordConstraints({
    passwordConstraints,
    username: 'Mara2026',
    text,
  });
  expect(constraintsValidated).toEqual({
    alphaNum: { status: alphaNum },
    minChars: { status: minChars, value: 8 },
    notUsername: { status: notUsername },
    checkLastPwd: { value: 5 },
  });
  expect(!!error).toBe([alphaNum, minChars, notUsername].includes('failure'));
});

test('a platform without rules takes every password', () => {
  expect(validatePasswordConstraints({ passwordConstraints: undefined, username: 'a', text: 'a' })).toEqual({
    constraintsValidated: {},
  });
});
