import { beforeEach, expect, test, vi } from 'vitest';

import { register } from 'App/Api/RegistrationApi';
import type { RegistrationRequest, RegistrationResponse } from 'App/Mappers/Registration/records';
import { StartupNavigatorHelper } from 'App/Navigation/StartupNavigatorHelper';
import { SystemAlert } from 'App/Platform/SystemAlert';
import { setAliasDomain } from 'App/Store/AppConfig/actions';
import { visitorCall } from 'App/Store/core/platformCall';
import * as Actions from 'App/Store/Registration/actions';
import { registrationTaskRows } from 'App/Store/Registration/sagas';
import { logoutSuccess } from 'App/Store/Session/actions';
import { SecureStorage } from 'App/Store/Session/SecureStorage';

import type { Sandbox } from '../server';
import { openSignedInStore } from '../signedInStore';
import { siteData } from '../site/data';
import { accountData } from './data';

const REGISTER = 'POST /manage/v1/user/register';
const QUICK = 'POST /manage/v1/user/quick_registration';

beforeEach(() => {
  vi.spyOn(StartupNavigatorHelper.getInstance(), 'isInCurrentStack').mockReturnValue(true);
  return () => vi.restoreAllMocks();
});

const getSettings = ({ data }: Sandbox) => data(siteData).bootstrap.settings.registration_settings;

const openAsVisitor = async (prepare?: (sandbox: Sandbox) => void) => {
  const client = await openSignedInStore(registrationTaskRows, { prepare });
  client.store.dispatch(logoutSuccess());
  client.store.dispatch(setAliasDomain(client.sandbox.address));
  return client;
};

const consents = {
  policy: { policyId: '3', answer: true, subPolicies: [{ subPolicyId: '31', answer: true, mandatory: true }] },
  termsConditions: { id: '7', answer: true },
};

const nadia: RegistrationRequest = {
  ...consents,
  userId: 'nadia',
  email: 'nadia@tidewell.example',
  firstname: 'Nadia',
  lastname: 'Rahman',
  password: 'crema2go',
  language: 'english',
  branchCode: 'LEEDS',
  userFields: [
    { id: '1', type: 'textfield', value: '05-04-2025' },
    { id: '3', type: 'dropdown', value: '2' },
    { id: '5', type: 'date', value: '05-04-2025' },
  ],
};

test.each([
  ['tree_drop', ['Hamburg factory', 'Leeds service centre', 'Milan works'], 0],
  ['tree_man', [], 11],
])(
  'the form for branches of the kind %s gets its texts, and branches or fields',
  async (type, branches, fieldCount) => {
    const { store, ask } = await openAsVisitor((sandbox) => {
      getSettings(sandbox).registration_code_usage.registration_code_type = type;
    });
    await ask(Actions.initRegistration);
    const { registrationReducer, policyReducer, termsAndConditionsReducer } = store.getState();
    expect(registrationReducer.dropdownBranchCodeValues.map(({ label }) => label)).toEqual(branches);
    expect(registrationReducer.additionalFields).toHaveLength(fieldCount);
    expect([policyReducer.policy?.policyData.policyId, termsAndConditionsReducer.termsAndConditions?.id]).toEqual([
      '3',
      '7',
    ]);
  },
);

test('a registration goes out in the platform’s form, and is refused field by field the second time', async () => {
  const { sandbox, ask } = await openAsVisitor();
  const send = () => ask<RegistrationResponse>((callbacks) => visitorCall(register)(nadia, callbacks));
  expect(await send()).toEqual({ message: [], confirmationNeeded: true });
  expect(sandbox.received(REGISTER)[0]?.body).toMatchObject({
    policy: { id: '3', answer: 1, sub_policies: [{ id: '31', answer: 1 }] },
    termsConditions: { id: '7 ', answer: 1 },
    user_fields: [
      { id: '1', value: '05-04-2025' },
      { id: '3', value: '2' },
      { id: '5', value: '2025-05-04' },
    ],
  });
  expect((await send()).message.map(({ field }) => field)).toEqual(['userid', 'email']);

  sandbox.disturb(REGISTER, { status: 400, body: {} });
  expect((await send()).message).toEqual([{ message: expect.stringMatching(/error/i) }]);
});

test('a learner’s fields come with their values, days in the form’s order', async () => {
  const { sandbox, ask } = await openSignedInStore(registrationTaskRows);
  const data = ['2021-03-05 00:00:00', '0000-00-00', null].map((value, id) => ({ id, type: 'date', value }));
  sandbox.disturb('GET /manage/v1/user_fields', {
    status: 200,
    body: { data: [...data, { id: 3, type: 'textfield', value: '2021-03-05' }] },
  });
  const fields = await ask<{ value?: string | undefined }[]>((callbacks) =>
    Actions.getAdditionalFields('MILAN', callbacks),
  );
  expect(fields.map(({ value }) => value)).toEqual(['03-05-2021', undefined, undefined, '2021-03-05']);
});

const openQuickForm = async (prepare?: (sandbox: Sandbox) => void) => {
  const client = await openAsVisitor((sandbox) => {
    getSettings(sandbox).options.allow_quick_registration = true;
    prepare?.(sandbox);
  });
  const send = (request: object = consents) =>
    client.ask<RegistrationResponse>((callbacks) =>
      Actions.quickRegister({ email: 'ben@tidewell.example', ...request }, callbacks),
    );
  return { ...client, send };
};

test('a quick registration signs the newcomer in, and keeps only a digest of the password', async () => {
  const { store, sandbox, send } = await openQuickForm((platform) => {
    Object.assign(platform.data(siteData).bootstrap, { policy_id: 0, tc_id: 0 });
  });
  await send({});
  expect(sandbox.received(QUICK)[0]?.body).toEqual({
    email: 'ben@tidewell.example',
    policy: { answer: 0, sub_policies: false },
    termsConditions: { answer: 0 },
    privacy_policy: 'off',
  });
  const { username = '', password = '' } = sandbox.data(accountData).people.at(-1) ?? {};
  expect(store.getState().sessionReducer).toMatchObject({
    user: { username },
    isLoggedIn: false,
    totalNumberOfSteps: 2,
    isInlineNotificationPasswordSentViaEmailVisible: true,
  });
  expect(await SecureStorage.getHashedPassword(sandbox.host, username)).toBe(
    await SecureStorage.hashPassword(sandbox.host, username, password),
  );
  expect(JSON.stringify(store.getState())).not.toContain(password);
});

test('a newcomer who loses the connection after a quick registration needs no other to be signed in', async () => {
  vi.spyOn(SystemAlert, 'show').mockImplementation(({ buttons }) => buttons[0]?.onPress?.());
  const { store, sandbox, send } = await openQuickForm();
  sandbox.disturb('GET /manage/v1/user/session', { drop: true, times: 1 });
  await send();
  expect(store.getState().sessionReducer.user?.email).toBe('ben@tidewell.example');
  expect(sandbox.received(QUICK)).toHaveLength(1);
});

test.each<[string, (sandbox: Sandbox) => void]>([
  ['an administrator has to agree', (sandbox) => void (getSettings(sandbox).registration_type = 'moderate')],
  [
    'the sign-in fails',
    (sandbox) =>
      sandbox.disturb('GET /manage/v1/user/session', { status: 500, when: () => sandbox.received(QUICK).length > 0 }),
  ],
])('a quick registration is a success without a session when %s', async (_case, prepare) => {
  const { store, send } = await openQuickForm(prepare);
  expect((await send()).message).toEqual([]);
  expect(store.getState().sessionReducer.user).toBeUndefined();
});
