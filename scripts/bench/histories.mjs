import { runOrThrow } from '../lib/run.mjs';

const HISTORIES = '1000';

/** The tests play a few histories of offline learning under faults; here they are many. */
export const bench = async () => {
  await runOrThrow('npx', ['vitest', 'run', 'sandbox/downloads/histories'], { env: { HISTORIES } });
  console.log(`${HISTORIES} histories of offline learning under faults: nothing lost, nothing counted twice`);
};
