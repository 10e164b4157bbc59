import { afterEach, describe, expect, test, vi } from 'vitest';

import type { AdditionalField } from 'App/Mappers/Registration/records';
import { expireAccessTokens } from 'sandbox/account/data';
import { getFieldValues } from 'sandbox/account/userFields';
import { openSignedInStore, signInAt } from 'sandbox/signedInStore';

import { closeNetworkNotice } from '../AppConfig/actions';
import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import { myProfileActions } from '../MyProfileWidget/actions';
import { myProfileWidgetTaskRows } from '../MyProfileWidget/sagas';
import { MyProfileReducerSelectors } from '../MyProfileWidget/selectors';
import { BiometricAuth } from '../Session/BiometricAuth';
import { SecureStorage } from '../Session/SecureStorage';
import { SessionReducerSelectors } from '../Session/selectors';
import {
  changePassword,
  deleteAccount,
  getAccountDeletionRequestData,
  getUserProfileFields,
  updateUserProfileFields,
} from './actions';
import { accountTaskRows } from './sagas';

const open = (username?: string) => openSignedInStore([...accountTaskRows, ...myProfileWidgetTaskRows], { username });

afterEach(async () => {
  vi.useRealTimers();
  vi.restoreAllMocks();
  await BiometricAuth.clearStatusAsync();
});

describe('a change of password', () => {
  const username = 'ethan.walker';
  const openForEthan = async () => {
    const { sandbox, store, ask, person } = await open(username);
    const hash = (password: string) => SecureStorage.hashPassword(sandbox.host, username, password);
    await SecureStorage.updateHashedPassword(sandbox.host, username, await hash('ethan-learns'));
    await SecureStorage.updateBiometricData(sandbox.host, { username, password: 'ethan-learns' });
    const change = (oldPassword: string) =>
      ask((callbacks) => changePassword({ oldPassword, newPassword: 'espresso42', callbacks }));
    const getKept = async () => ({
      digest: await SecureStorage.getHashedPassword(sandbox.host, username),
      biometric: (await SecureStorage.getBiometricData(sandbox.host)).password,
      isDue: SessionReducerSelectors.getLoggedUser(store.getState())?.forceChange,
    });
    return { sandbox, store, person, change, getKept, hash };
  };

  test.each([
    ['enabled', 'espresso42'],
    ['disabled', 'ethan-learns'],
  ])('renews what the device keeps, with the sensor %s and an expired token', async (status, biometric) => {
    const { sandbox, change, getKept, hash } = await openForEthan();
    await BiometricAuth.setStatusAsync(status);
    const before = await getKept();
    await expect(change('a guess')).rejects.toMatchObject({ message: 'The current password is wrong' });
    expect(await getKept()).toEqual(before);

    expireAccessTokens(sandbox.data);
    await change('ethan-learns');
    expect(await getKept()).toEqual({ digest: await hash('espresso42'), biometric, isDue: false });
  });

  test.each([{}, { status: 502 }])(
    'whose answer was lost is heard of when it is asked for again: %o',
    async (gateway) => {
      const { sandbox, store, change, getKept, hash } = await openForEthan();
      const wrong = { message: 'The current password is wrong' };
      store.dispatch(closeNetworkNotice());
      for (const loss of [{ drop: true }, { status: 503 }, { dropAnswer: true, ...gateway }]) {
        await expect(change('a guess')).rejects.toMatchObject(wrong);
        sandbox.disturb('POST /manage/v1/user/password', { ...loss, times: 1 });
        await expect(change('ethan-learns')).rejects.toBeDefined();
      }
      await change('ethan-learns');
      await expect(change('ethan-learns')).rejects.toMatchObject(wrong);
      expect(await getKept()).toMatchObject({ digest: await hash('espresso42'), isDue: false });
    },
  );

  test('stands when the device cannot keep it', async () => {
    const { person, change, getKept } = await openForEthan();
    vi.spyOn(SecureStorage, 'updateHashedPassword').mockRejectedValue(new Error('The keychain is locked'));
    await change('ethan-learns');
    expect(person.password).toBe('espresso42');
    expect((await getKept()).isDue).toBe(false);
  });
});

