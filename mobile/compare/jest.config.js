const config = require('../../jest.config');

const [[scripts, [, babelOptions]]] = Object.entries(config.transform);

module.exports = {
  ...config,
  rootDir: '../..',
  roots: ['mobile/compare'],
  testMatch: ['**/*.orders.ts'],
  // Use one cache for both commits, so that a file that is the same in both is compiled only once.
  id: 'compare',
  transform: { [scripts]: [require.resolve('./transform'), babelOptions] },
};
