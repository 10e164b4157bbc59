const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The edition's settings are written into the compiled modules, so each edition keeps compiled modules of its own.
config.cacheVersion = JSON.stringify(getConfig(__dirname, { isPublicConfig: true }).exp.extra);

module.exports = config;
