// The client in an edition with Firebase's keys: each test begins where the one before it ended.
import { expect, test } from '@jest/globals';
import { DeviceEventEmitter } from 'react-native';

import { openLoginScreen, press, sandbox, see, signIn } from './client';
import { firebaseModules, link } from './device/standIns';

const {
  NativeRNFBTurboAnalytics: analytics,
  NativeRNFBTurboCrashlytics: crashlytics,
  NativeRNFBTurboMessaging: messaging,
} = firebaseModules;

const toMessage = (url: string) => ({ messageId: url, data: { type: 'deeplink', url } });

const getRequests = (course: number) => sandbox.requests.filter((request) => request.endsWith(`/courses/${course}`));

link(firebaseModules);

test('the message that started the app opens its page after the sign-in', async () => {
  messaging.getInitialNotification.mockResolvedValueOnce(toMessage('mivora://pages/102'));
  await openLoginScreen();
  await signIn();
  await press("Don't allow");
  await press('Not now');
  await see('Your first weeks');
});

test('a message moves the learner when it is pressed, not when it arrives', async () => {
  DeviceEventEmitter.emit('rnfb_messaging_message_received', toMessage('mivora://course/13'));
  DeviceEventEmitter.emit('rnfb_messaging_notification_opened', toMessage('mivora://course/12'));
  await see('Espresso from bean to cup');
  expect([getRequests(12), getRequests(13)]).toEqual([[expect.any(String)], []]);
});

test('the service hears of the screens, and of where errors happen', () => {
  expect(analytics.logEvent).toHaveBeenCalledWith('OPENED_SCREEN', expect.anything());
  expect(crashlytics.setAttributes).toHaveBeenCalledWith(
    expect.objectContaining({ platform_url: expect.any(String), device_language: 'en' }),
  );
});
