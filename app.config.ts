import type { ExpoConfig } from 'expo/config';

const config: ExpoConfig = {
  name: 'Mivora',
  slug: 'zelmo',
  version: '1.0.0',
  platforms: ['android', 'ios', 'web'],
  android: { package: 'com.example.mivora' },
  ios: { bundleIdentifier: 'com.example.mivora', supportsTablet: true },
  web: { bundler: 'metro', output: 'single' },
};

export default config;
