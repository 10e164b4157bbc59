// Without a task the gallery stays up for a browser; "pictures" looks at it itself.
import { spawn } from 'node:child_process';

import { installBrowser } from './lib/browser.mjs';
import { buildClient } from './lib/client.mjs';
import { installPackages } from './lib/install.mjs';
import { liveWith, root } from './lib/run.mjs';

const [task = 'serve', ...options] = process.argv.slice(2);

await installPackages();
if (task !== 'serve') await installBrowser();
await buildClient();

liveWith(
  spawn(process.execPath, ['--import', 'tsx', `scripts/gallery/${task}.mts`, ...options], {
    cwd: root,
    stdio: 'inherit',
  }),
);
