import { expect, it } from 'vitest';

import { describeRecoveryFailure, getChannels, getResendLabel, getSecondsLeft } from './rules';

it.each([
  [true, 'ann@acme.example', '2026-01-01', [true, true]],
  [true, '', '', [false, false]],
  [false, 'ann@acme.example', '2026-01-01', [false, false]],
])('channels allowed: %s, with the address "%s" and an app paired on "%s"', (enabled, email, pairDate, usable) => {
  const authTypes = ['authenticatorapp', 'email'].map((type) => ({ type, enabled }));
  const channels = getChannels({ enabled: true, authTypes }, { email, authenticatorAppPairDate: pairDate });
  expect([channels.authenticatorAppEnabled, channels.emailEnabled]).toEqual(usable);
});

it.each([
  ['2026-01-01T12:00:00Z', 60, ''],
  ['2026-01-01T12:59:06.500+01:00', 7, ' (00:07)'],
  ['2026-01-01T11:59:00Z', 0, ''],
  ['2026-01-01T13:00:00Z', 0, ''],
  ['', 0, ''],
  [null, 0, ''],
])('at noon, a mail sent at %s holds the next one back for %d s', (sentAt, seconds, ending) => {
  expect(getSecondsLeft(sentAt, Date.parse('2026-01-01T12:00:00Z'))).toBe(seconds);
  expect(getResendLabel(seconds)).toMatch(new RegExp(`Password${ending.replace(/[()]/g, '\\$&')}$`));
});

it.each([
  [400, true],
  [500, false],
  [-2, false],
])('the status %d calls a recovery key wrong: %s', (code, isWrong) => {
  expect(/not valid/.test(describeRecoveryFailure({ code, errorCaught: undefined }))).toBe(isWrong);
});
