import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import { announce, root, runOrThrow } from './run.mjs';

const readPackages = (file) => (existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')).packages : {});

/** npm keeps a list of what it installed; optional packages of other systems are missing from it. */
const isComplete = () => {
  const installed = readPackages(join(root, 'node_modules', '.package-lock.json'));
  return Object.entries(readPackages(join(root, 'package-lock.json'))).every(
    ([path, { version, optional }]) => path === '' || optional || installed[path]?.version === version,
  );
};

export const installPackages = async () => {
  if (isComplete()) return;
  const command = existsSync(join(root, 'node_modules')) ? 'install' : 'ci';
  await announce('Installing packages', () => runOrThrow('npm', [command, '--include=dev', '--no-audit', '--no-fund']));
};
