// Benchmarks of functions and hooks, beside the code in core and mobile. Playwright runs the ones in this folder.
module.exports = {
  ...require('../jest.config'),
  rootDir: '..',
  testMatch: ['<rootDir>/{core,mobile}/**/*.bench.ts'],
  maxWorkers: 1,
};
