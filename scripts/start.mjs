import { spawn } from 'node:child_process';

import { buildClient, clientFolder } from './lib/client.mjs';
import { installPackages } from './lib/install.mjs';
import { liveWith, root } from './lib/run.mjs';

await installPackages();
await buildClient();

const sandbox = spawn(process.execPath, ['--import', 'tsx', 'sandbox/main.ts', clientFolder], {
  cwd: root,
  stdio: 'inherit',
});
liveWith(sandbox);
