// One process runs many test files. Each begins with modules that nobody has used, and so with empty storages; only
// packages stay loaded, which is most of what a start costs.
import { vi } from 'vitest';

vi.useRealTimers();
vi.unstubAllGlobals();
vi.unstubAllEnvs();
vi.resetModules();

// The one page that the tests in a browser's environment share.
globalThis.localStorage?.clear();
globalThis.document?.body.replaceChildren();
