// Downloaded packages are served by plain http on the loopback address, which both systems refuse unless they are told.
const { mkdirSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');

const { AndroidConfig, withAndroidManifest, withDangerousMod, withInfoPlist } = require('expo/config-plugins');

const LOOPBACK_ONLY = `<domain-config cleartextTrafficPermitted="true">
    <domain includeSubdomains="false">127.0.0.1</domain>
  </domain-config>`;
/** With such a file Android no longer reads the switch by which debug builds reach the development server. */
const EVERYWHERE = '<base-config cleartextTrafficPermitted="true" />';
const rulesByVariant = { main: LOOPBACK_ONLY, debug: EVERYWHERE, debugOptimized: EVERYWHERE };

const withRuleFiles = (config) =>
  withDangerousMod(config, [
    'android',
    (build) => {
      for (const [variant, rules] of Object.entries(rulesByVariant)) {
        const folder = join(build.modRequest.platformProjectRoot, 'app', 'src', variant, 'res', 'xml');
        mkdirSync(folder, { recursive: true });
        writeFileSync(
          join(folder, 'network_security_config.xml'),
          `<?xml version="1.0" encoding="utf-8"?>\n<network-security-config>\n  ${rules}\n</network-security-config>\n`,
        );
      }
      return build;
    },
  ]);

const withRulesInManifest = (config) =>
  withAndroidManifest(config, (build) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(build.modResults);
    application.$['android:networkSecurityConfig'] = '@xml/network_security_config';
    return build;
  });

const withLocalNetworking = (config) =>
  withInfoPlist(config, (build) => {
    const { NSAppTransportSecurity: rules } = build.modResults;
    build.modResults.NSAppTransportSecurity = { ...rules, NSAllowsLocalNetworking: true };
    return build;
  });

module.exports = (config) => withLocalNetworking(withRulesInManifest(withRuleFiles(config)));
