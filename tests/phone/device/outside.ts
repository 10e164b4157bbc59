import type { ExpoConfig } from 'expo/config';

import type { Sandbox } from 'sandbox/server';

interface Outside {
  /** The platform of this test file. */
  sandbox: Sandbox;
  /** Node's own. */
  fetch: typeof fetch;
  manifest: ExpoConfig;
}

/** Handed in by `environment.js`. */
export const { outside } = globalThis as unknown as { outside: Outside };
