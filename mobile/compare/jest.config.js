const config = require('../../jest.config');

const [[scripts, [, babelOptions]]] = Object.entries(config.transform);

module.exports = {
  ...config,
  rootDir: '../..',
  roots: ['mobile/compare'],
  testMatch: ['**/*.orders.ts'],
  // An earlier commit may lack these two. With them, it shares the compiled files of the present one.
  id: 'corvane',
  transform: { [scripts]: [require.resolve('../../testing/transform'), babelOptions] },
};
