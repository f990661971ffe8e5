const importEachName = require('./build/importEachName');

module.exports = (api) => ({
  presets: ['babel-preset-expo'],
  // Not on the development server, because packages can get new exports while it runs.
  plugins: api.caller((caller) => caller?.isDev) ? [] : [importEachName],
});
