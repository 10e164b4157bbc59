// On Android a page in a web view gets the camera and the microphone as soon as the app itself may use them, and nobody
// is asked. The package has no setting against it, so its source is changed: after each install, unless this folder
// is still missing, as in the first layers of an image, and again before the native project is made.
const { readFileSync, renameSync, writeFileSync } = require('node:fs');
const { dirname, join } = require('node:path');

const LOOP = 'for (String requestedResource : request.getResources()) {\n';
const REFUSE_CAPTURE = `            if (requestedResource.equals(PermissionRequest.RESOURCE_AUDIO_CAPTURE)
                    || requestedResource.equals(PermissionRequest.RESOURCE_VIDEO_CAPTURE)) continue;
`;

const refuseCapture = () => {
  const file = join(
    dirname(require.resolve('react-native-webview/package.json')),
    'android/src/main/java/com/reactnativecommunity/webview/RNCWebChromeClient.java',
  );
  const source = readFileSync(file, 'utf8');
  if (source.includes(LOOP + REFUSE_CAPTURE)) return;
  if (source.split(LOOP).length !== 2)
    throw new Error(`${file} has changed: make sure that it still refuses pages the camera and the microphone`);
  // A new file in place of the old one, which other installations may share by a link.
  writeFileSync(`${file}.new`, source.replace(LOOP, LOOP + REFUSE_CAPTURE));
  renameSync(`${file}.new`, file);
};

module.exports = (config) => {
  const { withDangerousMod } = require('expo/config-plugins');
  return withDangerousMod(config, [
    'android',
    (build) => {
      refuseCapture();
      return build;
    },
  ]);
};

module.exports.refuseCapture = refuseCapture;
