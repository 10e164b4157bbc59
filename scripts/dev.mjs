import { spawn } from 'node:child_process';
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';

import { readClientSettings } from './lib/client.mjs';
import { installPackages } from './lib/install.mjs';
import { liveWith, root } from './lib/run.mjs';

const port = process.env.PORT || '4000';

await installPackages();

// The development server serves the client from a port of its own, so paths on the sandbox need their host.
const settings = Object.fromEntries(
  Object.entries(readClientSettings()).map(([name, value]) => [
    name,
    value.startsWith('/') ? `http://localhost:${port}${value}`.replace(/\/$/, '') : value,
  ]),
);

mkdirSync(join(root, 'dist'), { recursive: true });
const SESSIONS_FILE = join(root, 'dist', 'sessions.json');
const env = { ...process.env, ...settings, SESSIONS_FILE, PORT: port, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };
/** Without npx in between, so that a signal reaches the program itself. */
const start = (script, args, stdin) =>
  spawn(process.execPath, [join(root, 'node_modules', script), ...args], {
    cwd: root,
    env,
    stdio: [stdin, 'inherit', 'inherit'],
  });
const sandbox = start('tsx/dist/cli.mjs', ['watch', 'sandbox/main.ts'], 'ignore');
const expo = start('expo/bin/cli', ['start', ...process.argv.slice(2)], 'inherit');

process.on('exit', () => sandbox.kill());
liveWith(expo);
