// Turns what the presets give into something nearer to a phone. Runs before each test file.
import { afterEach, jest } from '@jest/globals';
import { Component } from 'react';
import { AccessibilityInfo, TextInput, UIManager } from 'react-native';

import { takeComplaints, watchConsole } from './complaints';
import { expoModules, link, nativeModules } from './standIns';

// The presets put empty shells in place of these; the real ones check and convert what they are given.
jest.unmock('react-native/Libraries/Components/View/View');
jest.unmock('react-native/Libraries/Components/View/ViewNativeComponent');
jest.unmock('react-native/Libraries/Text/Text');
jest.unmock('react-native/Libraries/Linking/Linking');
jest.unmock('react-native/Libraries/AppState/AppState');

jest.mock('expo/src/environment/ExpoGo', () => ({
  isRunningInExpoGo: () => false,
  getExpoGoProjectConfig: () => null,
}));
// MMKV keeps to memory by itself under Jest.
jest.mock('react-native-nitro-modules', () => ({}));
// The package's own stand-in wins over ours, and answers every digest with ''.
jest.mock('expo-crypto/build/ExpoCrypto', () => {
  const { createHash, randomFillSync } = require('node:crypto');
  return {
    digestStringAsync: async (algorithm: string, text: string) =>
      createHash(algorithm.replace('-', '')).update(text).digest('hex'),
    getRandomValues: randomFillSync,
  };
});

for (const [name, standIn] of Object.entries(expoModules)) {
  globalThis.expo.modules[name] = { __expo_module_name__: name, ...standIn };
}
link(nativeModules);

// The native stack asks whether its views are there.
jest.mocked(UIManager.getViewManagerConfig).mockReturnValue({ Commands: {} });

// The preset answers `false`, and so every message would be gone at once.
jest.mocked(AccessibilityInfo.getRecommendedTimeoutMillis).mockImplementation(async (ms) => ms);

// The preset's text field lacks this method of the real one.
Object.assign(TextInput.prototype, { setSelection: () => {} });

// The preset's views lack this one; without a layout they have no height.
Object.assign(Component.prototype, { getBoundingClientRect: () => ({ height: 0 }) });

// The package's stand-in moves a folder into its destination; phones do that only when the destination exists.
const { prototype: folders } = require('../../../node_modules/expo-file-system/mocks/FileSystem').FileSystemDirectory;
const { resolveDestination } = folders;
folders.resolveDestination = function (destination: { exists: boolean; uri: string }) {
  return destination.exists ? resolveDestination.call(this, destination) : destination.uri.replace(/\/$/, '');
};

const remove = (owner: object, ...names: string[]) => names.forEach((name) => Reflect.deleteProperty(owner, name));

// What Node has and Hermes lacks.
remove(Array.prototype, 'toSorted');
remove(globalThis, 'crypto');
remove(Intl, 'PluralRules', 'RelativeTimeFormat', 'ListFormat', 'DisplayNames', 'Locale', 'Segmenter');

// React Native's network classes in place of Node's, then Expo's additions to them: the order of a real start.
remove(globalThis, 'fetch', 'Headers', 'Request', 'Response');
require('react-native/Libraries/Core/setUpXHR');
// The first look at `Headers` installs React Native's `fetch`, which would replace Expo's later.
Reflect.get(globalThis, 'Headers');
const { URL, URLSearchParams } = require('expo/src/winter/url');
Object.assign(globalThis, { URL, URLSearchParams, fetch: require('expo/src/winter/fetch').fetch });
require('expo/src/winter/AbortSignal').installAbortSignalPatch(AbortSignal);

// As in the browser journeys, what fails by chance gets a second try where nobody watches.
if (process.env.CI) jest.retryTimes(1, { logErrorsBeforeRetry: true });

watchConsole();
afterEach(() => {
  const complaints = takeComplaints();
  if (complaints.length) throw new Error(complaints.join('\n\n'));
});
