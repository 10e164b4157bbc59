import { AxiosError } from 'axios';
import { runSaga } from 'redux-saga';
import { call } from 'typed-redux-saga';
import { expect, test, vi } from 'vitest';

import { Connectivity } from 'App/Platform/Connectivity';

import { outlastingOutages } from './outlastingOutages';

test('a download goes on in a network that admits only the platform', async () => {
  vi.useFakeTimers();
  vi.spyOn(Connectivity, 'canReach').mockResolvedValue(false);
  const fetchOnce = vi.fn(async () => 'a package').mockRejectedValueOnce(new AxiosError('', 'ERR_NETWORK'));
  const download = runSaga({}, () => outlastingOutages(() => call(fetchOnce)));
  await vi.advanceTimersByTimeAsync(60_000);
  expect(download.result()).toBe('a package');
});
