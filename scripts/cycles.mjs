// Checks layers and circles of imports twice: through the browser's twins and through the phones'.
import { run } from './lib/run.mjs';

const sources = ['App', 'sandbox', 'tests', 'index.ts', 'app.config.ts'];

const check = async (twins) => {
  const { code, output } = await run('npx', ['depcruise', ...sources], { quiet: true, env: { TWINS: twins } });
  console.log(`Through the ${twins}'s twins: ${output.trim()}`);
  if (code) process.exitCode = code;
};

await Promise.all([check('browser'), check('phone')]);
