import { writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { bundlePageScript, pageScripts } from './lib/launcher.mjs';
import { root } from './lib/run.mjs';

for (const file of Object.keys(pageScripts)) writeFileSync(join(root, file), await bundlePageScript(file));
