import type { ExpoConfig } from 'expo/config';
import { withAndroidManifest } from 'expo/config-plugins';

/**
 * One configuration for every edition. `EDITION` and the settings come from the environment or from a file `.env`;
 * `.env.example` explains them.
 */
const { env } = process;

/** What an edition says of itself until the remote configuration answers. */
const editions: Record<string, Record<string, boolean | string>> = {
  product: {},
  'fixed-domain': { REBRANDED_PLATFORM: true },
  'open-domain': { REBRANDED_PLATFORM: true, ORIGINAL_DOMAIN: env.ORIGINAL_DOMAIN ?? '' },
  oem: { OEM_ENABLED: true },
  regional: { APP_IN_CHINA_ENABLED: true },
};

const buildSettingNames = [
  'API_URL',
  'FIREBASE_PROD',
  'FIREBASE_API_HOST_NAME_PROD',
  'FIREBASE_API_HOST_NAME_DEV',
  'FIREBASE_HOST_NAME_PROD',
  'FIREBASE_HOST_NAME_DEV',
  'APP_IN_CHINA_ENABLED',
  'AUTOMATION_ENABLED',
  'DISABLE_FIREBASE',
  'OAUTH_CLIENT_SECRET',
  'GOOGLE_IOS_CLIENT_ID',
  'GOOGLE_WEB_CLIENT_ID',
  'GOOGLE_ISSUER_URL',
  'ADJUST_CONFIG_KEY',
  'REPORTS_URL',
  'OEM_RELEASE_HOSTNAME',
  'OEM_TEST_HOSTNAME',
  'OEM_FETCH_LMS_INFO',
  'COUNTRY_SERVICE_URL',
  'ACCOUNT_DELETION_EMAIL',
  'OFFICE_VIEWER_URL',
  'VIDEO_SERVICES_URL',
  'PACKAGE_SERVER_URL',
];

const edition = env.EDITION || 'product';
const editionSwitches = editions[edition];
if (!editionSwitches) throw new Error(`EDITION is "${edition}"; it must be one of ${Object.keys(editions).join(', ')}`);
if ((edition === 'fixed-domain') !== Boolean(env.API_URL)) {
  throw new Error('API_URL names the platform of the edition "fixed-domain": set it there and nowhere else');
}

const readBuildSettings = () => {
  const settings = Object.fromEntries(buildSettingNames.flatMap((name) => (env[name] ? [[name, env[name]]] : [])));
  return edition === 'regional' ? { ...settings, APP_IN_CHINA_ENABLED: 'true' } : settings;
};

const readRemoteConfigDefaults = () => {
  const values: Record<string, unknown> = { ...editionSwitches, ...JSON.parse(env.REMOTE_CONFIG || '{}') };
  return Object.fromEntries(
    Object.entries(values).map(([key, value]) => [key, typeof value === 'string' ? value : JSON.stringify(value)]),
  );
};

const appId = env.APP_ID || 'com.example.mivora';
const linkHosts: string[] = (env.LINK_HOSTS ?? '').split(',').filter(Boolean);
const brandColor = '#0068D9';

const googleIosClientId = env.GOOGLE_IOS_CLIENT_ID;
const googleSignIn: ExpoConfig['plugins'] = googleIosClientId
  ? [
      [
        '@react-native-google-signin/google-signin',
        { iosUrlScheme: googleIosClientId.split('.').toReversed().join('.') },
      ],
    ]
  : [];

const firebaseKeys = { android: env.GOOGLE_SERVICES_FILE, ios: env.GOOGLE_SERVICE_INFO_FILE };
if (Boolean(firebaseKeys.android) !== Boolean(firebaseKeys.ios)) {
  throw new Error('Firebase has a file of keys for each phone: set GOOGLE_SERVICES_FILE and GOOGLE_SERVICE_INFO_FILE');
}
const hasFirebase = Boolean(firebaseKeys.android) && env.DISABLE_FIREBASE !== 'true';

/** Without them react-native.config.js links none of the packages. */
const firebase: ExpoConfig['plugins'] = hasFirebase
  ? [
      // From CocoaPods, as Google's sign-in: parts that both contain would be linked twice otherwise.
      ['@react-native-firebase/app', { ios: { disableSPM: true } }],
      ['@react-native-firebase/analytics', { ios: { withoutAdIdSupport: !env.ADJUST_CONFIG_KEY } }],
      '@react-native-firebase/crashlytics',
      '@react-native-firebase/perf',
      './plugins/withNotificationIcon.js',
    ]
  : [];

const nativeBuild = {
  ios: {
    // Apps that are built with Xcode 27 end at their start without it.
    enableSceneSupport: true,
    ...(hasFirebase && {
      useFrameworks: 'static',
      forceStaticLinking: [
        'RNFBApp',
        'RNFBAnalytics',
        'RNFBCrashlytics',
        'RNFBMessaging',
        'RNFBPerf',
        'RNFBRemoteConfig',
      ],
    }),
  },
};

