const config = require('../../jest.config');

const [[scripts, [, babelOptions]]] = Object.entries(config.transform);

module.exports = {
  ...config,
  rootDir: '../..',
  roots: ['mobile/compare'],
  testMatch: ['**/*.orders.ts'],
  // Both commits, wherever they lie, take a file that is the same in both from one cache.
  id: 'compare',
  transform: { [scripts]: [require.resolve('./transform'), babelOptions] },
};
