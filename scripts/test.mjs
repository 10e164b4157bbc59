import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { installBrowser } from './lib/browser.mjs';
import { installPackages } from './lib/install.mjs';
import { run } from './lib/run.mjs';

await installPackages();
await installBrowser();

const reports = mkdtempSync(join(tmpdir(), 'zelmo-tests-'));
const failures = [];
const counts = { passed: 0, failed: 0 };

/** Quiet unless something is wrong. */
const check = async (name, script) => {
  const { code, output } = await run('npm', ['run', '--silent', script], { quiet: true });
  console.log(`${code ? '✗' : '✓'} ${name}`);
  if (code) {
    console.log(output);
    failures.push(name);
  }
};

const readReport = (file) => {
  try {
    return JSON.parse(readFileSync(file, 'utf8'));
  } catch {
    return { numPassedTests: 0, numFailedTests: 0, testResults: [] };
  }
};

/** Vitest and Jest write the same report. */
const vitestReport = (file) => ['--reporter=default', '--reporter=json', `--outputFile.json=${file}`];
const jestReport = (file) => ['--json', `--outputFile=${file}`];

const test = async (name, script, askForReport = vitestReport) => {
  const file = join(reports, `${script}.json`);
  const { code } = await run('npm', ['run', '--silent', script, '--', ...askForReport(file)]);
  const { numPassedTests, numFailedTests, testResults } = readReport(file);
  // A file that breaks before its first test counts as one failure.
  const brokenFiles = testResults.filter(
    ({ status, assertionResults }) => status === 'failed' && !assertionResults.length,
  ).length;
  counts.passed += numPassedTests;
  counts.failed += numFailedTests + brokenFiles;
  if (code || !numPassedTests) failures.push(name);
};

await Promise.all([
  check('Types', 'typecheck'),
  check('Lint', 'lint'),
  check('Format', 'format:check'),
  check('Unused files, exports and packages', 'unused'),
  check('Import cycles and layers', 'cycles'),
]);
await test('Unit tests', 'unit');
await test('Phones', 'phones', jestReport);
await test('Browser journeys', 'journeys');
rmSync(reports, { recursive: true, force: true });

if (failures.length) console.log(`Not in order: ${failures.join(', ')}`);
console.log(`${counts.passed} passed, ${counts.failed} failed`);
process.exitCode = failures.length ? 1 : 0;
