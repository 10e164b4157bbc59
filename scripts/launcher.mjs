import { writeFileSync } from 'node:fs';

import { bundleLauncher, launcherFile } from './lib/launcher.mjs';

const script = JSON.stringify(await bundleLauncher());
writeFileSync(
  launcherFile,
  `// Made of launcher/ by \`npm run launcher\`.\nexport const launcherScript: string = ${script};\n`,
);
