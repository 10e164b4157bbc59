const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');

const { withStartScripts } = require('./metro/startScripts');

// Modules without circular imports need no live bindings, which cost a third of the start.
process.env.EXPO_UNSTABLE_LIVE_BINDINGS ??= '0';

const config = getDefaultConfig(__dirname);

// The edition's settings are written into the compiled modules, so each edition keeps compiled modules of its own.
config.cacheVersion = JSON.stringify(getConfig(__dirname, { isPublicConfig: true }).exp.extra);

// A module runs when it is first used, so that the first screen doesn't wait for what it doesn't need.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

config.serializer.customSerializer = withStartScripts(config.serializer.customSerializer);

module.exports = config;
