const { transform, moduleNameMapper } = require('jest-expo/android/jest-preset');

// Some dates are shown in the phone's time zone, and tests must not depend on where the developer lives. There it is
// tomorrow already at the restaurants' noon, so that a rule which forgets their time zone fails.
process.env.TZ = 'Asia/Tokyo';

const SCRIPTS = '\\.[jt]sx?$';
const [babelJest, babelOptions] = transform[SCRIPTS];

// Libraries that ship ES modules or JSX.
const UNCOMPILED = '(jest-)?react-native|@react-native|expo|@expo|@react-navigation|immer|@reduxjs|react-redux|@noble';

module.exports = {
  preset: 'jest-expo/android',
  roots: ['format', 'platform', 'core', 'ui-kit', 'mobile', 'sandbox'],
  testMatch: ['**/*.test.ts?(x)'],
  globalSetup: './testing/compileAhead.js',
  testEnvironment: './testing/environment.js',
  runtime: './testing/runtime.js',
  setupFilesAfterEnv: ['./testing/setup.ts', './platform/testing/setup.ts'],
  transform: {
    // As phones get it: classes and other new syntax stay as they are, which also runs quicker.
    [SCRIPTS]: [
      babelJest,
      { ...babelOptions, caller: { ...babelOptions.caller, engine: 'hermes', supportsReactCompiler: true } },
    ],
  },
  transformIgnorePatterns: [`/node_modules/(?!${UNCOMPILED})`, '/node_modules/@react-native/babel-preset/'],
  moduleNameMapper,
  // Without jest's cache, the first test of a file that runs alone also compiles all the modules that it loads.
  testTimeout: 300_000,
  // On a busy machine a worker needs more than jest's half second to end.
  workerGracefulExitTimeout: 10_000,
  workerIdleMemoryLimit: '1GB',
};
