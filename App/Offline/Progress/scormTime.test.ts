import { expect, test } from 'vitest';

import { readDuration, writeDuration } from './scormTime';

test.each([
  ['0001:02:03.456', '01:02:03.45', 'PT1H2M3.45S'],
  ['P1DT2H', '26:00:00.00', 'PT26H0M0S'],
  ['PT90.5S', '00:01:30.50', 'PT0H1M30.5S'],
  ['PT0.07S', '00:00:00.07', 'PT0H0M0.07S'],
  ['123:00:59.99', '123:00:59.99', 'PT123H0M59.99S'],
  ['NaN', '0000:00:00.00', 'PT0H0M0S'],
  [undefined, '0000:00:00.00', 'PT0H0M0S'],
])('%s is written %s and %s', (text, ...written) => {
  expect(['1.2', '1.3'].map((version) => writeDuration(readDuration(text), version))).toEqual(written);
});