/** Packages ask Android for all that they could do; an edition keeps what it uses. */
const blockedPermissions = [
  'android.permission.SYSTEM_ALERT_WINDOW',
  // For counting steps. Of the sensors only the accelerometer is read, which needs none.
  'android.permission.ACTIVITY_RECOGNITION',
  // Google's store refuses apps that ask for all photos and only let one be picked, for which Android has its own picker.
  'android.permission.READ_MEDIA_IMAGES',
  'android.permission.READ_MEDIA_VIDEO',
  'android.permission.READ_MEDIA_VISUAL_USER_SELECTED',
  // The system's camera records its own sound.
  'android.permission.RECORD_AUDIO',
  ...(env.ADJUST_CONFIG_KEY ? [] : ['com.google.android.gms.permission.AD_ID']),
];

/** Phones tell whether they have an app for an address only when the build names its scheme. */
const askedSchemes = {
  android: ['mailto', 'tel', 'com.sygic.aura'],
  ios: ['comgooglemaps', 'com.sygic.aura', 'waze', 'googledocs', 'googlesheets', 'googleslides', 'googledrive'],
};

const withAskedSchemes = (config: ExpoConfig) =>
  withAndroidManifest(config, (build) => {
    const queries = (build.modResults.manifest.queries[0] ??= {});
    const asked = askedSchemes.android.map((scheme) => ({
      action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
      data: [{ $: { 'android:scheme': scheme } }],
    }));
    queries.intent = [...(queries.intent ?? []), ...asked];
    return build;
  });

const config: ExpoConfig = {
  name: env.APP_NAME || 'Mivora',
  slug: 'zelmo',
  version: '1.0.0',
  platforms: ['android', 'ios', 'web'],
  // Links and sign-in pages of the platform come back by the first in every edition, Auth0 by the second.
  scheme: ['mivora', `${appId}.auth0`],
  orientation: 'default',
  icon: './App/Assets/native/icon.png',
  android: {
    package: appId,
    googleServicesFile: hasFirebase ? firebaseKeys.android : undefined,
    versionCode: Number(env.BUILD_NUMBER || 1),
    // All that the client keeps comes from the platform, and downloaded courses would fill the learner's cloud.
    allowBackup: false,
    blockedPermissions,
    adaptiveIcon: { foregroundImage: './App/Assets/native/adaptive-icon.png', backgroundColor: brandColor },
    intentFilters: linkHosts.length
      ? [
          {
            action: 'VIEW',
            autoVerify: true,
            data: linkHosts.map((host) => ({ scheme: 'https', host })),
            category: ['BROWSABLE', 'DEFAULT'],
          },
        ]
      : [],
  },
  ios: {
    bundleIdentifier: appId,
    buildNumber: env.BUILD_NUMBER || '1',
    supportsTablet: true,
    userInterfaceStyle: 'light',
    // Apple's free teams may sign no app that has this entitlement, not even an empty one.
    associatedDomains: linkHosts.length ? linkHosts.map((host) => `applinks:${host}`) : undefined,
    config: { usesNonExemptEncryption: false },
    infoPlist: {
      LSApplicationQueriesSchemes: askedSchemes.ios,
      ...(hasFirebase && { UIBackgroundModes: ['remote-notification'] }),
    },
    googleServicesFile: hasFirebase ? firebaseKeys.ios : undefined,
    // Xcode writes "production" into what goes to the store.
    entitlements: hasFirebase ? { 'aps-environment': 'development' } : {},
  },
  web: { bundler: 'metro', output: 'single', favicon: './App/Assets/native/favicon.png' },
  plugins: [
    ['expo-font', { fonts: ['./App/Assets/fonts/ZelmoIcons.ttf', './App/Assets/fonts/ZelmoMenuIcons.ttf'] }],
    ['expo-splash-screen', { image: './App/Assets/native/splash.png', imageWidth: 160, backgroundColor: brandColor }],
    [
      'expo-image-picker',
      {
        photosPermission: 'Lets you pick photos and videos to share.',
        cameraPermission: 'Lets you take photos and videos to share.',
        microphonePermission: 'Records the sound of your videos.',
      },
    ],
    [
      'expo-media-library',
      {
        photosPermission: false,
        savePhotosPermission: 'Keeps a copy of the photos you take.',
        granularPermissions: [],
      },
    ],
    ['expo-local-authentication', { faceIDPermission: 'Signs you in with your face.' }],
    ['expo-secure-store', { faceIDPermission: false }],
    ['expo-video', { supportsBackgroundPlayback: true, supportsPictureInPicture: false }],
    ['expo-build-properties', nativeBuild],
    ...firebase,
    ...googleSignIn,
    './plugins/withLoopbackServer.js',
    './plugins/withReadingDirection.js',
    './plugins/withSystemQuestions.js',
    './plugins/withoutCaptureInPages.js',
  ],
  extra: { buildSettings: readBuildSettings(), remoteConfigDefaults: readRemoteConfigDefaults() },
};

export default withAskedSchemes(config);
