import { join } from 'node:path';

import { defineConfig } from 'vitest/config';

// Where the clock shows the platform's time, no test would notice that the two are mixed up.
process.env['TZ'] ??= 'Europe/Rome';

export default defineConfig({
  resolve: {
    // The browser twins of the device facilities run in tests, so that nothing has to be mocked.
    extensions: ['.web.tsx', '.web.ts', '.tsx', '.ts', '.mjs', '.js', '.json'],
    alias: {
      App: join(import.meta.dirname, 'App'),
      sandbox: join(import.meta.dirname, 'sandbox'),
      'react-native': 'react-native-web',
    },
  },
  define: { __DEV__: 'true' },
  test: {
    include: ['{App,sandbox}/**/*.test.{ts,tsx}'],
    isolate: false,
    setupFiles: 'tests/unitSetUp.ts',
    // Tests against the sandbox take their time on a busy machine.
    testTimeout: 30_000,
    expect: { poll: { timeout: 20_000 } },
    // As in the browser journeys, what fails by chance gets a second try where nobody watches.
    retry: process.env.CI ? 1 : 0,
    // Published for bundlers: its files import each other without extensions.
    server: { deps: { inline: [/@react-navigation/] } },
  },
});
