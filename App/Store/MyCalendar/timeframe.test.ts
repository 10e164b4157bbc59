import { expect, test } from 'vitest';

import { getTimeframe } from './timeframe';

test.each([
  ['agenda', [2025, 2, 17], '2025-03-01', '2026-04-01'],
  ['agenda', [2025, 0, 31], '2025-01-01', '2026-02-01'],
  ['month', [2025, 2, 17], '2024-12-17', '2026-03-17'],
  ['weekly', [2025, 4, 31], '2025-03-03', '2026-05-31'],
  ['month', [2024, 1, 29], '2023-11-29', '2025-03-01'],
] as const)('the %s asks on %s for %s to %s', (displayMode, [year, month, day], startDate, endDate) => {
  expect(getTimeframe(displayMode, new Date(year, month, day, 23, 59))).toEqual({ startDate, endDate });
});
