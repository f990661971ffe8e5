const importEachName = require('./build/importEachName');

module.exports = (api) => ({
  presets: ['babel-preset-expo'],
  // Skip this plugin on the development server. With it, the server wouldn't find exports that you add later.
  plugins: api.caller((caller) => caller?.isDev) ? [] : [importEachName],
});
