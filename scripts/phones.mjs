// Builds for phones, without internet access: `bundle` compiles the bytecode of both, `prebuild` generates both native projects.
import { expoEnvironment } from './lib/client.mjs';
import { installPackages } from './lib/install.mjs';
import { run } from './lib/run.mjs';

const commands = {
  // With source maps the bytecode itself needs to name no lines, which makes it a fifth smaller.
  bundle: ['export', '--platform', 'android', '--platform', 'ios', '--output-dir', 'dist/phones', '--source-maps'],
  prebuild: ['prebuild', '--no-install', '--clean'],
};

const [name, ...options] = process.argv.slice(2);
const command = commands[name];
if (!command) throw new Error(`Say what to build: ${Object.keys(commands).join(' or ')}`);

await installPackages();
const { code } = await run('npx', ['expo', ...command, ...options], { env: expoEnvironment });
process.exitCode = code;
