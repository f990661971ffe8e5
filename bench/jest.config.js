// The benchmarks in this folder run in a browser, by playwright.config.ts.
module.exports = {
  ...require('../jest.config'),
  rootDir: '..',
  testMatch: ['<rootDir>/{core,mobile}/**/*.bench.ts'],
  maxWorkers: 1,
};
