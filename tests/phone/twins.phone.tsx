import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import { afterEach, expect, jest, test } from '@jest/globals';
import { cleanupAsync, fireEvent, screen } from '@testing-library/react-native/pure';
import { OrientationLock } from 'expo-screen-orientation';
import { I18nManager, Platform } from 'react-native';

import { Files } from 'App/Platform/Files';
import { ImageColors } from 'App/Platform/ImageColors';
import { Locales } from 'App/Platform/Locales';
import { Orientation } from 'App/Platform/Orientation';
import { SecureStorage } from 'App/Platform/SecureStorage';
import { ShareSheet } from 'App/Platform/ShareSheet';
import { VideoPlayer } from 'App/Platform/VideoPlayer';
import { WebView } from 'App/Platform/WebView';
import { Icons } from 'App/Theme/Icons';

import { draw } from './device/display';
import { expoModules, firebaseModules, link, nativeModules } from './device/standIns';
import { VideoPlayer as NativePlayer } from './device/VideoPlayer';

const platformFolder = join(__dirname, '..', '..', 'App', 'Platform');
const twins = readdirSync(platformFolder).filter((name) =>
  readdirSync(join(platformFolder, name)).some((file) => file.startsWith('index.web.')),
);

afterEach(cleanupAsync);

test('every twin loads, and with it the packages that it stands on', () => {
  link(firebaseModules);
  expect(twins.length).toBeGreaterThan(30);
  const failures = twins.flatMap((name) => {
    // A twin takes its packages at their first use, which for most is never here.
    const files = readdirSync(join(platformFolder, name)).filter((file) => /^index\.tsx?$/.test(file));
    const source = files.map((file) => readFileSync(join(platformFolder, name, file), 'utf8')).join();
    const packages = source.match(/(?<=from '|import\(')(?!App)[@a-z][^']*/g) ?? [];
    return [`App/Platform/${name}`, ...packages].flatMap((path) => {
      try {
        require(path);
        return [];
      } catch (error) {
        return [`${path}: ${String(error)}`];
      }
    });
  });
  expect(failures).toEqual([]);
});

if (Platform.OS === 'ios') {
  test.each([true, false])('a page shares the cookies of the app unless it is private (%s)', (isPrivate) => {
    draw(<WebView source={{ uri: 'https://id.example.com' }} isPrivate={isPrivate} accessibilityLabel="page" />);
    expect(screen.getByLabelText('page').props).toMatchObject({
      incognito: isPrivate,
      sharedCookiesEnabled: !isPrivate,
      // The package's own store would outlive a logout.
      cacheEnabled: false,
    });
  });
}

test('screens begin where the phone itself begins', () => {
  expect(Icons.get('arrow-left')).toBe('arrow-left');
  jest.spyOn(I18nManager, 'getConstants').mockReturnValue({ isRTL: true, doLeftAndRightSwapInRTL: true });
  expect([Locales.isRightToLeft(), Icons.get('arrow-left')]).toEqual([true, 'arrow-right']);
  jest.restoreAllMocks();
});

const lesson = 'https://acme.example/lesson';

/** As each system tells of it: Android only of the page itself. */
const requests =
  Platform.OS === 'ios'
    ? [
        { url: lesson, isTopFrame: true, navigationType: 'other', isAsked: true, loads: true },
        { url: `${lesson}/frame.pdf`, isTopFrame: false, navigationType: 'other', isAsked: false, loads: true },
        { url: `${lesson}/frame.pdf`, isTopFrame: false, navigationType: 'click', isAsked: true, loads: false },
        { url: 'meeting://join/7', isTopFrame: true, navigationType: 'click', isAsked: true, loads: false },
      ]
    : [
        { url: lesson, isAsked: true, loads: true },
        { url: `${lesson}.pdf`, isAsked: true, loads: false },
        { url: 'meeting://join/7', isAsked: true, loads: false },
      ];

test.each(requests)('$url is asked about: $isAsked, and loads: $loads', ({ isAsked, loads, ...request }) => {
  const shouldLoad = jest.fn((url: string) => !url.endsWith('.pdf'));
  draw(<WebView source={{ uri: lesson }} shouldLoad={shouldLoad} accessibilityLabel="page" />);
  const answer = nativeModules.RNCWebViewModule.shouldStartLoadWithLockIdentifier;
  fireEvent(screen.getByLabelText('page'), 'shouldStartLoadWithRequest', {
    nativeEvent: { ...request, lockIdentifier: 7 },
  });
  expect(shouldLoad.mock.calls).toEqual(isAsked ? [[request.url]] : []);
  expect(answer).toHaveBeenLastCalledWith(loads, 7);
});

test('another app gets a file by the name that the learner knows', async () => {
  const { actionViewIntent } = nativeModules.ReactNativeBlobUtil;
  const { shareAsync } = expoModules.ExpoSharing;
  const uri = `${Files.cacheFolder}/0a1b2c.pdf`;
  await Files.writeText(uri, '%PDF');
  for (const name of [undefined, '0a1b2c.pdf', 'Preis #5%.pdf'])
    await ShareSheet.shareFile(uri, { name, mimeType: 'application/pdf' });
  const shared = Platform.OS === 'android' ? actionViewIntent.mock.calls : shareAsync.mock.calls;
  expect(shared.map(([file]) => String(file).split('/').at(-1))).toEqual([
    '0a1b2c.pdf',
    '0a1b2c.pdf',
    Platform.OS === 'android' ? 'Preis #5%.pdf' : 'Preis%20%235%25.pdf',
  ]);
  expect(await Files.readText(`${Files.cacheFolder}/shared/Preis%20%235%25.pdf`)).toBe('%PDF');
});

test('a phone that cannot stand on its head turns to its other sides, unless it was locked meanwhile', async () => {
  const { lockAsync } = expoModules.ExpoScreenOrientation;
  const { ALL, DEFAULT, PORTRAIT_UP } = OrientationLock;
  lockAsync.mockImplementation(async (sides) => {
    if (sides === ALL) throw Object.assign(new Error('Refused'), { code: 'ERR_UNSUPPORTED_ORIENTATION_LOCK' });
  });
  Orientation.unlockAll();
  await settle();
  Orientation.unlockAll();
  Orientation.lockToPortrait();
  await settle();
  expect(lockAsync.mock.calls).toEqual([[ALL], [DEFAULT], [ALL], [PORTRAIT_UP]]);
});

const settle = () => new Promise((done) => setTimeout(done, 400));

test('a video that waits for data is not taken for paused, one that the system has stopped is', async () => {
  const played = jest.spyOn(NativePlayer.prototype, 'play');
  const [onReady, onPlayingChange] = [jest.fn(), jest.fn()];
  draw(<VideoPlayer uri="https://example.com/welcome.mp4" isPlaying {...{ onReady, onPlayingChange }} />);
  const player = played.mock.contexts[0] as NativePlayer;
  await settle();
  player.setStatus('loading');
  player.pause();
  await settle();
  player.setStatus('readyToPlay');
  player.play();
  expect(onPlayingChange).not.toHaveBeenCalledWith(false);
  player.pause();
  await settle();
  expect(onPlayingChange).toHaveBeenLastCalledWith(false);
  expect(onReady.mock.calls).toEqual([[60]]);
});

test('the colour of a picture that cannot be loaded fails, and is asked for again', async () => {
  const logo = 'https://example.com/logo.png';
  expoModules.ExpoImage.loadAsync.mockRejectedValueOnce(new Error('Failed to load an image'));
  await expect(ImageColors.getAverageColor(logo)).rejects.toThrow('Failed to load');
  expect(await ImageColors.getAverageColor(logo)).toMatch(/^#(f.){3}$/);
});

test('secrets that need a passcode go with it; the others stay, under any name', async () => {
  await Promise.all([
    SecureStorage.setItem('https://example.com/é', 'token'),
    SecureStorage.setItem('finger', 'password', { needsPasscode: true }),
  ]);
  expect(await SecureStorage.getItem('finger')).toBe('password');
  expoModules.ExpoLocalAuthentication.getEnrolledLevelAsync.mockResolvedValueOnce(0);
  expect(await SecureStorage.getItem('finger')).toBeNull();
  expect(await SecureStorage.getAllNames()).toEqual(['https://example.com/é']);
  expect(await SecureStorage.getItem('https://example.com/é')).toBe('token');
});
