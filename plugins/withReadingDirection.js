// Screens begin on the right where the phone's own do. Neither system tells an app so by itself.
const { readdirSync } = require('node:fs');
const { join, parse } = require('node:path');

const { withInfoPlist, withMainApplication } = require('expo/config-plugins');

const tables = join(__dirname, '..', 'App', 'Locales', 'tables');

/** iOS mirrors an app, and puts its own words into it, only for languages that the app declares. */
const withLanguages = (config) =>
  withInfoPlist(config, (build) => {
    build.modResults.CFBundleLocalizations = readdirSync(tables).map((file) => parse(file).name);
    return build;
  });

const CREATED = 'super.onCreate()\n';
/** React Native 0.86 asks for the direction of the first language that Android knows, and not of the reader's. */
const FOLLOW_SYSTEM = `    com.facebook.react.modules.i18nmanager.I18nUtil.instance.forceRTL(
      this, resources.configuration.layoutDirection == android.view.View.LAYOUT_DIRECTION_RTL)
`;

const withSystemDirection = (config) =>
  withMainApplication(config, (build) => {
    const { contents } = build.modResults;
    if (!contents.includes(CREATED)) throw new Error('MainApplication has changed: the reading direction has no place');
    if (!contents.includes(FOLLOW_SYSTEM))
      build.modResults.contents = contents.replace(CREATED, CREATED + FOLLOW_SYSTEM);
    return build;
  });

module.exports = (config) => withSystemDirection(withLanguages(config));
