// The native builds ask here what to link. Firebase is left out of a project that was generated without its keys.
const { existsSync, readdirSync } = require('node:fs');
const { join } = require('node:path');

const { dependencies } = require('./package.json');

/** Both systems keep the file in the folder of the app, whose name differs. */
const holds = (project, file) =>
  existsSync(join(__dirname, project)) &&
  readdirSync(join(__dirname, project)).some((folder) => existsSync(join(__dirname, project, folder, file)));

const platforms = {
  ...(!holds('android', 'google-services.json') && { android: null }),
  ...(!holds('ios', 'GoogleService-Info.plist') && { ios: null }),
};

const packages = Object.keys(dependencies).filter((name) => name.startsWith('@react-native-firebase/'));

module.exports = { dependencies: Object.fromEntries(packages.map((name) => [name, { platforms }])) };
