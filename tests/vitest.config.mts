import { join } from 'node:path';

import { defineConfig } from 'vitest/config';

const root = join(import.meta.dirname, '..');

export default defineConfig({
  root,
  resolve: { alias: { App: join(root, 'App'), sandbox: join(root, 'sandbox') } },
  test: {
    include: ['tests/**/*.test.ts'],
    globalSetup: join(import.meta.dirname, 'buildClient.ts'),
    testTimeout: 90_000,
    hookTimeout: 60_000,
    maxWorkers: 4,
  },
});
