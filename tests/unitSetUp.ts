// One process runs many test files. Each begins with modules that nobody has used, and so with empty storages; only
// packages stay loaded, which is most of what a start costs.
import { vi } from 'vitest';

vi.useRealTimers();
vi.unstubAllGlobals();
vi.unstubAllEnvs();
vi.resetModules();

// Vitest's own second for each wait can go by on a busy machine before a single answer has come.
const TIME_TO_WAIT = 20_000;
const giveTime = <Wait extends typeof vi.waitFor | typeof vi.waitUntil>(wait: Wait) =>
  ((look: () => unknown, options: Parameters<Wait>[1] = TIME_TO_WAIT) =>
    wait(look, typeof options === 'number' ? options : { timeout: TIME_TO_WAIT, ...options })) as Wait;
vi.waitFor = giveTime(vi.waitFor);
vi.waitUntil = giveTime(vi.waitUntil);

// The one page that the tests in a browser's environment share.
globalThis.localStorage?.clear();
globalThis.document?.body.replaceChildren();
