const config = require('../../jest.config');

const [[scripts, [, babelOptions]]] = Object.entries(config.transform);

module.exports = {
  ...config,
  rootDir: '../..',
  roots: ['mobile/compare'],
  testMatch: ['**/*.orders.ts'],
  // With the same `id`, the apps of two commits share a cache, so unchanged files are compiled only once.
  id: 'compare',
  transform: { [scripts]: [require.resolve('./transform'), babelOptions] },
};
