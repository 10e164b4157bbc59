// Builds for phones, without internet access: `bundle` compiles the bytecode of both, `prebuild` generates both native projects.
import { spawnSync } from 'node:child_process';

const commands = {
  // With source maps the bytecode itself needs to name no lines, which makes it a fifth smaller.
  bundle: ['export', '--platform', 'android', '--platform', 'ios', '--output-dir', 'dist/phones', '--source-maps'],
  prebuild: ['prebuild', '--no-install', '--clean'],
};

const command = commands[process.argv[2]];
if (!command) throw new Error(`Say what to build: ${Object.keys(commands).join(' or ')}`);

const { status } = spawnSync('npx', ['expo', ...command, ...process.argv.slice(3)], {
  stdio: 'inherit',
  shell: process.platform === 'win32',
  env: { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
});
process.exit(status ?? 1);
