import { join } from 'node:path';

import { defineConfig } from 'vitest/config';

const root = join(import.meta.dirname, '..');

// The sandbox's learners live by Milan's clock, which decides what is today.
process.env.TZ = 'Europe/Rome';

export default defineConfig({
  root,
  resolve: {
    // The tables of screens run on phones too, by the twins of their helpers.
    extensions: ['.web.ts', '.tsx', '.ts', '.mjs', '.js', '.json'],
    alias: {
      App: join(root, 'App'),
      sandbox: join(root, 'sandbox'),
      '@jest/globals': 'vitest',
      'react-native': 'react-native-web',
    },
  },
  test: {
    include: ['tests/*.test.ts', 'tests/screens/*.ts'],
    globalSetup: join(import.meta.dirname, 'browser/buildClient.ts'),
    testTimeout: 90_000,
    hookTimeout: 60_000,
    // As long as the browser's own waits.
    expect: { poll: { timeout: 20_000 } },
    maxWorkers: 4,
    // Nobody watches CI's browsers, so a press that comes too early gets a second chance there. Elsewhere it is to be seen.
    retry: process.env.CI ? 1 : 0,
  },
});
