const config = require('../../jest.config');

const [[scripts, [, babelOptions]]] = Object.entries(config.transform);

module.exports = {
  ...config,
  rootDir: '../..',
  roots: ['mobile/compare'],
  testMatch: ['**/*.orders.ts'],
  // This tool can compare the apps of two commits. With the same `id`, both use one cache, so unchanged files are
  // compiled only once.
  id: 'compare',
  transform: { [scripts]: [require.resolve('./transform'), babelOptions] },
};
