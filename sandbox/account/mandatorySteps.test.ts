import { beforeEach, expect, test, vi } from 'vitest';

import { createDeepLinkData } from 'App/Navigation/DeepLinks';
import { Screen } from 'App/Navigation/Screens';
import { StartupNavigatorHelper } from 'App/Navigation/StartupNavigatorHelper';
import { guardWork } from 'App/Navigation/unfinishedWork';
import { SystemAlert } from 'App/Platform/SystemAlert';
import {
  resumeRequests,
  setMaintenanceMode,
  setOfflineMode,
  setOnlineMode,
  startDeepLinkProcess,
} from 'App/Store/AppConfig/actions';
import { appConfigTaskRows } from 'App/Store/AppConfig/sagas';
import { storeAction } from 'App/Store/core/action';
import { taskRow } from 'App/Store/core/taskRow';
import { abortCurrentStepPostLogin, getUserSuccess, goToNextStepPostLogin, logout } from 'App/Store/Session/actions';
import { sessionTaskRows } from 'App/Store/Session/sagas';
import { handlePostLoginFlow } from 'App/Store/StartUp/postLoginFlow';

import { findPersonByName } from '../identity/data';
import { makeGate } from '../makeGate';
import type { Sandbox } from '../server';
import { openSignedInStore } from '../signedInStore';
import { siteData } from '../site/data';

const { WELCOME, POST_LOGIN_CHANGE_PASSWORD, ADDITIONAL_USER_FIELDS, POLICY, TERMS_AND_CONDITIONS, LOADER } = Screen;
const CHECK = 'GET /manage/v1/policy/track/check';

beforeEach(() => () => vi.restoreAllMocks());

/** A learner who stayed signed in; `enter` ends when the start may go on. */
const open = async (username: string, prepare?: (sandbox: Sandbox) => void) => {
  const navigator = StartupNavigatorHelper.getInstance();
  vi.spyOn(navigator, 'isInCurrentStack').mockReturnValue(true);
  const navigateTo = vi.spyOn(navigator, 'navigateTo').mockReturnValue();
  const alert = vi.spyOn(SystemAlert, 'show').mockReturnValue();
  const { store, sandbox } = await openSignedInStore(
    [...sessionTaskRows, ...appConfigTaskRows, taskRow({ on: 'ENTER', run: () => handlePostLoginFlow() })],
    {
      username,
      prepare,
    },
  );
  return {
    store,
    sandbox,
    alert,
    navigateTo,
    enter: () => new Promise<void>((onEnd) => store.dispatch({ ...storeAction('ENTER'), onEnd })),
    getScreens: () => navigateTo.mock.calls.map(([{ name }]) => name),
    getSession: () => store.getState().sessionReducer,
  };
};

test.each([
  ['ethan.walker', [POST_LOGIN_CHANGE_PASSWORD]],
  ['kwame.boateng', [ADDITIONAL_USER_FIELDS]],
  ['anneke.devries', [POLICY]],
  ['gabriel.santos', [TERMS_AND_CONDITIONS]],
  ['mateusz.zielinski', [POST_LOGIN_CHANGE_PASSWORD, ADDITIONAL_USER_FIELDS, POLICY, TERMS_AND_CONDITIONS]],
])('%s is kept from the home page until the last step is taken', async (username, steps) => {
  const { store, enter, getScreens, getSession } = await open(username);
  await enter();
  for (const [index] of steps.entries()) {
    store.dispatch(goToNextStepPostLogin());
    expect(getSession()).toMatchObject({
      isLoggedIn: false,
      currentNumberOfSteps: index + 1,
      totalNumberOfSteps: steps.length,
    });
  }
  store.dispatch(goToNextStepPostLogin());
  expect(getScreens()).toEqual([WELCOME, ...steps, LOADER]);
  store.dispatch(goToNextStepPostLogin());
  await vi.waitUntil(() => getSession().isLoggedIn);
});

test('a missing name is asked for, also where other fields may stay empty', async () => {
  const { store, enter, navigateTo } = await open('kwame.boateng', ({ data }) => {
    data(siteData).bootstrap.settings.request_mandatory_fields_completion = false;
    findPersonByName(data, 'kwame.boateng').lastName = '';
  });
  await enter();
  store.dispatch(goToNextStepPostLogin());
  expect(navigateTo).toHaveBeenLastCalledWith({
    name: ADDITIONAL_USER_FIELDS,
    params: { firstnameMandatory: false, lastnameMandatory: true, fieldsMandatory: false },
  });
});

