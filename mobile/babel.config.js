const importEachName = require('./build/importEachName');

module.exports = (api) => ({
  presets: ['babel-preset-expo'],
  // Not on the development server, where a package gains exports while it runs.
  plugins: api.caller((caller) => caller?.isDev) ? [] : [importEachName],
});
