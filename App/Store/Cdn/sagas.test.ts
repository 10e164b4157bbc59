import { beforeEach, expect, test, vi } from 'vitest';

import * as CdnApi from 'App/Api/CdnApi';

import { updateFeatureToggles } from '../AppConfig/actions';
import { getUserSuccess, logoutSuccess } from '../Session/actions';
import { SecureStorage } from '../Session/SecureStorage';
import { createTestStore, signIn, testDomain, testUser } from '../testStore';
import * as Actions from './actions';
import { cdnTaskRows } from './sagas';

const answer = (query: string) => ({ urls: { creation: `https://cdn.example/cookies${query}` }, expires: 60 });

const start = () => {
  const testStore = createTestStore(cdnTaskRows);
  signIn(testStore);
  const refresh = async () => {
    const onSuccess = vi.fn();
    const { length } = testStore.actions;
    testStore.store.dispatch(Actions.getCdnData({ onSuccess }));
    await vi.waitFor(() => expect(testStore.actions.length).toBeGreaterThan(length + 1));
    return { outcome: testStore.actions.at(-1)?.type, parameters: onSuccess.mock.calls[0]?.[0] };
  };
  return { ...testStore, refresh };
};

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'] });
  return () => {
    vi.useRealTimers();
    vi.restoreAllMocks();
  };
});

test('parameters are fetched once per start, and again when their time is over', async () => {
  const { store, refresh } = start();
  const fetch = vi.spyOn(CdnApi, 'getCdnData').mockResolvedValue(answer('?Policy=p&Signature=s'));
  expect(await refresh()).toEqual({ outcome: Actions.GET_CDN_DATA_FAILURE, parameters: undefined });

  store.dispatch(updateFeatureToggles({ CDN_COOKIES_ENABLED: 'true' }));
  const granted = { outcome: Actions.GET_CDN_DATA_SUCCESS, parameters: { Policy: 'p', Signature: 's' } };
  expect(await refresh()).toEqual(granted);
  expect(await SecureStorage.getCdnUrls(testDomain, 'ann')).toEqual(granted.parameters);

  vi.advanceTimersByTime(55_000);
  expect(await refresh()).toEqual(granted);
  expect(fetch).toHaveBeenCalledOnce();
  vi.advanceTimersByTime(10_000);
  expect(await refresh()).toEqual(granted);
  expect(fetch).toHaveBeenCalledTimes(2);
  // Somebody sets the device's clock back: nobody knows how old they are.
  vi.setSystemTime(0);
  expect(await refresh()).toEqual(granted);
  expect(fetch).toHaveBeenCalledTimes(3);
});

test('an address without parameters and a failed request leave the callers without any', async () => {
  const { store, refresh } = start();
  store.dispatch(updateFeatureToggles({ CDN_COOKIES_ENABLED: 'true' }));
  const fetch = vi.spyOn(CdnApi, 'getCdnData').mockResolvedValueOnce(answer(''));
  expect(await refresh()).toEqual({ outcome: Actions.GET_CDN_DATA_SUCCESS, parameters: undefined });

  store.dispatch(Actions.clearCdnData());
  fetch.mockRejectedValueOnce(new Error('refused'));
  expect(await refresh()).toEqual({ outcome: Actions.GET_CDN_DATA_FAILURE, parameters: undefined });
  expect(store.getState().cdnReducer).toEqual({ stored: false });
});

test('a learner who signs in while the last one’s parameters are on their way gets their own', async () => {
  const { store, actions, refresh } = start();
  store.dispatch(updateFeatureToggles({ CDN_COOKIES_ENABLED: 'true' }));
  let answerLate = (_late: ReturnType<typeof answer>) => {};
  const late = new Promise<ReturnType<typeof answer>>((resolve) => {
    answerLate = resolve;
  });
  const fetch = vi.spyOn(CdnApi, 'getCdnData').mockReturnValueOnce(late).mockResolvedValue(answer('?Policy=own'));
  store.dispatch(Actions.getCdnData());
  await vi.waitFor(() => expect(fetch).toHaveBeenCalled());
  store.dispatch(logoutSuccess());
  expect(actions.at(-1)?.type).toBe(Actions.GET_CDN_DATA_FAILURE);

  store.dispatch(getUserSuccess({ ...testUser, username: 'bob' }));
  answerLate(answer('?Policy=last'));
  await vi.advanceTimersByTimeAsync(0);
  expect((await refresh()).parameters).toEqual({ Policy: 'own' });
});
