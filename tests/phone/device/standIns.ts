// What Swift and Kotlin would answer. A native package without a stand-in fails with "Cannot find native module 'X'"
// or "'X' could not be found": give X a line in the first or the second table, with the functions that are called.
import { jest } from '@jest/globals';
import { NativeModules, Platform } from 'react-native';

import { ExpoFetchModule, Networking } from './network';
import { outside } from './outside';
import { VideoPlayer } from './VideoPlayer';

const answers = <Answer>(answer?: Answer) => jest.fn(async (..._inputs: unknown[]) => answer);
const does = () => jest.fn();

const keychain = new Map<string, string>();

/** Modules of Expo, by the name that they give to `requireNativeModule`. */
export const expoModules = {
  ExponentConstants: { manifest: outside.manifest, executionEnvironment: 'bare' },
  ExpoApplication: {
    applicationId: outside.manifest.android?.package,
    nativeApplicationVersion: outside.manifest.version,
    nativeBuildVersion: '1',
  },
  ExpoDevice: {
    osVersion: '16',
    brand: 'Sample',
    modelName: 'Phone',
    deviceType: 1,
    platformApiLevel: Platform.select({ android: 36 }),
  },
  ExpoFetchModule,
  ExpoImage: {
    Image: Object,
    prefetch: answers(true),
    loadAsync: answers({ release: does() }),
    generateThumbhashAsync: answers('PwgCBwAAAAAAAAAAAAAAAAAAAAAAAAAA'),
  },
  ExpoImageManipulator: {},
  ExpoLightSensor: {},
  ExpoLocalAuthentication: {
    hasHardwareAsync: answers(true),
    isEnrolledAsync: answers(true),
    getEnrolledLevelAsync: answers(3),
    supportedAuthenticationTypesAsync: answers([1]),
    authenticateAsync: answers({ success: true }),
  },
  ExpoMediaLibraryNext: { Asset: Object, Album: Object, Query: Object },
  ExpoScreenCapture: {
    preventScreenCapture: answers(),
    allowScreenCapture: answers(),
    enableAppSwitcherProtection: answers(),
    disableAppSwitcherProtection: answers(),
  },
  ExpoScreenOrientation: { lockAsync: answers(), getOrientationAsync: answers(1) },
  ExpoSecureStore: {
    getValueWithKeyAsync: async (name: string) => keychain.get(name) ?? null,
    setValueWithKeyAsync: async (secret: string, name: string) => void keychain.set(name, secret),
    deleteValueWithKeyAsync: async (name: string) => void keychain.delete(name),
  },
  ExpoSharing: { shareAsync: answers() },
  ExpoVideo: { VideoPlayer, VideoThumbnail: Object },
  ExpoWebBrowser: {
    openBrowserAsync: answers({ type: 'opened' }),
    openAuthSessionAsync: answers<{ type: string; url?: string }>({ type: 'cancel' }),
    dismissAuthSession: does(),
    dismissBrowser: answers(),
  },
};

const linking = {
  getInitialURL: answers(null),
  canOpenURL: answers(true),
  openURL: answers(),
};
type PickerAnswer = { action: string; timestamp?: number };
const window = { width: 390, height: 844, scale: 3, fontScale: 1 };

/** Modules of React Native and of other packages, by the name that they give to `TurboModuleRegistry`. */
export const nativeModules = {
  Adjust: {},
  AdjustEventEmitter: {},
  AppState: { getConstants: () => ({ initialAppState: 'active' }), getCurrentAppState: does() },
  DeviceEventManager: { invokeDefaultBackPressHandler: does() },
  DeviceInfo: { getConstants: () => ({ Dimensions: { window, screen: window } }) },
  ImageLoader: {
    getSize: answers(Platform.select<unknown>({ ios: [320, 240], android: { width: 320, height: 240 } })),
  },
  IntentAndroid: linking,
  LinkingManager: linking,
  Networking,
  ReactNativeBlobUtil: {
    getConstants: () => ({}),
    fetchBlob: does(),
    fetchBlobForm: does(),
    excludeFromBackupKey: answers(),
    actionViewIntent: jest.fn(async (_path: string, _type: string, chooserTitle: string | null) => {
      if (chooserTitle !== null) throw new Error('Only an activity may start another without FLAG_ACTIVITY_NEW_TASK');
    }),
  },
  ReactNativeFs: {
    getConstants: () => ({ TemporaryDirectoryPath: '/tmp' }),
    mkdir: answers(),
    writeFile: answers(),
    unlink: answers(),
  },
  ReactNativeStaticServer: {
    getConstants: () => ({}),
    onServerEvent: does(),
    getOpenPort: answers(50_123),
    start: answers(),
    stop: answers(),
  },
  RNCDatePicker: { open: answers<PickerAnswer>({ action: 'dismissedAction' }) },
  RNCMaterialDatePicker: {},
  RNCMaterialTimePicker: {},
  RNCTimePicker: { open: answers<PickerAnswer>({ action: 'dismissedAction' }) },
  RNCWebViewModule: { shouldStartLoadWithLockIdentifier: does() },
  RNGoogleSignin: { getConstants: () => ({}), signOut: answers() },
  RNZipArchive: { listContents: answers([]), unzip: answers() },
};

/** What an edition with Firebase's keys links besides; a test file calls `link(firebaseModules)` before anything else. */
export const firebaseModules = {
  NativeRNFBTurboApp: {
    getConstants: () => ({
      NATIVE_FIREBASE_APPS: [{ appConfig: { name: '[DEFAULT]' }, options: { messagingSenderId: '123456789012' } }],
      FIREBASE_RAW_JSON: '{}',
    }),
    eventsNotifyReady: does(),
    eventsAddListener: does(),
    eventsRemoveListener: does(),
  },
  NativeRNFBTurboUtils: { getConstants: () => ({}) },
  NativeRNFBTurboAnalytics: { logEvent: answers() },
  NativeRNFBTurboConfig: {
    fetchAndActivate: answers({ result: true, constants: { values: {} as Record<string, object> } }),
  },
  NativeRNFBTurboCrashlytics: {
    getConstants: () => ({
      isCrashlyticsCollectionEnabled: true,
      isErrorGenerationOnJSCrashEnabled: true,
      isCrashlyticsJavascriptExceptionHandlerChainingEnabled: true,
    }),
    recordErrorPromise: answers(),
    setAttribute: answers(),
    setAttributes: answers(),
  },
  NativeRNFBTurboMessaging: {
    getInitialNotification: answers<object | null>(null),
    getToken: answers('push-token'),
    requestPermission: answers(1),
    signalBackgroundMessageHandlerSet: does(),
  },
  NativeRNFBTurboPerf: { startTrace: does(), stopTrace: does() },
};

export const link = (modules: Record<string, object>) => {
  for (const [name, standIn] of Object.entries(modules)) {
    const value = { addListener() {}, removeListeners() {}, ...standIn };
    Object.defineProperty(NativeModules, name, { value, configurable: true });
  }
};
