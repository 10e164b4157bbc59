// Builds the browser client for a real platform, with the settings of `.env`, and what has to be served beside it.
import { cpSync, rmSync } from 'node:fs';
import { join } from 'node:path';

import { exportClient } from './lib/client.mjs';
import { installPackages } from './lib/install.mjs';
import { root } from './lib/run.mjs';

const folder = join(root, 'dist', 'website');

await installPackages();
rmSync(folder, { recursive: true, force: true });
await exportClient(join(folder, 'client'));
// Beside the client and not in it: these files are for another origin.
cpSync(join(root, 'App/Platform/PackageServer/site'), join(folder, 'package-server'), { recursive: true });

const { PACKAGE_SERVER_URL } = process.env;
console.log(`dist/website/client          the client
dist/website/package-server  ${PACKAGE_SERVER_URL ? `for ${PACKAGE_SERVER_URL}` : 'for downloaded SCORM packages, which need PACKAGE_SERVER_URL'}`);