test.each([
  ['giving up', abortCurrentStepPostLogin(), [Screen.LOGIN]],
  ['a logout', logout({ avoidLogoutApi: true }), [Screen.LOGIN]],
  ['maintenance', setMaintenanceMode(true), [Screen.LOGIN, Screen.ACCESS_DENIED]],
])('%s ends the steps and the session', async (_case, action, screens) => {
  const { store, enter, getScreens, getSession } = await open('gabriel.santos');
  await enter();
  store.dispatch(action);
  store.dispatch(goToNextStepPostLogin());
  await vi.waitFor(() => expect(getScreens()).toEqual([WELCOME, ...screens]));
  expect(getSession()).toMatchObject({ user: undefined, isLoggedIn: false });
});

test('a new run of the flow takes the place of the one that waits', async () => {
  const { store, enter, getScreens } = await open('gabriel.santos');
  await enter();
  await enter();
  store.dispatch(goToNextStepPostLogin());
  expect(getScreens()).toEqual([WELCOME, WELCOME, TERMS_AND_CONDITIONS]);
});

test.each([
  [{ status: 403 }, [Screen.LOGIN], 1],
  [{ status: 401 }, [Screen.LOGIN], 0],
  [{ status: 503, body: { code: 9001 } }, [Screen.LOGIN, Screen.ACCESS_DENIED], 0],
])('a policy check that fails with %j lets nobody in', async (failure, screens, alerts) => {
  const { sandbox, enter, alert, getScreens, getSession } = await open('mara.lindqvist');
  sandbox.disturb(CHECK, failure);
  await enter();
  expect(getScreens()).toEqual(screens);
  expect(alert).toHaveBeenCalledTimes(alerts);
  expect(getSession().user).toBeUndefined();
});

test('steps that come late wait until a test is over', async () => {
  const { sandbox, enter, getScreens } = await open('anneke.devries');
  const answer = makeGate();
  sandbox.disturb(CHECK, { until: answer.isOpen });
  void enter();
  const lesson = guardWork(() => expect.fail('She has asked for nothing'));
  answer.open();
  await new Promise((resolve) => setTimeout(resolve, 700));
  expect(getScreens()).toEqual([]);
  lesson.end();
  await vi.waitFor(() => expect(getScreens()).toEqual([WELCOME]));
});

test('offline mode takes no step up, and the return from it does', async () => {
  const { store, sandbox, enter, getScreens } = await open('anneke.devries');
  const answer = makeGate();
  sandbox.disturb(CHECK, { until: answer.isOpen });
  void enter();
  store.dispatch(setOfflineMode());
  answer.open();
  await new Promise((resolve) => setTimeout(resolve, 300));
  expect(getScreens()).toEqual([]);
  store.dispatch(setOnlineMode());
  await vi.waitFor(() => expect(getScreens()).toEqual([WELCOME]));
});

test('a step that is due since the last visit shows although the first question for it fails', async () => {
  const { store, sandbox, enter, getScreens, getSession } = await open('gabriel.santos');
  const { user } = getSession();
  store.dispatch(getUserSuccess({ ...user!, needTermsAndConditionsAccept: { needUpdate: false } }));
  sandbox.disturb('GET /manage/v1/user/session', { status: 503, times: 1 });
  await enter();
  store.dispatch(resumeRequests());
  await vi.waitFor(() => expect(getScreens()).toEqual([WELCOME]));
});

test.each(['GET /manage/v1/user/session', CHECK] as const)(
  'a link that has started the client opens at once although %s fails',
  async (endpoint) => {
    const { store, sandbox, enter, getScreens } = await open('mara.lindqvist');
    const openContent = vi.spyOn(StartupNavigatorHelper.getInstance(), 'dispatch').mockReturnValue();
    store.dispatch(startDeepLinkProcess(createDeepLinkData('mivora://playlist/201')!));
    sandbox.disturb(endpoint, { status: 503 });
    await enter();
    expect([getScreens(), openContent.mock.calls.length]).toEqual([[Screen.PAGE_SCREEN], 1]);
  },
);

test.each([429, 500, 503])('a policy check that fails with %d refuses nobody, and is made again', async (status) => {
  const { store, sandbox, enter, alert, getScreens, getSession } = await open('anneke.devries');
  sandbox.disturb(CHECK, { status, times: 1 });
  await enter();
  expect([getScreens(), alert.mock.calls.length, getSession().isLoggedIn]).toEqual([[], 0, true]);
  store.dispatch(resumeRequests());
  await vi.waitFor(() => expect(getScreens()).toEqual([WELCOME]));
});
