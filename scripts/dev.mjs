import { spawn } from 'node:child_process';

import { readClientSettings } from './lib/client.mjs';
import { installPackages } from './lib/install.mjs';
import { root } from './lib/run.mjs';

const port = process.env.PORT || '4000';

await installPackages();

// The development server serves the client from a port of its own, so paths on the sandbox need their host.
const settings = Object.fromEntries(
  Object.entries(readClientSettings()).map(([name, value]) => [name, value.startsWith('/') ? `http://localhost:${port}${value}` : value]),
);

const env = { ...process.env, ...settings, PORT: port, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };
const start = (args, stdin) => spawn('npx', args, { cwd: root, env, stdio: [stdin, 'inherit', 'inherit'], shell: process.platform === 'win32' });
const sandbox = start(['tsx', 'watch', 'sandbox/main.ts'], 'ignore');
const expo = start(['expo', 'start', ...process.argv.slice(2)], 'inherit');

expo.once('close', (code) => {
  sandbox.kill();
  process.exit(code ?? 0);
});
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => expo.kill(signal));
