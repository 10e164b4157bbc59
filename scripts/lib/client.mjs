import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { announce, root, runOrThrow } from './run.mjs';

export const clientFolder = join(root, 'dist', 'client');
const fingerprintFile = join(clientFolder, '.fingerprint');

const environmentFile = join(root, '.env');
if (existsSync(environmentFile)) process.loadEnvFile(environmentFile);

/** Editions that know a platform from the start get the sandbox itself. */
const platformSettings = { 'fixed-domain': { API_URL: '/' }, 'open-domain': { ORIGINAL_DOMAIN: '/' } };

/** Build settings of a client that the sandbox serves; the environment wins. */
export const readClientSettings = () => {
  const settings = {
    ...JSON.parse(readFileSync(join(root, 'sandbox', 'clientSettings.json'), 'utf8')),
    ...platformSettings[process.env.EDITION],
  };
  return Object.fromEntries(Object.entries(settings).map(([name, value]) => [name, process.env[name] || value]));
};

export const expoEnvironment = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1' };

const isSource = (name) =>
  !/^(node_modules|dist|docs|sandbox|scripts|tests|test-results|android|ios|\..*|.*\.(md|test\.tsx?))$/.test(name);

const addToHash = (hash, folder) => {
  for (const entry of readdirSync(folder, { withFileTypes: true }).toSorted((a, b) => (a.name < b.name ? -1 : 1))) {
    const path = join(folder, entry.name);
    if (!isSource(entry.name)) continue;
    if (entry.isDirectory()) addToHash(hash, path);
    else hash.update(path).update(readFileSync(path));
  }
};

/** What the build takes from the environment and from `.env`, beside the settings for the sandbox. */
const readEdition = () => {
  const { EDITION, REMOTE_CONFIG } = process.env;
  return [EDITION, REMOTE_CONFIG, existsSync(environmentFile) && readFileSync(environmentFile, 'utf8')];
};

const getFingerprint = (settings) => {
  const hash = createHash('sha256').update(JSON.stringify([settings, readEdition()]));
  addToHash(hash, root);
  return hash.digest('hex');
};

/**
 * Builds the browser client into `folder`, with the settings of the environment and of `.env` under those given; a failed
 * build leaves nothing behind.
 */
export const exportClient = async (folder, settings) => {
  const command = ['expo', 'export', '--platform', 'web', '--output-dir', folder];
  const build = () => runOrThrow('npx', command, { env: { ...expoEnvironment, ...settings } });
  await announce('Building the browser client', build).catch((error) => {
    rmSync(folder, { recursive: true, force: true });
    throw error;
  });
};

/** Builds the browser client for the sandbox into `clientFolder`, unless nothing has changed since the last time. */
export const buildClient = async () => {
  const settings = readClientSettings();
  const fingerprint = getFingerprint(settings);
  if (existsSync(fingerprintFile) && readFileSync(fingerprintFile, 'utf8') === fingerprint) return;
  const target = `${clientFolder}-${process.pid}`;
  await exportClient(target, settings);
  writeFileSync(join(target, '.fingerprint'), fingerprint);
  rmSync(clientFolder, { recursive: true, force: true });
  renameSync(target, clientFolder);
};
