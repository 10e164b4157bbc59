// Generates both native projects with Firebase's keys and without, and asks each what its build would link.
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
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
const noKeys = { GOOGLE_SERVICES_FILE: '', GOOGLE_SERVICE_INFO_FILE: '' };

const isFirebase = (name) => name.startsWith('@react-native-firebase/');
const { dependencies } = JSON.parse(readFileSync(join(root, 'package.json'), 'utf8'));
const firebasePackages = Object.keys(dependencies).filter(isFirebase);

/** The question that Gradle and CocoaPods ask. */
const readLinked = async (platform) => {
  const question = ['expo-modules-autolinking', 'react-native-config', '--json', '--platform', platform];
  const { output } = await run('node', ['--no-warnings', '--eval', "require('expo/bin/autolinking')", ...question], {
    quiet: true,
  });
  return Object.keys(JSON.parse(output).dependencies).filter(isFirebase);
};

const check = async (env, expected) => {
  const { code } = await run('node', [join('scripts', 'phones.mjs'), 'prebuild'], {
    env: { APP_ID: appId, DISABLE_FIREBASE: '', ...env },
  });
  if (code) throw new Error('The native projects could not be generated');
  for (const platform of ['android', 'ios']) {
    const linked = await readLinked(platform);
    if (linked.join() !== expected.join())
      throw new Error(`${platform} links "${linked.join(', ')}" in place of "${expected.join(', ')}"`);
  }
};

try {
  await check(keys, firebasePackages);
  // Last, as its projects stay.
  await check(noKeys, []);
} finally {
  rmSync(folder, { recursive: true });
}
