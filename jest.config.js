const { transform, moduleNameMapper } = require('jest-expo/android/jest-preset');

// A fixed time zone for the phone, so that tests don't depend on the developer's. At noon in the restaurants it is
// already the next day in Tokyo, so a test fails if the code uses the phone's time zone instead of the restaurant's.
process.env.TZ = 'Asia/Tokyo';

const SCRIPTS = '\\.[jt]sx?$';
const [, babelOptions] = transform[SCRIPTS];

// Libraries that jest must compile, because they contain ES modules or JSX.
const UNCOMPILED = '(jest-)?react-native|@react-native|expo|@expo|@react-navigation|immer|@reduxjs|react-redux|@noble';

module.exports = {
  preset: 'jest-expo/android',
  // Clones with the same `id` share their compiled files.
  id: 'corvane',
  roots: ['format', 'platform', 'core', 'ui-kit', 'mobile', 'sandbox'],
  testMatch: ['**/*.test.ts?(x)'],
  globalSetup: './testing/compileAhead.js',
  testEnvironment: './testing/environment.js',
  runtime: './testing/runtime.js',
  setupFilesAfterEnv: ['./testing/setup.ts', './platform/testing/setup.ts'],
  transform: {
    // Compile for Hermes, as for phones. Babel then keeps classes and other new syntax, so the tests run faster.
    [SCRIPTS]: [
      require.resolve('./testing/transform'),
      { ...babelOptions, caller: { ...babelOptions.caller, engine: 'hermes', supportsReactCompiler: true } },
    ],
  },
  transformIgnorePatterns: [`/node_modules/(?!${UNCOMPILED})`, '/node_modules/@react-native/babel-preset/'],
  moduleNameMapper,
  // Long enough for a test that first has to compile all its modules, when jest's cache is empty.
  testTimeout: 300_000,
  // On a busy machine, a worker needs longer to exit than jest's default of half a second.
  workerGracefulExitTimeout: 10_000,
  workerIdleMemoryLimit: '1GB',
};