const openWithFields = async () => {
  const { ask, ...opened } = await open();
  const fields = await ask<readonly AdditionalField[]>(getUserProfileFields);
  const save = (additionalFields: readonly AdditionalField[]) =>
    ask<readonly AdditionalField[]>((callbacks) =>
      updateUserProfileFields({ firstName: 'Marit', lastName: 'Berg', email: '', additionalFields }, callbacks),
    );
  return { ...opened, fields, save, getName: () => SessionReducerSelectors.getUserFullname(opened.store.getState()) };
};

describe('saving the profile', () => {
  test('changes no other field, also after a renewal of the token', async () => {
    const { sandbox, person, fields, save, getName } = await openWithFields();
    const before = getFieldValues(sandbox.data, person);
    expect(before).toMatchObject({ 4: '12-34-5678', 5: '2021-05-04' });
    expireAccessTokens(sandbox.data);
    await save(fields);
    expect(getFieldValues(sandbox.data, person)).toEqual(before);
    expect(sandbox.received('PUT /manage/v1/user/:id').at(-1)?.body).toMatchObject({
      additional_fields: expect.arrayContaining([{ id: '5', value: '2021-05-04 00:00:00' }, { id: '8' }]),
    });
    expect(getName()).toBe('Marit Berg');
  });

  test.each(['GET /manage/v1/user/session', 'GET /manage/v1/user_fields'] as const)(
    'succeeds with what was saved when %s fails afterwards',
    async (endpoint) => {
      const { sandbox, fields, save, getName } = await openWithFields();
      sandbox.disturb(endpoint, { status: 500 });
      const changed = [{ ...fields[0]!, value: 'Barista' }, ...fields.slice(1)];
      expect(await save(changed)).toEqual(changed);
      expect(getName()).toBe('Marit Berg');
    },
  );

  test('fails when the platform says no', async () => {
    const { sandbox, fields, save, getName } = await openWithFields();
    sandbox.disturb('PUT /manage/v1/user/:id', { status: 200, body: { data: { success: false } } });
    await expect(save(fields)).rejects.toMatchObject({ code: 0 });
    expect(getName()).toBe('Mara Lindqvist');
  });
});

test('the days of accepted requests for deletion are kept for their learner', async () => {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 4, 4, 23, 50) });
  const { sandbox, store, ask } = await open();
  const getDays = () => AppConfigReducerSelectors.getAccountDeletionRequests(store.getState());
  const refusal = { code: 0, message: 'Your request is already being looked at' };
  await ask(deleteAccount);
  await expect(ask(deleteAccount)).rejects.toMatchObject(refusal);
  expect(getDays()).toEqual(['2026-05-04']);

  vi.setSystemTime(new Date(2026, 4, 5, 0, 10));
  sandbox.disturb('POST /manage/v1/user/deletion_request', { dropAnswer: true, times: 1 });
  store.dispatch(closeNetworkNotice());
  await expect(ask(deleteAccount)).rejects.toMatchObject({ code: -2 });
  // The learner doesn't know that it has arrived.
  await expect(ask(deleteAccount)).rejects.toMatchObject(refusal);
  expect(getDays()).toEqual(['2026-05-05', '2026-05-04']);

  await signInAt(sandbox, store, 'aiko.tanabe');
  await ask(getAccountDeletionRequestData);
  expect(getDays()).toEqual([]);
});

test('the profile card is filled after a renewal of the token', async () => {
  const { sandbox, store, dispatchUntil } = await open();
  expireAccessTokens(sandbox.data);
  const request = myProfileActions.request({ uidPage: 'page', uidWidget: 'card', query: {}, reason: 'load' });
  await dispatchUntil(request, myProfileActions.types.success, myProfileActions.types.failure);
  expect(MyProfileReducerSelectors.getEntry(store.getState(), 'card')?.data).toMatchObject({ firstName: 'Mara' });
});
