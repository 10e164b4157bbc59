// The twins that stand on Firebase: first in an edition without its keys, then in one that has them.
import { beforeAll, describe, expect, jest, test } from '@jest/globals';
import { DeviceEventEmitter, PermissionsAndroid, Platform } from 'react-native';

import { Analytics } from 'App/Platform/Analytics';
import { CrashReports } from 'App/Platform/CrashReports';
import { PerformanceTraces } from 'App/Platform/PerformanceTraces';
import { PushMessages } from 'App/Platform/PushMessages';
import { RemoteConfig } from 'App/Platform/RemoteConfig';

import { takeComplaints } from './device/complaints';
import { firebaseModules, link } from './device/standIns';

const {
  NativeRNFBTurboAnalytics: analytics,
  NativeRNFBTurboConfig: config,
  NativeRNFBTurboCrashlytics: crashlytics,
  NativeRNFBTurboMessaging: messaging,
  NativeRNFBTurboPerf: perf,
} = firebaseModules;

const settle = () => new Promise((done) => setTimeout(done, 50));

/** A push message as it comes from the service. */
const toWire = (messageId: string) => ({
  messageId,
  notification: { title: 'New course', body: 'Espresso' },
  data: { type: 'deeplink', url: `mivora://course/${messageId}` },
});

/** Starts to watch as a release does, whose engine tells of every rejection that nobody handles. */
const watchAsRelease = () => {
  const enablePromiseRejectionTracker =
    jest.fn<(options: { onUnhandled: (id: number, reason: Error) => void }) => void>();
  Object.assign(globalThis, { __DEV__: false, HermesInternal: { enablePromiseRejectionTracker } });
  CrashReports.watch();
  Object.assign(globalThis, { __DEV__: true, HermesInternal: undefined });
  return (error: Error) => enablePromiseRejectionTracker.mock.lastCall?.[0].onUnhandled(1, error);
};

test('without keys nothing is started, and the console shows what went wrong', async () => {
  expect([PushMessages.isAvailable(), CrashReports.isAvailable()]).toEqual([false, false]);
  expect([await PushMessages.requestPermission(), await PushMessages.getToken()]).toEqual([false, null]);
  expect(await PushMessages.getInitialMessage()).toBeNull();
  PushMessages.addMessageListener(() => {})();
  PushMessages.addOpenedListener(() => {})();
  Analytics.logEvent('OPENED_SCREEN', { screen: 'LOGIN' });
  const trace = PerformanceTraces.start('all_channels');
  trace.setAttribute('originalDomain', 'learn.example.com');
  trace.stop();
  await RemoteConfig.init();
  CrashReports.setAttributes({ user_level: 'user' });
  watchAsRelease()(new Error('Lost'));
  expect(takeComplaints()).toEqual([expect.stringContaining('Error: Lost')]);
});

describe('with keys', () => {
  beforeAll(() => link(firebaseModules));

  test('a message is told once, whether the client is in use, out of view or started by it', async () => {
    const toMessage = (id: string) => ({ title: 'New course', body: 'Espresso', data: toWire(id).data });
    const tell = async (event: string, id: string) => {
      DeviceEventEmitter.emit(`rnfb_messaging_${event}`, toWire(id));
      await settle();
    };
    messaging.getInitialNotification.mockResolvedValueOnce(toWire('1'));
    const [onMessage, onOpened] = [jest.fn(), jest.fn()];
    const endMessages = PushMessages.addMessageListener(onMessage);
    PushMessages.addOpenedListener(onOpened);
    await tell('notification_opened', '1');
    await tell('message_received', '2');
    endMessages();
    await tell('message_received', '3');
    await tell('notification_opened', '4');
    expect(await PushMessages.getInitialMessage()).toEqual(toMessage('1'));
    expect([onMessage.mock.calls, onOpened.mock.calls]).toEqual([[[toMessage('2')]], [[toMessage('4')]]]);
  });

  test('each system asks in its own way whether it may show messages', async () => {
    const ask = jest.spyOn(PermissionsAndroid, 'request');
    const answer = (isGranted: boolean) => {
      ask.mockResolvedValueOnce(isGranted ? 'granted' : 'denied');
      messaging.requestPermission.mockResolvedValueOnce(isGranted ? 1 : 0);
      return PushMessages.requestPermission();
    };
    expect([await answer(true), await answer(false)]).toEqual([true, false]);
    expect(ask).toHaveBeenCalledTimes(Platform.OS === 'android' ? 2 : 0);
    expect(await PushMessages.getToken()).toBe('push-token');
  });

  test('events and traces fit into what the service takes', () => {
    Analytics.logEvent('StartupNavigatorHelper_navigateTo_screen_is_not_in_the_stack', {
      screen: 'x'.repeat(120),
      isOffline: true,
      items: 3,
    });
    expect(analytics.logEvent).toHaveBeenCalledWith('StartupNavigatorHelper_navigateTo_screen', {
      screen: 'x'.repeat(100),
      isOffline: 'true',
      items: 3,
    });

    const trace = PerformanceTraces.start('all_channels');
    trace.setAttribute('originalDomain', 'learn.example.com');
    trace.stop();
    expect(perf.startTrace).toHaveBeenCalledWith(expect.anything(), 'all_channels');
    expect(perf.stopTrace).toHaveBeenCalledWith(expect.anything(), {
      metrics: {},
      attributes: { originalDomain: 'learn.example.com' },
    });
  });

  test('uncaught errors are reported once each and still reach React Native', async () => {
    const { ErrorUtils: errors } = globalThis as unknown as {
      ErrorUtils: Record<
        'getGlobalHandler' | 'setGlobalHandler',
        (...inputs: unknown[]) => (...inputs: unknown[]) => void
      >;
    };
    const reactNative = jest.fn();
    errors.setGlobalHandler(reactNative);
    const reject = watchAsRelease();
    const fail = async (message: string) => {
      errors.getGlobalHandler()(new Error(message), true);
      await settle();
    };
    await fail('First');
    await fail('Second');
    reject(new Error('Lost'));
    await settle();
    takeComplaints();
    expect(crashlytics.recordErrorPromise.mock.calls.map(([error]) => error)).toMatchObject([
      { message: 'First' },
      { message: 'Second' },
      { message: 'Lost' },
    ]);
    expect(reactNative.mock.calls).toEqual([
      [new Error('First'), true],
      [new Error('Second'), true],
    ]);

    CrashReports.setAttributes({ user_level: 'user' });
    expect(crashlytics.setAttributes).toHaveBeenCalledWith({ user_level: 'user' });
  });

  test('the values of the remote configuration hold at once and at the next start', async () => {
    const values = { READER_MODE_ENABLED: { value: 'true', source: 'remote' } };
    config.fetchAndActivate.mockResolvedValueOnce({ result: true, constants: { values } });
    await RemoteConfig.init();
    expect(RemoteConfig.get('READER_MODE_ENABLED')).toBe(true);
    config.fetchAndActivate.mockRejectedValueOnce(new Error('Out of reach'));
    await RemoteConfig.init();
    expect(RemoteConfig.get('READER_MODE_ENABLED')).toBe(true);
  });
});
