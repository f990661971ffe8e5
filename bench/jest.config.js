// Runs the `*.bench.ts` files of core and mobile. Playwright runs those in `bench`.
module.exports = {
  ...require('../jest.config'),
  rootDir: '..',
  testMatch: ['<rootDir>/{core,mobile}/**/*.bench.ts'],
  maxWorkers: 1,
};
