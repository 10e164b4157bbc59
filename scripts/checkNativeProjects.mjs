// Generates both native projects, first with all that an edition can have and then with nothing, and looks at what their
// builds would link, what the apps ask of a phone, what Apple has to sign, and whether today's iPhones start the app.
import { existsSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { root, run } from './lib/run.mjs';

const appId = 'com.example.mivora';
const folder = mkdtempSync(join(tmpdir(), 'keys-'));

/** Made up, in the form of the files that Firebase's console gives out. */
const writeKeys = (name, text) => {
  const file = join(folder, name);
  writeFileSync(file, text);
  return file;
};

const keys = {
  GOOGLE_SERVICES_FILE: writeKeys(
    'google-services.json',
    JSON.stringify({
      project_info: { project_number: '123456789012', project_id: 'example' },
      client: [
        {
          client_info: {
            mobilesdk_app_id: '1:123456789012:android:0123456789abcdef',
            android_client_info: { package_name: appId },
          },
          api_key: [{ current_key: 'made-up' }],
        },
      ],
      configuration_version: '1',
    }),
  ),
  GOOGLE_SERVICE_INFO_FILE: writeKeys(
    'GoogleService-Info.plist',
    `<?xml version="1.0" encoding="UTF-8"?>
<plist version="1.0"><dict>
  <key>API_KEY</key><string>made-up</string>
  <key>BUNDLE_ID</key><string>${appId}</string>
  <key>GCM_SENDER_ID</key><string>123456789012</string>
  <key>GOOGLE_APP_ID</key><string>1:123456789012:ios:0123456789abcdef</string>
  <key>PROJECT_ID</key><string>example</string>
</dict></plist>`,
  ),
};
const everything = { ...keys, LINK_HOSTS: 'learn.example.com', ADJUST_CONFIG_KEY: 'made-up' };
const nothing = Object.fromEntries(Object.keys(everything).map((name) => [name, '']));

const isFirebase = (name) => name.startsWith('@react-native-firebase/');
const { dependencies } = JSON.parse(readFileSync(join(root, 'package.json'), 'utf8'));
const firebasePackages = Object.keys(dependencies).filter(isFirebase);

/** The questions that Gradle and CocoaPods ask. */
const ask = async (question, platform) => {
  const command = ['expo-modules-autolinking', question, '--json', '--platform', platform];
  const { output } = await run('node', ['--no-warnings', '--eval', "require('expo/bin/autolinking')", ...command], {
    quiet: true,
  });
  return JSON.parse(output);
};

const readLinked = async (platform) =>
  Object.keys((await ask('react-native-config', platform)).dependencies).filter(isFirebase);

const readPermission = (line) => /android:name="(?:android\.permission\.)?([^"]+)"/.exec(line)[1];

/** Gradle puts the manifests of the app and of all its packages together; the app's own may take a permission out. */
const readPermissions = async () => {
  const [{ dependencies: packages }, { modules }] = await Promise.all([
    ask('react-native-config', 'android'),
    ask('resolve', 'android'),
  ]);
  const folders = [
    join(root, 'android', 'app'),
    ...Object.values(packages).map(({ platforms }) => platforms.android.sourceDir),
    ...modules.flatMap(({ projects }) => projects.map(({ sourceDir }) => sourceDir)),
  ];
  const manifests = folders.map((project) => join(project, 'src', 'main', 'AndroidManifest.xml')).filter(existsSync);
  const lines = manifests.flatMap((file) => readFileSync(file, 'utf8').match(/<uses-permission\b[^>]*>/g) ?? []);
  const removed = new Set(lines.filter((line) => line.includes('tools:node="remove"')).map(readPermission));
  return [...new Set(lines.map(readPermission))].filter((name) => !removed.has(name)).toSorted();
};

const readEntitlements = () => {
  const file = readFileSync(join(root, 'ios', 'Mivora', 'Mivora.entitlements'), 'utf8');
  return [...file.matchAll(/<key>(.+?)<\/key>/g)].map(([, key]) => key).toSorted();
};

/** Of apps that are built with Xcode 27, iPhones start only those whose window belongs to a scene. */
const expectScenes = () => {
  const [properties, delegate] = ['Info.plist', 'AppDelegate.swift'].map((name) =>
    readFileSync(join(root, 'ios', 'Mivora', name), 'utf8'),
  );
  if (!properties.includes('<key>UIApplicationSceneManifest</key>') || delegate.includes('UIWindow('))
    throw new Error('iPhones want the window in a scene');
};

const expectSame = (what, found, expected) => {
  if (found.join() !== expected.join())
    throw new Error(`${what}: "${found.join(', ')}" in place of "${expected.join(', ')}"`);
};

const check = async (env, { linked, permissions, entitlements }) => {
  const { code } = await run('node', [join('scripts', 'phones.mjs'), 'prebuild'], {
    env: { APP_ID: appId, APP_NAME: '', DISABLE_FIREBASE: '', ...env },
  });
  if (code) throw new Error('The native projects could not be generated');
  for (const platform of ['android', 'ios']) expectSame(`${platform} links`, await readLinked(platform), linked);
  expectSame('Android is asked for', await readPermissions(), permissions);
  expectSame('Apple signs', readEntitlements(), entitlements);
  expectScenes();
};

/** Those of packages that Gradle downloads come on top. */
const permissions = [
  'ACCESS_NETWORK_STATE',
  'ACCESS_WIFI_STATE',
  'CAMERA',
  'DETECT_SCREEN_CAPTURE',
  'DOWNLOAD_WITHOUT_NOTIFICATION',
  'FOREGROUND_SERVICE',
  'FOREGROUND_SERVICE_MEDIA_PLAYBACK',
  'INTERNET',
  'READ_EXTERNAL_STORAGE',
  'USE_BIOMETRIC',
  'USE_FINGERPRINT',
  'VIBRATE',
  'WAKE_LOCK',
  'WRITE_EXTERNAL_STORAGE',
];

try {
  await check(everything, {
    linked: firebasePackages,
    permissions: [...permissions, 'com.google.android.gms.permission.AD_ID'],
    entitlements: ['aps-environment', 'com.apple.developer.associated-domains'],
  });
  // Last, as its projects stay.
  await check(nothing, { linked: [], permissions, entitlements: [] });
} finally {
  rmSync(folder, { recursive: true });
}
