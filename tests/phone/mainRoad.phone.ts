// One learner's way through one running client: each test begins where the one before it ended.
import { expect, test } from '@jest/globals';
import { DeviceEventEmitter, Platform } from 'react-native';

import { mara, openLink, openLoginScreen, press, pressBackKey, sandbox, see, seeNo, signIn } from './client';
import { outside } from './device/outside';
import { expoModules, nativeModules } from './device/standIns';

const signOut = async () => {
  await press('Menu');
  await press('Mara Lindqvist');
  await press('Log out');
  await see('Username');
};

/** What the learner does in the system's browser. Answers the address by which the page returns to the app. */
const fillInProviderPage = async (url: string) => {
  const answer = await outside.fetch(url, {
    method: 'POST',
    headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
    body: new URLSearchParams({ ...mara, action: 'sign-in' }).toString(),
    redirect: 'manual',
  });
  return answer.headers.get('location') ?? '';
};

test('from the introduction to the home page, past a wrong password', async () => {
  await openLoginScreen();
  await signIn({ ...mara, password: 'wrong' });
  await press('Allow');
  await see(/^Wrong credentials/);
  await signIn();
  await press('Allow');
  await press('Not now');
  await see(/^\d+ items$/);
  expect(sandbox.requests).toContain('POST /manage/v1/user/login');
});

if (Platform.OS === 'android') {
  test('the back key closes the filters', async () => {
    await press('Filters');
    await see('Sort by');
    pressBackKey();
    await seeNo('Sort by');
    await see('My learning');
  });
}

test('a link opens its page', async () => {
  openLink('mivora://pages/102');
  await see('Your first weeks');
  await seeNo('My learning');
});

test('after a logout no page knows the learner, and the finger signs in', async () => {
  expect(nativeModules.Networking.clearCookies).not.toHaveBeenCalled();
  await signOut();
  expect(nativeModules.Networking.clearCookies).toHaveBeenCalled();
  await press(/^Sign in with (Touch ID|biometric credentials)$/i);
  await press('Not now');
  await see('My learning');
});

test("a provider's page in the system's browser signs in", async () => {
  const { openAuthSessionAsync, openBrowserAsync } = expoModules.ExpoWebBrowser;
  if (Platform.OS === 'ios') {
    openAuthSessionAsync.mockImplementationOnce(async (url) => ({
      type: 'success',
      url: await fillInProviderPage(String(url)),
    }));
  } else {
    openBrowserAsync.mockImplementationOnce(async (url) => {
      openLink(await fillInProviderPage(String(url)));
      DeviceEventEmitter.emit('appStateDidChange', { app_state: 'active' });
      return { type: 'opened' };
    });
  }
  await signOut();
  await press(/Auth0/);
  await see('My learning');
});
