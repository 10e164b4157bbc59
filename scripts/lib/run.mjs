import { spawn } from 'node:child_process';
import { dirname } from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = dirname(dirname(dirname(fileURLToPath(import.meta.url))));

/** Runs a command in the project's folder; resolves to its exit code and, when `quiet`, to what it printed. */
export const run = (command, args, { quiet = false, env = {} } = {}) =>
  new Promise((resolve, reject) => {
    const child = spawn(command, args, {
      cwd: root,
      env: { ...process.env, ...env },
      stdio: quiet ? ['ignore', 'pipe', 'pipe'] : ['ignore', 'inherit', 'inherit'],
      shell: process.platform === 'win32',
    });
    const output = [];
    child.stdout?.on('data', (chunk) => output.push(chunk));
    child.stderr?.on('data', (chunk) => output.push(chunk));
    child.once('error', reject);
    child.once('close', (code) => resolve({ code: code ?? 1, output: Buffer.concat(output).toString() }));
  });

/** The same, quietly; a command that fails throws what it printed. */
export const runOrThrow = async (command, args, options) => {
  const { code, output } = await run(command, args, { ...options, quiet: true });
  if (code) throw new Error(`${[command, ...args].join(' ')} failed:\n${output}`);
};

/** Says what takes its time, and shows that it goes on. */
export const announce = async (text, work) => {
  process.stdout.write(`${text} `);
  const dots = setInterval(() => process.stdout.write('.'), 2000);
  try {
    return await work();
  } finally {
    clearInterval(dots);
    process.stdout.write('\n');
  }
};

/** Ends this script with the child, and the child with this script. */
export const liveWith = (child) => {
  const parent = process.ppid;
  for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => child.kill(signal));
  // npm dies of a signal without telling the script that it runs.
  setInterval(() => process.ppid !== parent && child.kill(), 500).unref();
  child.once('close', (code) => process.exit(code ?? 0));
};
