// As in the browser journeys: the sandbox's learners live by Milan's clock, which decides what is today.
process.env.TZ = 'Europe/Rome';

// The phones' side without a phone: the client on React Native's own JavaScript, once as each system.
const { availableParallelism } = require('node:os');
const { join, sep } = require('node:path');

const rootDir = join(__dirname, '..', '..');
const toPattern = (text) => text.replace(/[^\w/]/g, '\\$&');
const inDevice = (name) => join(__dirname, 'device', name);

// The workers get it too: each file clears up after itself.
process.execArgv.push('--expose-gc');

/** Packages that are published for bundlers, and have to be compiled like our own code. */
const uncompiled = [
  'react',
  '@react',
  'expo',
  '@expo',
  'redux',
  '@reduxjs',
  'immer',
  'lottie',
  '@dr.pogodin',
  'standard-navigation',
  'character-entities',
  '@plussub',
  '@openspacelabs',
];

const toProject = (system) => {
  const { watchPlugins: _, ...preset } = require(`jest-expo/${system}/jest-preset`);
  const [pattern, [, { caller }]] = Object.entries(preset.transform).find(([, [name]]) => name === 'babel-jest');
  const babel = {
    caller,
    // As in a build, a module runs when it is first used.
    presets: [['babel-preset-expo', { lazyImports: true }]],
    plugins: [inDevice('importAsRequire.js')],
  };
  return {
    ...preset,
    displayName: system,
    rootDir,
    roots: ['<rootDir>/tests/phone', '<rootDir>/tests/screens'],
    testMatch: ['**/*.phone.{ts,tsx}', '**/tests/screens/*.ts'],
    testEnvironment: inDevice('environment.js'),
    setupFilesAfterEnv: [inDevice('setUp.ts')],
    moduleNameMapper: {
      ...preset.moduleNameMapper,
      '^(App|sandbox)/(.*)$': '<rootDir>/$1/$2',
      // Metro chooses among a package's exported files by system, Jest takes the browser's.
      '^(@react-native-firebase/app/dist/module/internal/nativeModule)$': `$1.${system}`,
    },
    transform: {
      [`^${toPattern(join(rootDir, 'sandbox', sep))}`]: inDevice('keepOutside.js'),
      ...preset.transform,
      [pattern]: ['babel-jest', babel],
    },
    transformIgnorePatterns: [
      `/node_modules/(?!${uncompiled.join('|')})`,
      '/node_modules/(@react-native/babel-preset|react|react-test-renderer|react-is)/',
    ],
  };
};

module.exports = {
  projects: ['android', 'ios'].map(toProject),
  // On a new machine each worker compiles what it needs, and too many on few cores would let tests run out of time.
  maxWorkers: Math.min(4, availableParallelism()),
  testTimeout: 120_000,
};
