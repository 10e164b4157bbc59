import { runOrThrow } from '../lib/run.mjs';

/** The tests play a few histories of offline learning under faults; here they are a thousand. */
export const bench = () => runOrThrow('npx', ['vitest', 'run', 'sandbox/downloads/histories'], { env: { HISTORIES: '1000' } });
