import { fileURLToPath } from 'node:url';

import { defineConfig } from 'vitest/config';

const folder = (name: string) => fileURLToPath(new URL(name, import.meta.url));

export default defineConfig({
  resolve: {
    // The browser twins of the device facilities run in tests, so that nothing has to be mocked.
    extensions: ['.web.tsx', '.web.ts', '.tsx', '.ts', '.mjs', '.js', '.json'],
    alias: { App: folder('./App'), sandbox: folder('./sandbox'), 'react-native': 'react-native-web' },
  },
  define: { __DEV__: 'true' },
  test: { include: ['{App,sandbox}/**/*.test.{ts,tsx}'] },
});
