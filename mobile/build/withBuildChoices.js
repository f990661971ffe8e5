const fs = require('node:fs');
const path = require('node:path');
const { withDangerousMod } = require('expo/config-plugins');
const { CHOICES_FILE, buildChoices } = require('./buildChoices');

/** Stores the build's variables in the native project, where `buildChoices` reads them. */
module.exports = function withBuildChoices(config) {
  const write = (native) => {
    const file = path.join(native.modRequest.platformProjectRoot, CHOICES_FILE);
    fs.writeFileSync(file, JSON.stringify(buildChoices(), null, 2));
    return native;
  };
  return withDangerousMod(withDangerousMod(config, ['android', write]), ['ios', write]);
};
