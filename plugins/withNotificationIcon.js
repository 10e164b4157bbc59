// Android shows push messages with a white shape of the app's own; any other picture becomes a grey square.
const { mkdirSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');

const { AndroidConfig, withAndroidManifest, withDangerousMod } = require('expo/config-plugins');

/** The book and the point of App/Assets/native/mark.svg. */
const ICON = `<?xml version="1.0" encoding="utf-8"?>
<vector xmlns:android="http://schemas.android.com/apk/res/android"
  android:width="24dp" android:height="24dp" android:viewportWidth="512" android:viewportHeight="512">
  <path android:fillColor="#FFFFFF" android:pathData="M242,392C204,361 154,346 92,346c-11,0 -20,-9 -20,-20V190c0,-11 9,-20 20,-20c68,0 118,21 150,60Z" />
  <path android:fillColor="#FFFFFF" android:pathData="M270,392C308,361 358,346 420,346c11,0 20,-9 20,-20V190c0,-11 -9,-20 -20,-20c-68,0 -118,21 -150,60Z" />
  <path android:fillColor="#FFFFFF" android:pathData="M212,142a44,44 0,1 1,88 0a44,44 0,1 1,-88 0Z" />
</vector>
`;

const withIconFile = (config) =>
  withDangerousMod(config, [
    'android',
    (build) => {
      const folder = join(build.modRequest.platformProjectRoot, 'app', 'src', 'main', 'res', 'drawable');
      mkdirSync(folder, { recursive: true });
      writeFileSync(join(folder, 'notification_icon.xml'), ICON);
      return build;
    },
  ]);

const withIconInManifest = (config) =>
  withAndroidManifest(config, (build) => {
    AndroidConfig.Manifest.addMetaDataItemToMainApplication(
      AndroidConfig.Manifest.getMainApplicationOrThrow(build.modResults),
      'com.google.firebase.messaging.default_notification_icon',
      '@drawable/notification_icon',
      'resource',
    );
    return build;
  });

module.exports = (config) => withIconInManifest(withIconFile(config));
