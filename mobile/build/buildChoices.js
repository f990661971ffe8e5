const fs = require('node:fs');
const path = require('node:path');

const CHOICES = ['BRAND', 'APP_ENV', 'APP_OS', 'BUILD_NUMBER', 'SANDBOX_URL', 'BUILD_KEYS_FILE'];
const CHOICES_FILE = 'buildChoices.json';

// Xcode and Gradle run these two when they bundle a release, with Xcode telling its platform.
const isNativeBuild = () => process.argv.some((argument) => /export:embed|getAppConfig/.test(argument));

function readNativeProject() {
  const folder = process.env.PLATFORM_NAME ? 'ios' : 'android';
  const file = path.join(__dirname, '..', folder, CHOICES_FILE);
  if (!fs.existsSync(file)) throw new Error(`${file} is missing. Generate the native project by "expo prebuild".`);
  return JSON.parse(fs.readFileSync(file, 'utf8'));
}

/**
 * The environment variables that decide about a build. A native project is bundled long after it was generated and in
 * whatever environment there is then, so it keeps its own: the script must belong to the icon, name and id around it.
 */
function buildChoices() {
  if (isNativeBuild()) return readNativeProject();
  const choices = Object.fromEntries(CHOICES.map((name) => [name, process.env[name]]));
  const keysFile = choices.BUILD_KEYS_FILE && path.resolve(choices.BUILD_KEYS_FILE);
  return { ...choices, BUILD_KEYS_FILE: keysFile };
}

module.exports = { CHOICES_FILE, buildChoices };
